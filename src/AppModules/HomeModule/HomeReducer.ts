/*
 * Keeps what the home shows: the order under way, recommended dishes, offers, the chat count and
 * dismissed ratings. Each case returns a new state and leaves the old one untouched. The
 * recommendations have a full and a filtered list, which are filled separately but cleared
 * together.
 */
import type { AppAction } from '#/App/allActions';
import { MENU_TYPE } from '#/AppModules/MenuModule/MenuActions';
import { HOME_TYPE } from './HomeActions';
import type { HomeState } from './HomeModels';

/**
 * For the dishes null means that nothing has been stored, which differs from an empty list; offers
 * start as an empty list.
 */
const initialState: HomeState = {
  currentOrderSResponse: null,
  ourRecommendationsResponse: null,
  filteredOurRecommendation: null,
  ourRecommendationsLoading: false,
  chatNotificationCount: 0,
  previousOrderId: [],
  currentOffersResponse: [],
};

export function homeReducer(state = initialState, action: AppAction): HomeState {
  switch (action.type) {
    case HOME_TYPE.GET_MENU_RECOMMENDATION_STATUS:
      return { ...state, ourRecommendationsLoading: action.payload };
    case HOME_TYPE.GET_OUR_RECOMMENDATIONS_SUCCESS:
      return { ...state, ourRecommendationsResponse: action.payload };
    case HOME_TYPE.FILTER_OUR_RECOMMENDATIONS:
      return {
        ...state,
        filteredOurRecommendation: action.payload,
        ourRecommendationsLoading: false,
      };
    // A reset of the menu also clears the dishes, as the filtered list was drawn from that menu.
    case HOME_TYPE.NO_RECOMMENDATIONS:
    case HOME_TYPE.RESET_MENU_RECOMMENDATIONS:
    case MENU_TYPE.RESET_MENU_RESPONSE_ACTION:
      return {
        ...state,
        ourRecommendationsResponse: null,
        filteredOurRecommendation: null,
        ourRecommendationsLoading: false,
      };
    case HOME_TYPE.GET_CURRENT_ORDER_SUCCESS:
      return { ...state, currentOrderSResponse: action.payload };
    case HOME_TYPE.ZEN_DESK_MESSAGE_COUNT:
      return { ...state, chatNotificationCount: action.payload };
    // Appends without looking for duplicates: dismissing order 7 twice gives [7, 7].
    case HOME_TYPE.CLOSE_RATING_STATUS_SUCCESS:
      return { ...state, previousOrderId: [...state.previousOrderId, action.payload] };
    case HOME_TYPE.CURRENT_OFFERS_SUCCESS:
      return { ...state, currentOffersResponse: action.payload };
    // Returns the same object, so an action meant for others causes no change here.
    default:
      return state;
  }
}
