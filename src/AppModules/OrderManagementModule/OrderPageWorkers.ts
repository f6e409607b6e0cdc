export { makeCancelOrderByUser } from './Workers/cancelOrder';
export { checkOrderIDExistSaga } from './Workers/checkOrderIDExistSaga';
export {
  makeGetOrderDetailWithDriverInfoCall,
  makeGetUpdateDeliveryTime,
} from './Workers/deliveryTime';
export { fetchWeatherDetailsCall } from './Workers/fetchWeatherDetailsCall';
export { logEventsForOrderCall } from './Workers/logEventsForOrderCall';
export { makeOrderHistoryStoreRecomendation } from './Workers/makeOrderHistoryStoreRecomendation';
export {
  fetchViewOrderDetailsCall,
  makeGetCustomFieldsCustomerData,
  makeGetKioskReceiptResponse,
  makeGuestViewOrderCall,
  makeViewOrderCall,
} from './Workers/receipts';
export {
  makeGetCancelOrderReasons,
  makeGetRefundOptionsCall,
  makeRefundRequest,
  makeUpdateRefundMethodCall,
} from './Workers/refunds';
export { fetchMatchDetails, fetchMatchPredictions, updateMatchScore } from './Workers/scoreGame';
