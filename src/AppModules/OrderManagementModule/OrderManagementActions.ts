/*
 * Defines the type strings for the order module's actions and the creators for lists, single
 * orders, receipts, the order type picker and payment by link. The creators are pure: they pack
 * their arguments into an object and leave fetching and state changes to whatever handles the
 * type. Signed-in customers' orders are asked for by order and store id, guests' by a token, so
 * the two have separate actions. Flags such as `isPoll` and `isFromWallet` travel with the action
 * so that its handler can tell the occasions apart.
 */
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type {
  OrderManagementState,
  OrderRecord,
  PostedReview,
  StoreIdOfOrder,
} from './OrderManagementModels';
import type { VIEW_ORDER_SOURCE } from './OrderScreenConstants';

/**
 * For creators whose caller may not have an id yet. Their handlers have to cope with a missing
 * one, whereas creators that take a plain `LooseNumber` insist on an id.
 */
type Id = LooseNumber | Missing;

/**
 * `as const` keeps each value as a literal type, so an action can be narrowed by its `type`. What
 * is compared at run time is the value and not the key, and the two can differ: `RESET_RECEIPT` is
 * 'reset_receipt_data' and `RESET_REORDER_FLAGS` is 'RESET_REORDER_PROPS'. So refer to the
 * constant instead of typing the string. A new value must differ from those already here, or
 * handlers of both types would answer to it.
 */
