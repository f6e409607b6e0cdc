/*
 * Connects order actions to the workers that carry them out. Most workers are named by string and
 * come from three groups that are loaded by a dynamic import, so this module can be part of the
 * start without pulling them in. The policy chosen for an action decides what a repeated action
 * does to a run still under way. The root saga sets up five groups of watchers in turn.
 */
import { PUSH_NOTIFICATION_TYPE } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { TOTAL_SAVING_TYPE } from '#/AppModules/TotalSavingsModule/TotalSavingsActions';
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest, leading } from '#/K3VBaseModule/Store/policies';
import { STORE_TYPE } from '#/K3VBaseModule/Store/StoreActions';
import { ORDER_MANAGEMENT_TYPE as TYPE } from './OrderManagementActions';
import { bringBackBasket } from './Workers/ReOrder/bringBackBasket';
import { resetConfigStoreID } from './Workers/ReOrder/resetConfigStoreID';

/** The list and the orders under way, which many screens follow. */
export const orderWorkers = late(() => import('./OrderManagementWorkers'));

/** What the pages of one order and of the history need. */
export const orderPageWorkers = late(() => import('./OrderPageWorkers'));

/** Ordering again, which starts from menus and lists too. */
export const reOrderWorkers = late(() => import('./ReOrderWorkers'));

/**
 * The string given to orderWorkers must be a name that OrderManagementWorkers exports; a worker
 * renamed there has to be renamed here.
 */
function* watchOrders() {
  // One worker serves both the plain request for the list and the refresh of the home screen, so
  // both end in the same reducer cases.
  const getList = orderWorkers('makeGetOrderListCall');
  yield* latest(TYPE.ORDER_LIST, getList, 'background');
  yield* latest(TOTAL_SAVING_TYPE.REFRESH_YV_HOME_SCREEN_USER_DATA, getList, 'background');
  yield* latest(
    TYPE.SYNC_FIRST_TIME_USER_LOGIN,
    orderWorkers('makeSyncFirstTimerUserOpensAppOrLogin'),
    'background',
  );
  yield* latest(
    TYPE.REFRESH_PENDING_ORDER_DETAILS,
    orderWorkers('refreshPendingOrdersCall'),
    'background',
  );
  yield* latest(
    PUSH_NOTIFICATION_TYPE.REFRESH_ON_PUSH_NOTIFICATION_RECEIVED,
    orderWorkers('makeOrderRefreshONPushNotification'),
    'background',
  );
  yield* latest(TYPE.REFRESH_GUEST_ORDER, orderWorkers('refreshGuestOrder'), 'background');
  yield* latest(TYPE.ORDER_DETAILS, orderWorkers('makeGetOrderDetailsCall'));
  yield* latest(TYPE.FETCH_ORDER_DETAILS, orderWorkers('fetchOrderDetailsCall'), 'anyone');
  yield* latest(TYPE.GUEST_ORDER_DETAILS, orderWorkers('makeGetGuestOrderDetailsCall'), 'anyone');
  yield* latest(
    TYPE.ORDER_TRACKING_DETAILS,
    orderWorkers('makeGetOrderTrackingDetailsCall'),
    'background',
  );
  yield* latest(
    TYPE.SHOW_ORDER_TRACKING_WITH_ORDER_ID_ONLY,
    orderWorkers('makeOrderTrackingWithOrderIDOnly'),
  );
}

/**
 * The requests with an orderId or cartId have passed through onOrderViewed in the reducer before
 * these workers begin. The guest and kiosk requests have no such case there.
 */
function* watchReceipts() {
  yield* latest(
    TYPE.FETCH_VIEW_ORDER_DETAILS,
    orderPageWorkers('fetchViewOrderDetailsCall'),
    'anyone',
  );
  yield* latest(TYPE.VIEW_ORDER, orderPageWorkers('makeViewOrderCall'));
  yield* latest(TYPE.GUEST_VIEW_ORDER, orderPageWorkers('makeGuestViewOrderCall'), 'anyone');
  yield* latest(
    TYPE.GET_KIOSK_RECEIPT_SCREEN_RESPONSE,
    orderPageWorkers('makeGetKioskReceiptResponse'),
    'anyone',
  );
  yield* latest(
    TYPE.GET_CUSTOM_FIELDS_CUSTOMER_RESPONSE,
    orderPageWorkers('makeGetCustomFieldsCustomerData'),
    'anyone',
  );
}

