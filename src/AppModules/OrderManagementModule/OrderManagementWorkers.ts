export { fetchOrderDetailsCall } from './Workers/fetchOrderDetailsCall';
export { makeGetGuestOrderDetailsCall } from './Workers/makeGetGuestOrderDetailsCall';
export { makeGetOrderDetailsCall } from './Workers/makeGetOrderDetailsCall';
export { makeGetOrderListCall } from './Workers/makeGetOrderListCall';
export { makeGetOrderTrackingDetailsCall } from './Workers/makeGetOrderTrackingDetailsCall';
export {
  makeOrderRefreshONPushNotification,
  makeOrderTrackingWithOrderIDOnly,
  makeSyncFirstTimerUserOpensAppOrLogin,
  refreshGuestOrder,
  refreshPendingOrdersCall,
} from './Workers/refreshOrders';