export const ORDER_MANAGEMENT_TYPE = {
  ORDER_LIST: 'order_list',
  SYNC_FIRST_TIME_USER_LOGIN: 'sync_first_time_user_login',
  REFRESH_PENDING_ORDER_DETAILS: 'refresh_pending_order_details',
  ORDER_LIST_SUCCESS: 'order_list_success',
  ORDER_LIST_FAIL: 'order_list_fail',
  UPDATE_ORDER_DETAILS: 'update_order_details',
  ON_CREATE_ORDER: 'on_create_order',
  REFRESH_PENDING_ORDER_DETAIL_SUCCESS: 'refresh_pending_order_detail_success',
  RESET_PENDING_PREVIOUS_ORDER: 'reset_pending_previous_order',
  UPDATE_REVIEW_LOCALLY: 'update_review_locally',
  ORDER_DETAILS: 'order_details',
  FETCH_ORDER_DETAILS: 'fetch_order_details',
  GET_ORDER_DETAILS: 'get_order_details',
  ORDER_DETAILS_WITH_DRIVER_INFO: 'order_details_with_driver_info',
  ORDER_DETAILS_WITH_DRIVER_INFO_FAIL: 'order_details_with_driver_info_fail',
  ORDER_TRACKING_DETAILS: 'order_tracking_details',
  SHOW_ORDER_TRACKING_WITH_ORDER_ID_ONLY: 'show_order_tracking_with_order_id_only',
  REFRESH_GUEST_ORDER: 'refresh_guest_order',
  REFRESH_GUEST_ORDER_SUCCESS: 'refresh_guest_order_success',
  GUEST_ORDER_DETAILS: 'guest_order_details',
  LOG_EVENTS_FOR_ORDER: 'log_events_for_order',
  ORDER_DETAILS_SUCCESS: 'order_details_success',
  GUEST_ORDER_DETAILS_SUCCESS: 'guest_order_details_success',
  ORDER_TRACKING_DETAILS_SUCCESS: 'order_tracking_details_success',
  ORDER_DETAILS_CLEAR: 'order_details_clear',
  ORDER_TRACKING_DETAILS_CLEAR: 'order_tracking_details_clear',
  UPDATE_ORDER_DETAILS_DATA: 'update_order_details_data',
  SET_ORDER_ID: 'set_order_id',
  CLEAR_ORDER_INTERVAL: 'clear_order_interval',
  VIEW_ORDER: 'view_order',
  FETCH_VIEW_ORDER_DETAILS: 'fetch_view_order_details',
  GUEST_VIEW_ORDER: 'guest_view_order',
  GET_KIOSK_RECEIPT_SCREEN_RESPONSE: 'get_kiosk_receipt_screen_response',
  GET_CUSTOM_FIELDS_CUSTOMER_RESPONSE: 'get_custom_fields_customer_response',
  VIEW_ORDER_SUCCESS: 'view_order_success',
  VIEW_ORDER_FAIL: 'view_order_fail',
  GUEST_VIEW_ORDER_SUCCESS: 'guest_view_order_success',
  GET_KIOSK_RECEIPT_SCREEN_RESPONSE_SUCCESS: 'get_kiosk_receipt_screen_response_success',
  GET_KIOSK_RECEIPT_SCREEN_RESPONSE_FAIL: 'get_kiosk_receipt_screen_response_fail',
  RESET_RECEIPT: 'reset_receipt_data',
  CUSTOM_FIELDS_CUSTOMER_RESPONSE_SUCCESS: 'custom_fields_customer_response_success',
  CUSTOM_FIELDS_CUSTOMER_RESPONSE_CLEAR: 'custom_fields_customer_response_clear',
  RE_ORDER: 're_order',
  TRIGGER_RE_ORDER: 'trigger_re_order',
  PREPARE_REORDER: 'prepare_reorder',
  REORDER_BASKET_NAVIGATION: 'reorder_basket_navigation',
  HANDLE_LEGAL_ITEMS: 'handle_legal_items',
  RESET_REORDER_STORE_CONFIG: 'reset_reorder_store_config',
  KEEP_BASKET: 'keep_basket',
  GIVE_UP_RE_ORDER: 'give_up_re_order',
  BRING_BACK_BASKET: 'bring_back_basket',
  FORGET_EARLIER_BASKET: 'forget_earlier_basket',
  ACCEPT_PARTIAL_ORDER: 'accept_partial_order',
  RE_ORDER_SUCCESS: 're_order_success',
  RESET_REORDER_RESPONSE: 'reset_reorder_response',
  UPDATE_REORDER_STORE_CONFIG: 'update_reorder_store_config',
  DISABLE_RE_ORDER_BUTTON_ACTION: 'disable_re_order_button_action',
  RESET_REORDER_FLAGS: 'RESET_REORDER_PROPS',
  SHOW_TAKEAWAY_CLOSE_MODEL: 'show_takeaway_close_model',
  SHOW_SWITCH_ORDER_TYPE_MODEL: 'show_switch_order_type_model',
  BASKET_CLEAR_MODEL: 'basket_clear_model',
  UPDATE_NO_ITEM_POP_UP_STATUS: 'update_no_item_pop_up_status',
  SHOW_HIDE_ORDER_TYPE: 'show_hide_order_type',
  GET_REFUND_OPTIONS: 'get_refund_options',
  UPDATE_REFUND_METHOD: 'update_refund_method',
  ORDER_CANCEL_BY_USER: 'order_cancel_by_user',
  GET_CANCEL_ORDER_REASONS: 'get_cancel_order_reasons',
  REQUEST_DELIVERY_TIME_CALL: 'request_deliver_time_call',
  STOP_DELIVERY_TIME_CALL: 'stop_deliver_time_call',
  SUBMIT_MISSING_ITEMS: 'submit_missing_items',
  GET_REFUND_OPTIONS_SUCCESS: 'get_refund_option_success',
  RESET_REFUND_OPTIONS: 'reset_refund_options',
  REFUND_METHOD_SENDING: 'refund_method_sending',
  GET_CANCEL_ORDER_REASONS_SUCCESS: 'get_cancl_order_reasons_success',
  DELIVERY_TIME_UPDATE_ORDER_DATA: 'delivery_time_updated_order_data',
  GET_UPDATED_DELIVERY_TIME_SUCCESS: 'get_update_delivery_time_success',
  SHOW_CANCEL_POPUP: 'showCancelPopup',
  PBL_ORDER_RESPONSE: 'pbl_order_response',
  SET_PBL_PAYMENT_TYPE: 'set_pbl_payment_type',
  RESET_PBL: 'reset_pbl_value',
  CHECK_PBL_ORDER: 'check_pbl_order',
  PBL_PAYMENT_UNCERTAIN: 'pbl_payment_uncertain',
  SHOW_ORDER_PROCESSING: 'show_order_processing',
  PBL_PAYMENT_SUCCESS: 'pbl_payment_success',
  FETCH_WEATHER_DETAILS: 'fetch_weather_details',
  FETCH_MATCH_DETAILS: 'fetch_match_details',
  UPDATE_MATCH_SCORE: 'update_match_score',
  FETCH_MATCH_PREDICTIONS: 'fetch_match_prediction',
  MAKE_ORDER_HISTORY_STORE_RECOMMENDATION: 'make_order_history_store_recomendation',
  FETCH_WEATHER_DETAILS_SUCCESS: 'fetch_weather_details_success',
  RESET_WEATHER_DETAILS: 'reset_weather_details',
  UPDATE_MATCH_DETAILS: 'update_match_details',
  UPDATE_PARTICIPATED_MATCHES: 'update_participated_matches',
  UPDATE_GAME_MODAL_SHOWN: 'update_game_modal_shown',
  UPDATE_MATCH_SCORE_SUCCESS: 'update_match_score_success',
  RESET_UPDATE_MATCH_SCORE_STATUS: 'reset_update_match_score_status',
  UPDATE_MATCH_PREDICTION_RESULT: 'update_match_prediction_result',
  UPDATE_CREATE_BASKET_RESPONSE: 'update_create_basket_response',
  VIEW_ALL_ORDERS: 'view_all_orders',
  VIEW_ALL_ORDERS_SUCCESS: 'view_all_orders_success',
  TOGGLE_FETCHING_REFUND_OPTIONS_FLAG: 'toggle_fetching_refund_options_flag',
} as const;

