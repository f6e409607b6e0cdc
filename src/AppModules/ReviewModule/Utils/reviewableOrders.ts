import { ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { isOrderPlacedOneMonthBefore } from '#/AppModules/OrderManagementModule/Utils/orderDates';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameString, isValidElement } from '#/K3VBaseModule/Utils/Guards';

type Order = Pick<OrderRecord, 'review' | 'status'> | Missing;

/** Null says that there is no review; an order without the field says nothing. */
export const canGiveReview = (order: Order): boolean =>
  order?.review === null || order?.review?.is_ignored === 'YES';

/** Whether there is something to ask the customer: not while he may still be eating. */
export function showReview(order: Order): boolean {
  if (!order || !(Number(order.status) >= Number(ORDER_STATUS.HIDDEN))) return false;
  const { review } = order;
  if (!review) return review === null;
  const { is_ignored, value, delivery, food } = review;
  return is_ignored === 'NO' && ![value, delivery, food].some(isValidElement);
}

const wasWithdrawn = ({ status, cancelled_by }: OrderRecord) =>
  status === ORDER_STATUS.CANCEL_ORDER && isSameString(cancelled_by, 'consumer');

/** Whether to ask how it was without being asked to: while he remembers, and had a meal at all. */
export const isAskedAbout = (order: OrderRecord): boolean =>
  showReview(order) &&
  Boolean(order.store) &&
  !wasWithdrawn(order) &&
  isOrderPlacedOneMonthBefore(order.order_placed_on, order.timeZone);
