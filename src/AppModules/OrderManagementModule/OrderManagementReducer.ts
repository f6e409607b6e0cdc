/*
 * Holds the state of everything around orders: the list, the opened order and its receipt,
 * ordering again, refunds, payment by link and the score game. Each action is answered with a copy
 * of the state in which a few fields differ, or with the same object when nothing applies. Changes
 * that touch several list fields at once are worked out by the helpers in Utils, which return
 * partial states to be spread over the old one. Workers started by the saga see the state after
 * this reducer has handled their action, and some cases rely on that order.
 */
import type { AppAction } from '#/App/allActions';
import { ADDRESS_TYPE } from '#/AppModules/AddressModule/AddressActions';
import { underNewId } from '#/AppModules/AddressModule/Utils/underNewId';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { ORDER_MANAGEMENT_TYPE as TYPE } from './OrderManagementActions';
import type { OrderManagementState } from './OrderManagementModels';
import {
  isPending,
  isPrevious,
  updateOrderListInformation,
  updateOrderListStatus,
} from './Utils/orderList';
import {
  onOrderChanged,
  onOrderCreated,
  onOrderListSuccess,
  onOrderViewed,
  updatedDeliveryTime,
  updateReviewLocally,
} from './Utils/orderTransitions';

/**
 * The list fields start as null rather than empty, which keeps "not loaded yet" apart from
 * "loaded, with no orders". Fields that are appended to or filtered, such as leftGroups and
 * deliverTimeRequestedOrderData, must start as arrays, because their cases spread or filter them
 * without a check.
 */
const initialState: OrderManagementState = {
  orderListObject: null,
  orderListArrayId: null,
  pendingOrderArrayID: null,
  previousOrderArrayID: null,
  pendingOrder: null,
  previousOrder: null,
  orderListFailure: false,
  orderDetailsResponse: null,
  guestOrder: null,
  orderHelpFailure: false,
  orderTrackingDetailsResponse: null,
  orderID: null,
  storeID: null,
  viewOrderResponse: null,
  viewOrderFailure: false,
  kioskReceiptFailure: false,
  customFieldsCustomerResponse: null,
  reOrderResponse: null,
  reOrderDetails: null,
  reOrderStoreConfiguration: null,
  earlierBasket: null,
  leftGroups: [],
  reOrderButtonStatus: false,
  showTakeawayClosedModal: false,
  showSwitchOrderTypeModal: false,
  showReplaceBasketModal: false,
  showAllItemsMissingModal: null,
  showOneOfItemMissingModal: null,
  showHideOrderType: false,
  isFromHomeScreenOrderType: false,
  showHideTAOrderType: false,
  fromTakeawayListScreen: null,
  refundOptions: null,
  isRefundMethodSending: false,
  cancelReasons: null,
  showCancelPopup: false,
  deliverTimeRequestedOrderData: [],
  clearOrderInterval: false,
  pblOrderResponse: null,
  pblPaymentType: null,
  selectedCardId: null,
  showPBLOrderProcessing: false,
  pblPaymentSuccess: false,
  uncertainPBLOrderId: null,
  weatherCondition: null,
  matchData: null,
  participated_matches: null,
  gameModalShown: [],
  isMatchScoreUpdateSuccess: null,
  matchPredictionResult: null,
};

/** No question about an order that is placed again stands, and the buttons work. */
const NOTHING_ORDERED_AGAIN = {
  reOrderResponse: null,
  reOrderStoreConfiguration: null,
  reOrderButtonStatus: false,
  showTakeawayClosedModal: false,
  showSwitchOrderTypeModal: false,
  showReplaceBasketModal: false,
  showAllItemsMissingModal: null,
  showOneOfItemMissingModal: null,
} satisfies Partial<OrderManagementState>;

/**
 * Must stay pure: nested records are replaced and not written to, since selectors notice a change
 * by comparing references.
 */