// The list

/** With an id and a status: what a push message or a live activity said about that order. */
export const makeGetOrderListAction = (
  orderId?: LooseNumber,
  status?: string,
  isFromLiveActivity = false,
) => ({ type: ORDER_MANAGEMENT_TYPE.ORDER_LIST, orderId, status, isFromLiveActivity });

/** The same for a poll, whose failures nobody has to hear of. */
export const pollOrderListAction = () => ({ ...makeGetOrderListAction(), isPoll: true });

/**
 * Names no order, so whoever handles it has to know from elsewhere which orders are pending.
 */
export const refreshPendingOrderDetailsAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.REFRESH_PENDING_ORDER_DETAILS,
});

/**
 * A bare signal without a payload. It has its own type, so this first sync can be handled apart
 * from an ordinary request for the list.
 */
export const syncFirstTimeAppOpenOrUserLogin = () => ({
  type: ORDER_MANAGEMENT_TYPE.SYNC_FIRST_TIME_USER_LOGIN,
});

/** Asks how far the order is that a guest waits for. */
export const refreshGuestOrderAction = () => ({ type: ORDER_MANAGEMENT_TYPE.REFRESH_GUEST_ORDER });

/** Puts an order in front that the list doesn't hold yet. */
export const onCreateOrderAction = (orderId: LooseNumber, orderResponse: OrderRecord) => ({
  type: ORDER_MANAGEMENT_TYPE.ON_CREATE_ORDER,
  orderId,
  orderResponse,
});

/** Shows a review before the next list brings it. */
export const updateReviewActionLocally = (
  payload: PostedReview,
  storeID: LooseNumber = '',
  reviewId?: Id,
) => ({ type: ORDER_MANAGEMENT_TYPE.UPDATE_REVIEW_LOCALLY, payload, storeID, reviewId });

// One order and its driver

export const getOrderDetailsAction = (
  orderId: LooseNumber,
  refreshDriver = false,
  storeID?: StoreIdOfOrder,
  isFromNotification = false,
  enableRetryLogic = false,
) => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_DETAILS,
  orderId,
  refreshDriver,
  storeID,
  isFromNotification,
  enableRetryLogic,
});

/** Asks for the order as whoever looks at it: the signed-in customer, or a guest by the token. */
export const fetchOrderDetailsAction = (
  orderId: Id,
  storeID?: StoreIdOfOrder,
  refreshDriver?: boolean,
  enableRetryLogic = false,
) => ({
  type: ORDER_MANAGEMENT_TYPE.FETCH_ORDER_DETAILS,
  orderId,
  storeID,
  refreshDriver,
  enableRetryLogic,
});

