import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { HOME_TYPE } from './YumviaHomeActions';
import type { YumviaHomeState } from './YumviaHomeModels';

const initialState: YumviaHomeState = {
  recentTakeawayResponse: null,
  recentOrdersResponse: null,
  yumviaTotalSavings: null,
  autocompletePlaces: null,
  getDeliveryCollectionPopup: false,
  userDeliveryCollectionPopup: false,
  postcode: '',
  isAppOpen: false,
  footerUsefulLinks: [],
  footerExpansion: 'customer_services',
};

export function yumviaHomeReducer(state = initialState, action: AppAction): YumviaHomeState {
  switch (action.type) {
    case HOME_TYPE.GET_RECENT_TAKEAWAYS_SUCCESS:
      return { ...state, recentTakeawayResponse: action.payload };
    case HOME_TYPE.GET_RECENT_ORDERS_SUCCESS:
      return { ...state, recentOrdersResponse: action.payload };
    case AUTH_TYPE.SET_LOGOUT_ACTION:
      return { ...state, recentTakeawayResponse: null, recentOrdersResponse: null };
    case HOME_TYPE.GET_YUMVIA_TOTALSAVINGS_SUCCESS:
      return { ...state, yumviaTotalSavings: action.payload };
    case HOME_TYPE.GET_AUTOCOMPLETE_PLACES_SUCCESS:
      return { ...state, autocompletePlaces: action.payload };
    case HOME_TYPE.RESET_AUTOCOMPLETE_PLACES:
      return { ...state, autocompletePlaces: null };
    case HOME_TYPE.SHOW_DELIVERY_COLLECTION_POPUP:
      return {
        ...state,
        getDeliveryCollectionPopup: action.value,
        userDeliveryCollectionPopup: action.isUserShowDeliveryCollectionPopup,
      };
    case HOME_TYPE.POSTCODE_INPUT:
      return { ...state, postcode: action.payload };
    case HOME_TYPE.RESET_POSTCODE_TEXT_INPUT:
      return { ...state, postcode: '' };
    case HOME_TYPE.SET_APP_CURRENT_STATE:
      return { ...state, isAppOpen: action.payload };
    case HOME_TYPE.GET_FOOTER_USEFUL_LINKS_SUCCESS:
      return { ...state, footerUsefulLinks: action.payload };
    case HOME_TYPE.FOOTER_EXPANSION:
      return { ...state, footerExpansion: action.payload };
    default:
      return state;
  }
}