export function orderManagementReducer(
  state = initialState,
  action: AppAction,
): OrderManagementState {
  switch (action.type) {
    // Clears questions and payment results left from an earlier run. The lists, earlierBasket and
    // uncertainPBLOrderId are not touched, so an unfinished matter outlasts the setup.
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      return {
        ...state,
        showHideOrderType: false,
        showTakeawayClosedModal: false,
        showSwitchOrderTypeModal: false,
        showReplaceBasketModal: false,
        reOrderButtonStatus: false,
        pblPaymentSuccess: false,
        pblPaymentType: null,
        pblOrderResponse: null,
      };

    // The list
    case TYPE.ORDER_LIST:
      // Only the failure flag falls; the list already held stays readable while the new one is
      // fetched.
      return { ...state, orderListFailure: false };
    case TYPE.ORDER_LIST_SUCCESS:
      // The order of the spreads matters: the helper's fields go over the old state, and the three
      // fields below go over both. pendingOrder and previousOrder hold whole orders as the service
      // sent them, while the ArrayID fields hold ids into orderListObject. A missing payload makes
      // both null, an empty one makes both empty lists.
      return {
        ...state,
        ...onOrderListSuccess(state, action.payload, action.isFromLiveActivity),
        pendingOrder: action.payload?.filter(isPending) ?? null,
        previousOrder: action.payload?.filter(isPrevious) ?? null,
        orderListFailure: false,
      };
    case TYPE.ORDER_LIST_FAIL:
      // The orders from the last successful request remain, so a failed refresh does not empty the
      // page.
      return { ...state, orderListFailure: true };
    case TYPE.UPDATE_ORDER_DETAILS: {
      const { orderId, status } = action;
      // The status is settled against the held order first, and onOrderChanged then turns the
      // result into new list fields. With order 8 held at 3, a late message with 2.5 leaves it at
      // 3, and one with 4 takes its id from the pending ids to the previous ones.
      const order = updateOrderListStatus(orderId, status, state.orderListObject);
      return { ...state, ...onOrderChanged(state, order) };
    }
    case TYPE.ORDER_DETAILS_SUCCESS:
      // One answer serves twice: it is merged into the order's entry in the list, where known
      // fields such as the store's name survive, and it is kept whole for the page of that order.
      return {
        ...state,
        ...onOrderChanged(state, updateOrderListInformation(action.payload, state.orderListObject)),
        orderDetailsResponse: action.payload,
      };
    case TYPE.ORDER_DETAILS_WITH_DRIVER_INFO:
      return { ...state, orderHelpFailure: false };
    case TYPE.ORDER_DETAILS_WITH_DRIVER_INFO_FAIL:
      return { ...state, orderHelpFailure: true };
    case TYPE.REFRESH_PENDING_ORDER_DETAIL_SUCCESS:
      // The same merge as for full details, but orderDetailsResponse is not set here, so
      // refreshing orders in the background does not swap the order that a page shows.
      return {
        ...state,
        ...onOrderChanged(state, updateOrderListInformation(action.payload, state.orderListObject)),
      };
    case TYPE.ON_CREATE_ORDER:
      return { ...state, ...onOrderCreated(state, action.orderId, action.orderResponse) };
    case TYPE.RESET_PENDING_PREVIOUS_ORDER:
      // Drops only the whole orders; the id lists and orderListObject stay, so the history can
      // still be shown.
      return { ...state, pendingOrder: null, previousOrder: null };
    case TYPE.UPDATE_REVIEW_LOCALLY:
      return {
        ...state,
        orderListObject: updateReviewLocally(state.orderListObject, action.payload),
      };

    // One order and its receipt
    case TYPE.UPDATE_ORDER_DETAILS_DATA:
      // The payload is wrapped in data because readers such as selectOrderStatus look for the
      // order there. The store's id is preferred and the host stands in for it; with neither,
      // storeID is null, not the id of the order before.
      return {
        ...state,
        orderDetailsResponse: { data: action.payload },
        storeID: action.payload?.store?.id ?? action.payload?.host ?? null,
      };
    case TYPE.GUEST_ORDER_DETAILS_SUCCESS:
      return { ...state, orderDetailsResponse: action.payload };
    case TYPE.REFRESH_GUEST_ORDER_SUCCESS:
      return { ...state, guestOrder: action.payload };
    case TYPE.ORDER_DETAILS_CLEAR:
      return { ...state, orderDetailsResponse: null };
    case TYPE.ORDER_TRACKING_DETAILS_SUCCESS:
      return { ...state, orderTrackingDetailsResponse: action.payload };
    case TYPE.ORDER_TRACKING_DETAILS_CLEAR:
      return { ...state, orderTrackingDetailsResponse: null };
    case TYPE.FETCH_VIEW_ORDER_DETAILS:
    case TYPE.VIEW_ORDER:
    case TYPE.SET_ORDER_ID:
    case TYPE.GET_REFUND_OPTIONS:
      // These four actions carry orderId and also start workers in the saga. The reducer runs
      // first, so the worker already finds the outcome of onOrderViewed in the state.
      return { ...state, ...onOrderViewed(state, action.orderId) };
    case TYPE.GET_CUSTOM_FIELDS_CUSTOMER_RESPONSE:
      // Here the order's id travels as cartId, which is why this case stands apart from the four
      // above.
      return { ...state, ...onOrderViewed(state, action.cartId) };
    case TYPE.VIEW_ORDER_SUCCESS:
    case TYPE.GUEST_VIEW_ORDER_SUCCESS:
      // Keeping the old object when the content is equal keeps its reference too, so memoized
      // selectors do not recompute and screens that read the receipt have no reason to render
      // again.
      return {
        ...state,
        // A receipt is asked for again and again, and mostly says the same.
        viewOrderResponse: isDeepEqual(state.viewOrderResponse, action.payload)
          ? state.viewOrderResponse
          : action.payload,
        viewOrderFailure: false,
      };
    case TYPE.VIEW_ORDER_FAIL:
      // The receipt held so far is kept beside the flag; RESET_RECEIPT is what removes it.
      return { ...state, viewOrderFailure: true };
    case TYPE.GET_KIOSK_RECEIPT_SCREEN_RESPONSE_SUCCESS:
      // A kiosk receipt takes the same field as an ordinary one, so the same receipt selectors
      // read both. Only the failure flag is separate.
      return { ...state, viewOrderResponse: action.payload, kioskReceiptFailure: false };
    case TYPE.GET_KIOSK_RECEIPT_SCREEN_RESPONSE_FAIL:
      return { ...state, kioskReceiptFailure: true };
    case TYPE.RESET_RECEIPT:
      return {
        ...state,
        viewOrderResponse: null,
        viewOrderFailure: false,
        kioskReceiptFailure: false,
      };
    case TYPE.CUSTOM_FIELDS_CUSTOMER_RESPONSE_SUCCESS:
      return { ...state, customFieldsCustomerResponse: action.payload };
    case TYPE.CUSTOM_FIELDS_CUSTOMER_RESPONSE_CLEAR:
      // Clearing leaves an empty list, unlike the initial null, so a reader can tell "cleared"
      // from "not asked for yet".
      return { ...state, customFieldsCustomerResponse: [] };
    case TYPE.CLEAR_ORDER_INTERVAL:
      return { ...state, clearOrderInterval: action.payload };

    // Ordering again
    case TYPE.KEEP_BASKET:
      // The first basket kept wins. If basket A is held and a second re-order offers basket B, A
      // stays, because B is itself the product of ordering again and A is what has to come back.
      // The button status becomes true, which blocks the buttons until it is set to false.
      return {
        ...state,
        earlierBasket: state.earlierBasket ?? action.payload,
        reOrderButtonStatus: true,
      };
    case TYPE.GIVE_UP_RE_ORDER:
      // earlierBasket is deliberately absent from the spread constant: the saga starts
      // bringBackBasket on this same action, after the reducer, and the basket must still be
      // there.
      return { ...state, ...NOTHING_ORDERED_AGAIN };
    case TYPE.BRING_BACK_BASKET:
      // The kept basket is released, and reOrderDetails returns to the value that came with the
      // action.
      return { ...state, earlierBasket: null, reOrderDetails: action.payload.reOrderDetails };
    case ADDRESS_TYPE.ADDRESS_ID_CHANGED: {
      // A kept basket carries its own copy of the address state, so a changed address id has to be
      // carried into it as well, or the basket would come back with the old id. With no basket
      // held the state object itself is returned and nothing renders.
      const held = state.earlierBasket;
      if (!held) return state;
      const addressState = underNewId(held.addressState, action);
      return { ...state, earlierBasket: { ...held, addressState } };
    }
    case TYPE.FORGET_EARLIER_BASKET:
    case BASKET_TYPE.CREATE_BASKET_SUCCESS:
    case BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY:
      // Once a new basket exists or an order is placed there is nothing to return to, and a basket
      // left here would block the next KEEP_BASKET.
      return { ...state, earlierBasket: null };
    case TYPE.RE_ORDER_SUCCESS:
      // The answer is stored twice because the two lives differ: GIVE_UP_RE_ORDER clears
      // reOrderResponse but leaves reOrderDetails.
      return { ...state, reOrderResponse: action.payload, reOrderDetails: action.payload };
    case TYPE.RESET_REORDER_RESPONSE:
      return { ...state, reOrderResponse: null, reOrderDetails: null };
    case BASKET_TYPE.RESET_BASKET:
      return { ...state, reOrderDetails: null, earlierBasket: null };
    case BASKET_TYPE.NOTE_LEFT_GROUP: {
      const { group, isOpen } = action;
      // Taking the group out before adding it keeps one entry for each id, the latest last. With
      // groups 4 and 5 held, noting 4 as open gives 5, 4; noting it as not open gives 5 alone.
      const others = state.leftGroups.filter(({ groupId }) => !isSameId(groupId, group.groupId));
      return { ...state, leftGroups: isOpen ? [...others, group] : others };
    }
    case TYPE.UPDATE_REORDER_STORE_CONFIG:
      return { ...state, reOrderStoreConfiguration: action.payload };
    case TYPE.DISABLE_RE_ORDER_BUTTON_ACTION:
      return { ...state, reOrderButtonStatus: action.payload };
    case TYPE.SHOW_TAKEAWAY_CLOSE_MODEL:
      return { ...state, showTakeawayClosedModal: action.showTakeawayClosedModal };
    case TYPE.SHOW_SWITCH_ORDER_TYPE_MODEL:
      return { ...state, showSwitchOrderTypeModal: action.showSwitchOrderTypeModal };
    case TYPE.BASKET_CLEAR_MODEL:
      return { ...state, showReplaceBasketModal: action.showReplaceBasketModal };
    case TYPE.RESET_REORDER_FLAGS:
      // Narrower than GIVE_UP_RE_ORDER: the answer, the store configuration and the questions
      // about missing items stay.
      return {
        ...state,
        showTakeawayClosedModal: false,
        showReplaceBasketModal: false,
        reOrderButtonStatus: false,
      };
    case TYPE.UPDATE_NO_ITEM_POP_UP_STATUS:
      // Both fields are written each time, so a pop-up that the payload does not name is closed.
      return {
        ...state,
        showAllItemsMissingModal: action.payload.showAllItemsMissingModal ?? null,
        showOneOfItemMissingModal: action.payload.showOneOfItemMissingModal ?? null,
      };
    case TYPE.SHOW_HIDE_ORDER_TYPE:
      return {
        ...state,
        showHideOrderType: action.payload,
        isFromHomeScreenOrderType: action.fromHomeScreen ?? false,
      };

    // Refunds, cancelling and delivery time
    case TYPE.GET_REFUND_OPTIONS_SUCCESS:
      return { ...state, refundOptions: action.payload };
    case TYPE.REFUND_METHOD_SENDING:
      return { ...state, isRefundMethodSending: action.payload };
    case TYPE.RESET_REFUND_OPTIONS:
      return { ...state, refundOptions: null };
    case TYPE.GET_CANCEL_ORDER_REASONS_SUCCESS:
      return { ...state, cancelReasons: action.payload };
    case TYPE.SHOW_CANCEL_POPUP:
      return { ...state, showCancelPopup: action.payload };
    case TYPE.DELIVERY_TIME_UPDATE_ORDER_DATA:
      // Appends to a new array and does not look for an earlier entry of the same order.
      return {
        ...state,
        deliverTimeRequestedOrderData: [...state.deliverTimeRequestedOrderData, action.payload],
      };
    case TYPE.GET_UPDATED_DELIVERY_TIME_SUCCESS:
      return {
        ...state,
        deliverTimeRequestedOrderData: updatedDeliveryTime(
          state.deliverTimeRequestedOrderData,
          action.payload,
        ),
      };

    // Paying by link
    case TYPE.PBL_ORDER_RESPONSE:
      // A new answer resets the success flag, so a payment made for an earlier link cannot count
      // for this one.
      return { ...state, pblOrderResponse: action.payload, pblPaymentSuccess: false };
    case TYPE.SET_PBL_PAYMENT_TYPE:
      return {
        ...state,
        pblPaymentType: action.paymentType,
        selectedCardId: action.selectedCardId,
        showPBLOrderProcessing: false,
      };
    case TYPE.SHOW_ORDER_PROCESSING:
      return { ...state, showPBLOrderProcessing: action.showPBLOrderProcessing };
    case TYPE.PBL_PAYMENT_SUCCESS:
      return { ...state, pblPaymentSuccess: action.pblPaymentSuccess };
    case TYPE.PBL_PAYMENT_UNCERTAIN:
      return { ...state, uncertainPBLOrderId: action.uncertainPBLOrderId };
    case TYPE.RESET_PBL:
      // The only reset here that also forgets uncertainPBLOrderId; a new order response leaves
      // that id standing.
      return {
        ...state,
        uncertainPBLOrderId: null,
        pblOrderResponse: null,
        pblPaymentType: null,
        selectedCardId: null,
        pblPaymentSuccess: false,
        showPBLOrderProcessing: false,
      };

    // Weather and the score game
    case TYPE.FETCH_WEATHER_DETAILS_SUCCESS:
      return { ...state, weatherCondition: action.payload ?? null };
    case TYPE.RESET_WEATHER_DETAILS:
      return { ...state, weatherCondition: null };
    case TYPE.UPDATE_MATCH_DETAILS:
      return { ...state, matchData: action.payload };
    case TYPE.UPDATE_PARTICIPATED_MATCHES:
      return { ...state, participated_matches: action.payload };
    case TYPE.UPDATE_GAME_MODAL_SHOWN:
      return { ...state, gameModalShown: action.payload };
    case TYPE.UPDATE_MATCH_SCORE_SUCCESS:
      return { ...state, isMatchScoreUpdateSuccess: action.payload };
    case TYPE.RESET_UPDATE_MATCH_SCORE_STATUS:
      // Back to null, which differs from a stored result of false.
      return { ...state, isMatchScoreUpdateSuccess: null };
    case TYPE.UPDATE_MATCH_PREDICTION_RESULT:
      return { ...state, matchPredictionResult: action.payload };
    default:
      // Redux sends every action here, so unknown ones must return the same object to count as no
      // change.
      return state;
  }
}
