/*
 * Builds the plain action objects that carry results of order work to the store. Each function
 * sets a type from ORDER_MANAGEMENT_TYPE beside its arguments and returns the object; nothing is
 * dispatched, checked or copied here, so a list or record in an action is the very object the
 * caller passed. Data travels as `payload` except in updateOrderDetailsAction and
 * checkOrderExistsAction, which name their fields. Success and failure have separate types, and
 * the failure actions carry no data.
 */
import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { ORDER_MANAGEMENT_TYPE } from './OrderManagementActions';
import type {
  DeliveryTimeRequest,
  EarlierBasket,
  OrderDetails,
  OrderReceipt,
  OrderRecord,
  OrderTrackingDetails,
  StoreIdOfOrder,
} from './OrderManagementModels';
import type { RefundOptions } from './RefundModels';
import type { GameMatch, MatchPrediction } from './ScoreGameModels';

// What workers report; screens don't dispatch these.

/** A partial list adds to the held one, a full list takes its place. */
export const orderListSuccessAction = (
  payload: readonly OrderRecord[] | null | undefined,
  isFromLiveActivity?: boolean,
) => ({ type: ORDER_MANAGEMENT_TYPE.ORDER_LIST_SUCCESS, payload, isFromLiveActivity });

/**
 * Holds neither a reason nor a list, so a handler learns only that loading failed. An empty or
 * null list is something else: it goes through orderListSuccessAction, whose payload may be null
 * or undefined.
 */
export const orderListFailAction = () => ({ type: ORDER_MANAGEMENT_TYPE.ORDER_LIST_FAIL });

/** What a push message or a live activity said. */
export const updateOrderDetailsAction = (orderId: LooseNumber, status: string) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_ORDER_DETAILS,
  orderId,
  status,
});

/**
 * Needs a full OrderDetails, never null; the lookup that finds nothing has its own action below.
 */
export const orderDetailsSuccessAction = (payload: OrderDetails) => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_DETAILS_SUCCESS,
  payload,
});

/** The help for an order doesn't know it. */
export const orderDetailsWithDriverInfoFailAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_DETAILS_WITH_DRIVER_INFO_FAIL,
});

/**
 * Differs from orderDetailsSuccessAction in the type alone. Both take an OrderDetails, so the
 * compiler can't tell when one is used in place of the other.
 */
export const refreshPendingOrderDetailSuccessAction = (payload: OrderDetails) => ({
  type: ORDER_MANAGEMENT_TYPE.REFRESH_PENDING_ORDER_DETAIL_SUCCESS,
  payload,
});

export const guestOrderDetailsSuccessAction = (payload: OrderDetails) => ({
  type: ORDER_MANAGEMENT_TYPE.GUEST_ORDER_DETAILS_SUCCESS,
  payload,
});

/**
 * Takes an OrderRecord, the entry type of orderListSuccessAction, and not the OrderDetails that
 * guestOrderDetailsSuccessAction takes. A handler can't treat the two guest payloads alike.
 */
export const refreshGuestOrderSuccessAction = (payload: OrderRecord) => ({
  type: ORDER_MANAGEMENT_TYPE.REFRESH_GUEST_ORDER_SUCCESS,
  payload,
});

export const orderTrackingDetailsSuccessAction = (payload: OrderTrackingDetails) => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_TRACKING_DETAILS_SUCCESS,
  payload,
});

/** A payment was refused for a cart that may be an order by now; `error` is that refusal. */
export const checkOrderExistsAction = (
  orderId: LooseNumber | null | undefined,
  storeID?: StoreIdOfOrder,
  error?: unknown,
) => ({ type: ORDER_MANAGEMENT_TYPE.GET_ORDER_DETAILS, orderId, storeID, error });

/**
 * True and false go out under the same type, so a handler has to read the payload; the type alone
 * doesn't say which was meant.
 */
export const clearOrderIntervalAction = (payload: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.CLEAR_ORDER_INTERVAL,
  payload,
});

// Receipts

export const viewOrderSuccessAction = (payload: OrderReceipt) => ({
  type: ORDER_MANAGEMENT_TYPE.VIEW_ORDER_SUCCESS,
  payload,
});

/** There is no receipt to show: it couldn't be loaded, or nobody may ask for it. */
export const viewOrderFailAction = () => ({ type: ORDER_MANAGEMENT_TYPE.VIEW_ORDER_FAIL });

