import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { getOrderTrackingOrdertype } from '#/K3VBaseModule/Utils/Orders';
import { CHECK_ORDER_TYPE, ORDER_STATUS, ORDER_TYPE } from '../OrderManagementConstants';
import type { OrderRecord } from '../OrderManagementModels';
import { ORDER_HISTORY_BUTTONS } from '../OrderScreenConstants';

const VIEWED_AS: Readonly<Record<string, string>> = {
  [CHECK_ORDER_TYPE.ORDER_TYPE_DELIVERY]: 'Delivery',
  [CHECK_ORDER_TYPE.ORDER_TYPE_TO]: 'Delivery',
  [CHECK_ORDER_TYPE.ORDER_TYPE_COLLECTION]: 'Collection',
  [CHECK_ORDER_TYPE.ORDER_TYPE_WAITING]: 'In-Store',
  [CHECK_ORDER_TYPE.ORDER_TYPE_RESTAURANT]: 'Restaurant',
};

/** The word that is shown for an order's `sending`. */
export const getViewOrderType = (sending: Text): string => VIEWED_AS[sending ?? ''] ?? '';

/** Every other type is ordered as a delivery. */
export const extractOrderType = (orderType: Text): 'collection' | 'delivery' =>
  isSameString(orderType, ORDER_TYPE.COLLECTION) ? ORDER_TYPE.COLLECTION : ORDER_TYPE.DELIVERY;

export const isDeliveryOrderType = (orderType: Text): boolean =>
  isSameString(orderType, ORDER_TYPE.DELIVERY);

export const isCollectionOrderType = (orderType: Text): boolean =>
  isSameString(orderType, ORDER_TYPE.COLLECTION);

/** How the food comes to its eater. */
export type OrderWay = 'delivery' | 'collection' | 'table';

export const wayOf = (sending: Text): OrderWay =>
  sending === CHECK_ORDER_TYPE.ORDER_TYPE_RESTAURANT ? 'table' : getOrderTrackingOrdertype(sending);

/** The customer sits in the takeaway, so he needn't phone, wait for a driver or collect. */
export const isSeated = ({ sending, status }: OrderRecord): boolean =>
  wayOf(sending) === 'table' && String(status) < ORDER_STATUS.DELIVERED;

/** Only "to" counts here, not "delivery". */
export const isDeliverOrder = (order: Pick<OrderRecord, 'sending'> | Missing): boolean =>
  isSameString(order?.sending, CHECK_ORDER_TYPE.ORDER_TYPE_TO);

/** What the right one of a row's buttons does. */
export function getOrderHistoryRightButton({ status, sending }: OrderRecord): string {
  const isDineIn = sending === CHECK_ORDER_TYPE.ORDER_TYPE_RESTAURANT;
  if (status === ORDER_STATUS.CANCEL_ORDER && !isDineIn) return ORDER_HISTORY_BUTTONS.REORDER;
  if (status && status <= ORDER_STATUS.DELIVERED) return ORDER_HISTORY_BUTTONS.TRACK_ORDER;
  return isDineIn ? CHECK_ORDER_TYPE.ORDER_TYPE_RESTAURANT : ORDER_HISTORY_BUTTONS.REORDER;
}