/** Whether a cart became an order all the same. */
export const getCurrentOrderDetails = (
  orderId: Id,
  storeID?: StoreIdOfOrder,
  isLandscapeTabletWebDevice = false,
  isFromCartButton = false,
  isFromBasketClick = false,
) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_ORDER_DETAILS,
  orderId,
  storeID,
  isLandscapeTabletWebDevice,
  isFromCartButton,
  isFromBasketClick,
});

/**
 * Has its own type rather than a flag on the plain details request, and the table holds a matching
 * failure type. `isFromWhereMyOrder` is false unless the caller says otherwise.
 */
export const getOrderDetailWithDriverInfoAction = (
  orderId: LooseNumber,
  storeID?: StoreIdOfOrder,
  isFromWhereMyOrder = false,
) => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_DETAILS_WITH_DRIVER_INFO,
  orderId,
  storeID,
  isFromWhereMyOrder,
});

/**
 * Tracking has its own success and clear types in the table, separate from those of the order's
 * details.
 */
export const getOrderTrackingDetailsAction = (orderId: LooseNumber, storeID?: StoreIdOfOrder) => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_TRACKING_DETAILS,
  orderId,
  storeID,
});

/** Opens an order that the list doesn't hold; `isMobileBrowser` means the wide layout. */
export const showOrderTrackingWithOrderIDOnly = (
  orderId: LooseNumber,
  isMobileBrowser?: boolean,
) => ({
  type: ORDER_MANAGEMENT_TYPE.SHOW_ORDER_TRACKING_WITH_ORDER_ID_ONLY,
  orderId,
  isMobileBrowser,
});

/**
 * The token takes the place of the order and store ids. `enableRetryLogic` has no default here, so
 * it is undefined when left out, while `getOrderDetailsAction` gives false; test it for truth, not
 * for equality with false.
 */
export const getGuestOrderDetailsAction = (token: string, enableRetryLogic?: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.GUEST_ORDER_DETAILS,
  token,
  enableRetryLogic,
});

/**
 * Accepts a missing id, so the same action can also carry the absence of an order.
 */
export const setOrderIDAction = (orderId: Id) => ({
  type: ORDER_MANAGEMENT_TYPE.SET_ORDER_ID,
  orderId,
});

/**
 * The payload may be an order, null or left out altogether, so a handler can't count on its
 * fields.
 */
export const updateOrderDetailsData = (payload?: OrderRecord | null) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_ORDER_DETAILS_DATA,
  payload,
});

/**
 * Concerns the order's details only; the tracking details have a clear action of their own.
 */
export const clearOrderDetailsAction = () => ({ type: ORDER_MANAGEMENT_TYPE.ORDER_DETAILS_CLEAR });

/**
 * The counterpart for tracking. Code that wants both gone has to dispatch both.
 */
export const clearOrderTrackingDetailsAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_TRACKING_DETAILS_CLEAR,
});

/**
 * The id travels as `cartID` and not as `orderId`, the key used by the order actions above, so a
 * handler shared with them would not find it.
 */
export const logEventsForOrder = (cartID: LooseNumber, storeID?: StoreIdOfOrder) => ({
  type: ORDER_MANAGEMENT_TYPE.LOG_EVENTS_FOR_ORDER,
  cartID,
  storeID,
});

// Receipts

export const viewOrderAction = (
  orderId: LooseNumber,
  storeID?: StoreIdOfOrder,
  isFromWallet = false,
  isPoll = false,
) => ({ type: ORDER_MANAGEMENT_TYPE.VIEW_ORDER, orderId, storeID, isFromWallet, isPoll });

/**
 * The union of the values in `VIEW_ORDER_SOURCE`. It is derived from that object, so a source
 * added there is accepted here without a second edit.
 */
type Source = (typeof VIEW_ORDER_SOURCE)[keyof typeof VIEW_ORDER_SOURCE];

