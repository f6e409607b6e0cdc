import { HOME_TYPE } from '#/AppModules/HomeModule/HomeActions';
import { PREORDER_TYPE } from '#/AppModules/PreorderModule/PreorderActions';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { BASKET_TYPE as TYPE } from '../BasketActions';
import type { OrderChangeAnswer } from '../BasketModels';
import type { BasketState } from '../BasketState';
import type { BasketStateAction } from '../BasketStateActions';
import { getMissingItemStatus } from '../Utils/basketAmounts';

type Type = typeof TYPE;
type Records = readonly ServerRecord[];

export type ProgressAction =
  | Act<Type['CREATE_BASKET_PROGRESS'] | Type['SET_LOG_SENT_FOR_DELAY_TIME'], { payload: boolean }>
  | Act<Type['BASKET_LOADER'], { payload: boolean; updateBasketCallStatus?: boolean | null }>
  | Act<Type['SET_UPDATE_BASKET_CALL_STATUS'], { value: boolean }>
  | Act<Type['FETCHING_CART_RESPONSE'], { isCartFetching: boolean }>
  | Act<Type['QC_AUTO_PRESENT'], { autoPresentQC: boolean }>
  | Act<Type['IS_SWITCHING_ORDER_TYPE_LOADING'], { loading: boolean }>
  | Act<
      Type['CHANGE_API_ACTION'] | Type['SET_ORDER_TYPE_CHANGE_LOADER'],
      { value: boolean; prevCartID?: LooseNumber | null }
    >
  | Act<
      Type['CHANGE_API_ACTION_SUCCESS'] | Type['ADD_MISSING_ITEMS_ON_PAY'],
      { payload: OrderChangeAnswer }
    >
  | Act<
      | (typeof PREORDER_TYPE)['UPDATE_SLOT_DATA']
      | (typeof PREORDER_TYPE)['SET_USER_SELECTED_SLOT']
      | (typeof PREORDER_TYPE)['SET_UI_PREORDER_SLOT'],
      { payload: { readonly slot: string | null; readonly storeID?: LooseNumber | null } }
    >
  | Act<(typeof PREORDER_TYPE)['RESET_SLOT'], { resetBasketSlot?: boolean }>
  | Act<Type['CART_MISSING_ITEM_ON_SCHEDULE'], { payload?: Records | null }>
  | Act<
      Type['SET_MISSING_ITEM_STATUS'],
      { payload: { readonly status: string | null; readonly oldPreorderSlot?: string | null } }
    >
  | Act<
      Type['SHOW_MISSING_ITEM_BASKET'],
      { payload: { readonly missing: boolean; readonly missingItemArray: Records | null } }
    >
  | Act<Type['UPDATE_BASKET_UNAVAILABLE_STATUS'], { payload: ServerRecord | null }>
  | Act<Type['SET_RECOMENDATION_REF_ID'], { payload: string | null }>
  | Act<
      | Type['START_CART_LOADING']
      | Type['STOP_CART_LOADING']
      | Type['ADD_BUTTON_TAPPED_ACTION']
      | Type['RESET_BASKET_NEW_RESPONSE']
      | Type['RESET_MISSING_ITEM_BASKET']
      | (typeof HOME_TYPE)['RESET_MENU_RECOMMENDATIONS']
    >;

/** What is under way, and which items the chosen order type or time leaves out. */
export function progressReducer(state: BasketState, action: BasketStateAction): BasketState {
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
    case TYPE.FETCHING_CART_RESPONSE:
      return { ...state, isCartFetching: action.isCartFetching };
    case TYPE.QC_AUTO_PRESENT:
      return { ...state, autoPresentQC: action.autoPresentQC };

    // Another order type may leave items out
    case TYPE.IS_SWITCHING_ORDER_TYPE_LOADING:
      return { ...state, isSwitchingOrderTypeLoading: action.loading };
    case TYPE.CHANGE_API_ACTION:
    case TYPE.SET_ORDER_TYPE_CHANGE_LOADER:
      return {
        ...state,
        orderTypeLoader: action.value,
        prevCartID: action.prevCartID ?? state.prevCartID,
      };
    case TYPE.CHANGE_API_ACTION_SUCCESS:
      return {
        ...state,
        changeOrderResponse: action.payload,
        missingItemStatus: getMissingItemStatus(action.payload),
        createBasketResponse: {
          ...state.createBasketResponse,
          resource_id: action.payload.resource_id,
        },
        updateBasketCallSuccess: false,
      };
    case TYPE.ADD_MISSING_ITEMS_ON_PAY:
      return {
        ...state,
        changeOrderResponse: action.payload,
        missingItemStatus: getMissingItemStatus(action.payload),
      };
    case TYPE.RESET_BASKET_NEW_RESPONSE:
      return {
        ...state,
        changeOrderResponse: null,
        missingItemStatus: null,
        orderTypeLoader: false,
      };

    // So may another time
    case PREORDER_TYPE.UPDATE_SLOT_DATA:
    case PREORDER_TYPE.SET_USER_SELECTED_SLOT:
    case PREORDER_TYPE.SET_UI_PREORDER_SLOT:
      return action.payload.storeID === state.storeID
        ? { ...state, basketPreorderSlot: action.payload.slot }
        : state;
    case PREORDER_TYPE.RESET_SLOT:
      return action.resetBasketSlot ? { ...state, basketPreorderSlot: null } : state;
    case TYPE.CART_MISSING_ITEM_ON_SCHEDULE:
      return {
        ...state,
        missingItemsOnSchedule: isArrayNonEmpty(action.payload) ? action.payload : null,
      };
    case TYPE.SET_MISSING_ITEM_STATUS: {
      const { status, oldPreorderSlot } = action.payload;
      return {
        ...state,
        missingItemStatus: status,
        oldPreorderSlot: status ? oldPreorderSlot : null,
        missingItemsOnSchedule: status ? state.missingItemsOnSchedule : null,
      };
    }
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
