/*
 * Turns the orders a list holds into flat records for display outside of the app. The exported
 * function accepts a missing list, keeps the orders that pass the 24-hour check, sorts them by
 * numeric id and maps each one to its record. Because the filter makes a new array, the sort
 * leaves the caller's list as it was. The texts in a record follow from the order's status and its
 * way of sending, unless a cancel reason takes their place.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNotEmptyString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { CHECK_ORDER_TYPE, ORDER_STATUS, ORDER_TYPE } from '../OrderManagementConstants';
import type { OrderRecord } from '../OrderManagementModels';
import {
  getFormattedDeliveryTimeInMinutes,
  getTimeDifferenceInSeconds,
  isOrderPlacedInLast24Hours,
} from './deliveryCountdown';
import { getOrderStatusText } from './getOrderStatusText';

/**
 * Cancellation is tested first, and `sending` matters only at SENT; a sent order that is neither
 * for the restaurant nor for collection reads as driver assigned.
 */
function orderModeOf({ status, sending }: OrderRecord): string {
  const texts = LOCALIZATION_STRINGS;
  if (status === ORDER_STATUS.CANCEL_ORDER) return texts.LA_ORDER_CANCELLED;
  if (status !== ORDER_STATUS.SENT) return '';
  if (sending === ORDER_TYPE.RESTAURANT) return texts.ORDER_IS_READY_ORDER_STATUS;
  return sending === ORDER_TYPE.COLLECTION ? texts.LA_READY_TO_COLLECT : texts.LA_DRIVER_ASSIGNED;
}

/** The form in which the phone's shell takes an order; the names are its own. */
function liveOrder(order: OrderRecord) {
  const { id = -1, store, status, sending, time_zone, order_placed_on, delivery_time } = order;
  const isCollected = sending === CHECK_ORDER_TYPE.ORDER_TYPE_COLLECTION;
  const orderType = isCollected ? ORDER_TYPE.COLLECTION : ORDER_TYPE.DELIVERY;
  // `orderType` knows just collection and delivery, so an order at a table goes out as delivery
  // there; `way` keeps the difference for the status texts.
  const way = sending === ORDER_TYPE.RESTAURANT ? sending : orderType;
  const isShop = isNotRestaurant(order.businessType);
  const reason = isValidNotEmptyString(order.cancel_reason_message) && order.cancel_reason_message;
  const { ORDER_CANCELLED_BY_TAKEAWAY, DELIVERY_PIN } = LOCALIZATION_STRINGS;
  const long = reason || getOrderStatusText(status, way, false, isShop);
  const short = reason
    ? ORDER_CANCELLED_BY_TAKEAWAY
    : getOrderStatusText(status, way, true, isShop);
  // For an order placed at 23:10 and due at 00:10, seen at 23:50, `duration` is the text '1200'
  // and `totalDuration` the number 3600, both in seconds.
  return {
    orderId: id,
    id: String(id),
    storeId: store?.id ?? -1,
    storeName: store?.name ?? '',
    orderType,
    duration: String(getFormattedDeliveryTimeInMinutes(time_zone, delivery_time, true)),
    totalDuration: getTimeDifferenceInSeconds(delivery_time, order_placed_on),
    orderMode: orderModeOf(order),
    expandedStatusTxt: long,
    smallStatusTxt: short,
    placedOn: order_placed_on,
    deliveryTime: delivery_time,
    statusCode: status,
    status,
    statusText: long,
    dynamicStatusText: short,
    order_placed_on,
    delivery_time,
    deliveryPin: safeStringValue(order.deliveryPin),
    deliveryPinText: DELIVERY_PIN,
  };
}

export type LiveOrderUpdate = ReturnType<typeof liveOrder>;

/** The orders that the phone shows outside of the app, by id. */
export const getLiveOrdersForPushNotification = (
  orders: readonly OrderRecord[] | Missing,
): readonly LiveOrderUpdate[] =>
  (orders ?? [])
    .filter(isOrderPlacedInLast24Hours)
    .sort((one, other) => Number(one.id) - Number(other.id))
    .map(liveOrder);