/**
 * Has the same payload as viewOrderSuccessAction but its own type, so a guest's receipt can be
 * handled apart from the other.
 */
export const guestViewOrderSuccessAction = (payload: OrderReceipt) => ({
  type: ORDER_MANAGEMENT_TYPE.GUEST_VIEW_ORDER_SUCCESS,
  payload,
});

export const kioskReceiptSuccessAction = (payload: OrderReceipt) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_KIOSK_RECEIPT_SCREEN_RESPONSE_SUCCESS,
  payload,
});

/**
 * The kiosk has its own failure type; a handler of VIEW_ORDER_FAIL doesn't hear of it.
 */
export const kioskReceiptFailAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.GET_KIOSK_RECEIPT_SCREEN_RESPONSE_FAIL,
});

/**
 * An empty list is a valid payload and still counts as an answer; dropping the held answers is the
 * work of the clear action below.
 */
export const customFieldsCustomerResponseSuccessAction = (
  payload: readonly CustomFieldAnswer[],
) => ({ type: ORDER_MANAGEMENT_TYPE.CUSTOM_FIELDS_CUSTOMER_RESPONSE_SUCCESS, payload });

export const clearCustomFieldsCustomerResponseAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.CUSTOM_FIELDS_CUSTOMER_RESPONSE_CLEAR,
});

// Ordering again

export const bringBackBasketAction = (payload: EarlierBasket) => ({
  type: ORDER_MANAGEMENT_TYPE.BRING_BACK_BASKET,
  payload,
});

/** The new basket is whole. */
export const forgetEarlierBasketAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.FORGET_EARLIER_BASKET,
});

/**
 * Null is a permitted payload, so a handler must check for it before it reads the answer.
 */
export const reOrderSuccessAction = (payload: OrderChangeAnswer | null) => ({
  type: ORDER_MANAGEMENT_TYPE.RE_ORDER_SUCCESS,
  payload,
});

/**
 * Null is permitted here too. RESET_REORDER_STORE_CONFIG carries the same kind of payload under
 * another type, so the two can't be swapped.
 */
export const updateReorderStoreConfigAction = (payload: StoreConfiguration | null) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_REORDER_STORE_CONFIG,
  payload,
});

// Refunds, cancelling and delivery time

export const getRefundOptionsSuccessAction = (payload: RefundOptions) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_REFUND_OPTIONS_SUCCESS,
  payload,
});

/** The customer's choice where a refund goes is on its way, or no longer. */
export const refundMethodSendingAction = (payload: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.REFUND_METHOD_SENDING,
  payload,
});

export const getCancelOrderReasonsSuccessAction = (payload: readonly ServerRecord[]) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_CANCEL_ORDER_REASONS_SUCCESS,
  payload,
});

export const deliveryTimeUpdateOrderDataAction = (payload: DeliveryTimeRequest) => ({
  type: ORDER_MANAGEMENT_TYPE.DELIVERY_TIME_UPDATE_ORDER_DATA,
  payload,
});

/**
 * Shares its payload type with deliveryTimeUpdateOrderDataAction; only the type of the action
 * keeps the two apart.
 */
export const getUpdatedDeliveryTimeSuccessAction = (payload: DeliveryTimeRequest) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_UPDATED_DELIVERY_TIME_SUCCESS,
  payload,
});

// Weather and the score game

export const fetchWeatherDetailsSuccessAction = (payload: ServerRecord) => ({
  type: ORDER_MANAGEMENT_TYPE.FETCH_WEATHER_DETAILS_SUCCESS,
  payload,
});

export const updateMatchDetailsAction = (payload: readonly GameMatch[]) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_MATCH_DETAILS,
  payload,
});

export const updateParticipatedMatchesAction = (payload: readonly ServerRecord[]) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_PARTICIPATED_MATCHES,
  payload,
});

/**
 * The payload is fixed to true and there is no argument, so this action can raise a flag but never
 * lower it; that takes another action.
 */
export const updateMatchScoreSuccessAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_MATCH_SCORE_SUCCESS,
  payload: true,
});

/**
 * Takes predictions, each of which may hold its match, while updateMatchDetailsAction takes the
 * bare matches.
 */
export const updateMatchPredictionResultAction = (payload: readonly MatchPrediction[]) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_MATCH_PREDICTION_RESULT,
  payload,
});