/** Asks for the receipt as whoever looks at it. A poll, for which nobody has pressed, fails in silence. */
export const fetchViewOrderDetailsAction = (
  storeIdFromParams: StoreIdOfOrder,
  isFromWallet: boolean | undefined,
  orderId: Id,
  source?: Source,
  isPoll = false,
) => ({
  type: ORDER_MANAGEMENT_TYPE.FETCH_VIEW_ORDER_DETAILS,
  storeIdFromParams,
  isFromWallet,
  orderId,
  source,
  isPoll,
});

/**
 * The receipt counterpart of `getGuestOrderDetailsAction`: a guest has only the token, so no order
 * or store id is passed.
 */
export const guestViewOrderAction = (token: string) => ({
  type: ORDER_MANAGEMENT_TYPE.GUEST_VIEW_ORDER,
  token,
});

/**
 * Unlike the guest's receipt, this one accepts a missing token, so the handler has to deal with
 * having none.
 */
export const getKioskReceipt = (token: string | Missing) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_KIOSK_RECEIPT_SCREEN_RESPONSE,
  token,
});

/** What the customer answered to the takeaway's own questions. */
export const getCustomFieldsCustomerResponse = (cartId: Id, storeID?: StoreIdOfOrder) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_CUSTOM_FIELDS_CUSTOMER_RESPONSE,
  cartId,
  storeID,
});

/**
 * Its type reads 'reset_receipt_data' at run time, which matters when looking for it in a log of
 * actions.
 */
export const resetReceiptResponse = () => ({ type: ORDER_MANAGEMENT_TYPE.RESET_RECEIPT });

// The picker of order types

export const showHideOrderTypeAction = (payload: boolean, fromHomeScreen = false) => ({
  type: ORDER_MANAGEMENT_TYPE.SHOW_HIDE_ORDER_TYPE,
  payload,
  fromHomeScreen,
});

// Paying by link

/** The order of a payment link, or why there is none. */
export const pblOrderResponseAction = (payload: OrderManagementState['pblOrderResponse']) => ({
  type: ORDER_MANAGEMENT_TYPE.PBL_ORDER_RESPONSE,
  payload,
});

/**
 * Null as the payment type stands for no choice. The card defaults to null, so choosing a way to
 * pay without naming a card carries an explicit null rather than an undefined one. Despite its
 * name, `selectedCardId` holds the whole saved card and not just an id.
 */
export const setPBLPaymentType = (
  paymentType: Way | null,
  selectedCardId: SavedCard | null = null,
) => ({ type: ORDER_MANAGEMENT_TYPE.SET_PBL_PAYMENT_TYPE, paymentType, selectedCardId });

/**
 * Takes no arguments and has a type of its own, so it is distinct from setting the payment type to
 * null.
 */
export const resetPBLPayment = () => ({ type: ORDER_MANAGEMENT_TYPE.RESET_PBL });

/**
 * The flag has no default: callers state both the start and the end of the processing, and need to
 * send false when it is over.
 */
export const setPBLOrderProcessing = (showPBLOrderProcessing: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.SHOW_ORDER_PROCESSING,
  showPBLOrderProcessing,
});

/** `isAsked` when the payer has pressed for it, who then hears what has come of it. */
export const checkPBLOrderAction = (orderId: LooseNumber, isAsked = false) => ({
  type: ORDER_MANAGEMENT_TYPE.CHECK_PBL_ORDER,
  orderId,
  isAsked,
});

/**
 * Carries the order's id instead of a flag, so it stays known which order's payment is in doubt.
 * Null says that none is.
 */
export const setPBLUncertainAction = (uncertainPBLOrderId: LooseNumber | null) => ({
  type: ORDER_MANAGEMENT_TYPE.PBL_PAYMENT_UNCERTAIN,
  uncertainPBLOrderId,
});

/**
 * Takes the outcome as a boolean, so the same action can set the success and take it back.
 */
export const setPBLSuccessStatus = (pblPaymentSuccess: boolean) => ({
  type: ORDER_MANAGEMENT_TYPE.PBL_PAYMENT_SUCCESS,
  pblPaymentSuccess,
});
