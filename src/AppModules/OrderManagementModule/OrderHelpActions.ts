/*
 * Builds the actions for getting help with an order: refunds, cancelling, late deliveries and
 * missing items. The creators only return plain objects with a type from the shared table;
 * requests and state changes are up to whatever handles that type. Arguments left out without a
 * default stay in the action as undefined.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { ORDER_MANAGEMENT_TYPE } from './OrderManagementActions';
import type { StoreIdOfOrder } from './OrderManagementModels';
import type { MissingItemClaim } from './RefundModels';

/** With a destination, as a link names it, the refund goes there without a question. */
export const getRefundOptionAction = (orderId: LooseNumber, refund_type: string | null = null) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_REFUND_OPTIONS,
  orderId,
  refund_type,
});

/**
 * The order, the device and the chosen method are required; only the user's name may be missing.
 */
export const updateRefundMethodAction = (
  orderId: LooseNumber,
  device: string,
  refundMethod: string,
  userName?: string | null,
) => ({
  type: ORDER_MANAGEMENT_TYPE.UPDATE_REFUND_METHOD,
  orderId,
  device,
  refundMethod,
  userName,
});

/**
 * Carries no order id, so the reset isn't tied to one order.
 */
export const resetRefundOptionAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.RESET_REFUND_OPTIONS,
});

/**
 * The arguments are positional, so passing a store without a reason means giving undefined for
 * both the reason's id and its text.
 */
export const orderCancelAction = (
  orderId: LooseNumber,
  orderUpdateType: string,
  consumer_reason_id?: LooseNumber | Missing,
  consumer_reason?: string | null,
  storeID?: StoreIdOfOrder,
) => ({
  type: ORDER_MANAGEMENT_TYPE.ORDER_CANCEL_BY_USER,
  orderId,
  orderUpdateType,
  consumer_reason_id,
  consumer_reason,
  storeID,
});

export const getCancelReasonsAction = (apiToken?: string) => ({
  type: ORDER_MANAGEMENT_TYPE.GET_CANCEL_ORDER_REASONS,
  apiToken,
});

/** Asks the takeaway when a late delivery will come. */
export const requestDeliveryTimeUpdateAction = (
  orderId: LooseNumber,
  storeID?: StoreIdOfOrder,
  req_id?: LooseNumber | boolean | null,
  getDeliveryTimeRequested = true,
) => ({
  type: ORDER_MANAGEMENT_TYPE.REQUEST_DELIVERY_TIME_CALL,
  orderId,
  storeID,
  req_id,
  getDeliveryTimeRequested,
});

/** Whoever asked when his late order comes has left the page. */
export const stopDeliveryTimeUpdateAction = () => ({
  type: ORDER_MANAGEMENT_TYPE.STOP_DELIVERY_TIME_CALL,
});

export const submitMissingItemAction = (
  orderId: LooseNumber,
  missingItems: MissingItemClaim,
  storeID?: StoreIdOfOrder,
) => ({ type: ORDER_MANAGEMENT_TYPE.SUBMIT_MISSING_ITEMS, orderId, missingItems, storeID });

/**
 * Called without an argument it carries false, so showing the popup takes an explicit true.
 */
export const setShowCancelPopup = (payload = false) => ({
  type: ORDER_MANAGEMENT_TYPE.SHOW_CANCEL_POPUP,
  payload,
});
