/*
 * Holds the home state and answers each action with either a new object or the very same one. Most
 * cases copy the state and replace one field with the payload. Two actions from other modules, a
 * review given and a review declined, meet in onReviewAnswered, which edits the matching recent
 * order in place of a new request. A sign-out clears the customer's history and leaves the rest.
 */
import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { REVIEW_TYPE } from '#/AppModules/ReviewModule/ReviewActions';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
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

/** Rated or declined: until the next list comes, this one must not have the customer asked again. */
function onReviewAnswered(state: YumviaHomeState, orderId: LooseNumber): YumviaHomeState {
  const { recentOrdersResponse: recent } = state;
  // Without a list, or without this order in it, the same state object goes back, so selectors
  // comparing by reference see no change.
  if (!recent?.data?.some(({ id }) => isSameId(id, orderId))) return state;
  // With orders 5 and 7 and an answer for 7, order 5 keeps its object and 7 is copied with
  // is_ignored 'YES'. Spreading a missing review is harmless and yields just that flag.
  const data = recent.data.map((order) =>
    isSameId(order.id, orderId)
      ? { ...order, review: { ...order.review, is_ignored: 'YES' } }
      : order,
  );
  return { ...state, recentOrdersResponse: { ...recent, data } };
}

export function yumviaHomeReducer(state = initialState, action: AppAction): YumviaHomeState {
  switch (action.type) {
    case HOME_TYPE.GET_RECENT_TAKEAWAYS_SUCCESS:
      return { ...state, recentTakeawayResponse: action.payload };
    case HOME_TYPE.GET_RECENT_ORDERS_SUCCESS:
      return { ...state, recentOrdersResponse: action.payload };
    case ORDER_MANAGEMENT_TYPE.UPDATE_REVIEW_LOCALLY:
      return onReviewAnswered(state, action.payload.order_info_id);
    case REVIEW_TYPE.IGNORE_REVIEW:
      return onReviewAnswered(state, action.data.order_info_id);
    // Savings, footer links, found places and the postcode survive a sign-out; a new field with
    // customer history has to be cleared here as well.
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
    // Goes back to the empty string of the initial state, not to null, which postcodeInput may
    // also store.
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