/** A second press must not stop the first: cancelling and claiming see to that for each order. */
function* watchHelp() {
  yield* every(TYPE.ORDER_CANCEL_BY_USER, orderPageWorkers('makeCancelOrderByUser'));
  yield* every(TYPE.SUBMIT_MISSING_ITEMS, orderPageWorkers('makeRefundRequest'));
  // Unlike the two above, a repeated press is not run beside the first, so one choice of refund
  // method is sent once.
  yield* leading(TYPE.UPDATE_REFUND_METHOD, orderPageWorkers('makeUpdateRefundMethodCall'));
  yield* latest(TYPE.GET_REFUND_OPTIONS, orderPageWorkers('makeGetRefundOptionsCall'));
  yield* latest(TYPE.GET_CANCEL_ORDER_REASONS, orderPageWorkers('makeGetCancelOrderReasons'));
  yield* latest(
    TYPE.ORDER_DETAILS_WITH_DRIVER_INFO,
    orderPageWorkers('makeGetOrderDetailWithDriverInfoCall'),
  );
  yield* latest(TYPE.REQUEST_DELIVERY_TIME_CALL, orderPageWorkers('makeGetUpdateDeliveryTime'));
}

function* watchAroundOrders() {
  yield* latest(TYPE.GET_ORDER_DETAILS, orderPageWorkers('checkOrderIDExistSaga'), 'anyone');
  // Uses every, because an event must still be logged when the next one follows at once; latest
  // would give up the earlier one.
  yield* every(TYPE.LOG_EVENTS_FOR_ORDER, orderPageWorkers('logEventsForOrderCall'), 'background');
  yield* latest(
    TYPE.FETCH_WEATHER_DETAILS,
    orderPageWorkers('fetchWeatherDetailsCall'),
    'background',
  );
  yield* latest(TYPE.FETCH_MATCH_DETAILS, orderPageWorkers('fetchMatchDetails'), 'background');
  yield* latest(
    TYPE.FETCH_MATCH_PREDICTIONS,
    orderPageWorkers('fetchMatchPredictions'),
    'background',
  );
  // A score is a write, so the first run is left to finish, while the reads around it may be
  // replaced by a newer request.
  yield* leading(TYPE.UPDATE_MATCH_SCORE, orderPageWorkers('updateMatchScore'));
  yield* latest(
    TYPE.MAKE_ORDER_HISTORY_STORE_RECOMMENDATION,
    orderPageWorkers('makeOrderHistoryStoreRecomendation'),
    'background',
  );
}

function* watchReOrders() {
  yield* latest(TYPE.REORDER_BASKET_NAVIGATION, reOrderWorkers('reOrderBasketNavigation'));
  yield* latest(TYPE.RE_ORDER, reOrderWorkers('initiateReOrder'));
  yield* latest(TYPE.PREPARE_REORDER, reOrderWorkers('prePareForReOrder'));
  // Two actions share one worker, so a change to prePareForReOrder affects both ways in.
  yield* latest(TYPE.TRIGGER_RE_ORDER, reOrderWorkers('prePareForReOrder'));
  // A double press takes one cart over.
  yield* leading(TYPE.ACCEPT_PARTIAL_ORDER, reOrderWorkers('acceptPartialOrder'));
  yield* latest(TYPE.HANDLE_LEGAL_ITEMS, reOrderWorkers('handleLegalItems'));
  // This worker and bringBackBasket are imported directly, so they can run without waiting for the
  // re-order group to load.
  yield* latest(TYPE.RESET_REORDER_STORE_CONFIG, resetConfigStoreID);
  // Giving up a re-order and restoring the store both end here. The reducer leaves earlierBasket
  // in place on GIVE_UP_RE_ORDER, and its BRING_BACK_BASKET case is what empties the field. With
  // every, neither trigger stops a run that has begun.
  yield* every(TYPE.GIVE_UP_RE_ORDER, bringBackBasket);
  yield* every(STORE_TYPE.RESTORED, bringBackBasket);
  yield* latest(TYPE.BRING_BACK_BASKET, reOrderWorkers('showOwnMenu'), 'background');
}

/**
 * With yield* the watchers run one after another, so each has to return once its listeners are
 * set. One that waited for an action itself would keep all later groups from starting.
 */
export function* OrderManagementSaga() {
  yield* watchOrders();
  yield* watchReceipts();
  yield* watchHelp();
  yield* watchAroundOrders();
  yield* watchReOrders();
}
