import type { AppAction } from '#/App/allActions';
import { HOME_TYPE } from '#/AppModules/HomeModule/HomeActions';
import { PREORDER_TYPE } from '#/AppModules/PreorderModule/PreorderActions';
import { BASKET_TYPE as TYPE } from '../BasketActions';
import type { BasketState } from '../BasketState';
import { isSameStore } from '../Utils/basketStore';

/** What is under way, and when the order is wanted. */
export function progressReducer(state: BasketState, action: AppAction): BasketState {
  switch (action.type) {
    case TYPE.START_CART_LOADING:
    case TYPE.ADD_BUTTON_TAPPED_ACTION:
      return { ...state, isBasketLoading: true };
    case TYPE.STOP_CART_LOADING:
      return { ...state, isBasketLoading: false };
    case TYPE.CREATE_BASKET_PROGRESS:
      return { ...state, basketIDProgress: action.payload };
    case TYPE.BASKET_LOADER:
      return {
        ...state,
        basketLoader: action.payload,
        updateBasketCallSuccess: action.updateBasketCallStatus ?? state.updateBasketCallSuccess,
      };
    case TYPE.SET_UPDATE_BASKET_CALL_STATUS:
      return { ...state, updateBasketCallSuccess: action.value };
    case TYPE.SET_UNANSWERED:
      return { ...state, unanswered: { ...state.unanswered, ...action.payload } };
    case TYPE.FETCHING_CART_RESPONSE:
      return { ...state, isCartFetching: action.isCartFetching };
    case TYPE.QC_AUTO_PRESENT:
      return { ...state, autoPresentQC: action.autoPresentQC };

    case TYPE.IS_SWITCHING_ORDER_TYPE_LOADING:
      return { ...state, isSwitchingOrderTypeLoading: action.loading };
    case TYPE.SET_ORDER_TYPE_CHANGE_LOADER:
      return { ...state, orderTypeLoader: action.value };

    case PREORDER_TYPE.UPDATE_SLOT_DATA:
    case PREORDER_TYPE.SET_USER_SELECTED_SLOT:
    case PREORDER_TYPE.SET_UI_PREORDER_SLOT:
      return isSameStore(state.storeID, action.payload.storeID)
        ? { ...state, basketPreorderSlot: action.payload.slot }
        : state;
    case PREORDER_TYPE.RESET_SLOT:
      return action.resetBasketSlot ? { ...state, basketPreorderSlot: null } : state;
    case TYPE.SHOW_MISSING_ITEM_BASKET: {
      const { missing, missingItemArray } = action.payload;
      return { ...state, showMissingItem: missing, missingItemArray };
    }
    case TYPE.RESET_MISSING_ITEM_BASKET:
      return { ...state, showMissingItem: false, missingItemArray: null };
    case TYPE.UPDATE_BASKET_UNAVAILABLE_STATUS:
      return { ...state, basketUnAvailableItemsAndStatus: action.payload };
    case TYPE.SET_LOG_SENT_FOR_DELAY_TIME:
      return { ...state, logSentForDelayTime: action.payload };

    case TYPE.SET_RECOMENDATION_REF_ID:
      return { ...state, recommendation_ref_id: action.payload };
    case HOME_TYPE.RESET_MENU_RECOMMENDATIONS:
      return { ...state, basketRecommendations: [] };
    default:
      return state;
  }
}
