/*
 * Works out how the order state changes when a list arrives, or when an order is created, changed,
 * opened or reviewed. The functions alter nothing they are given: they return the changed fields,
 * or a new collection, for the caller to store. Orders are kept by id in one object, with arrays
 * of ids beside it for the whole list, the pending and the previous orders. `split` derives the
 * last two afresh, so they agree with the object after a list or a single order is laid over it.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidElement, isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type {
  DeliveryTimeRequest,
  OrderManagementState,
  OrderRecord,
  OrdersById,
  PostedReview,
} from '../OrderManagementModels';
import {
  createOrderListArrayId,
  createOrderListInformation,
  isPending,
  isPrevious,
} from './orderList';

type ListChanges = Pick<
  OrderManagementState,
  'orderListObject' | 'orderListArrayId' | 'pendingOrderArrayID' | 'previousOrderArrayID'
>;

function split(orders: OrdersById | null, ids: readonly string[] | null): ListChanges {
  // An id without an order is tested as an empty record instead of throwing. Null ids give null,
  // not an empty array, so a list that was never loaded stays distinct from an empty one.
  const idsOf = (isWanted: (order: OrderRecord) => boolean) =>
    ids?.filter((id) => isWanted(orders?.[id] ?? {})) ?? null;
  return {
    orderListObject: orders,
    orderListArrayId: ids,
    pendingOrderArrayID: idsOf(isPending),
    previousOrderArrayID: idsOf(isPrevious),
  };
}

export const onOrderListSuccess = (
  state: OrderManagementState,
  orders: readonly OrderRecord[] | null | undefined,
  isPartial?: boolean,
): ListChanges =>
  split(
    createOrderListInformation(orders, isPartial, state.orderListObject),
    createOrderListArrayId(orders, isPartial, state.orderListArrayId),
  );

/** Lays one order over the list; an order that isn't listed changes nothing. */
export const onOrderChanged = (state: OrderManagementState, order: OrderRecord | undefined) =>
  order
    ? onOrderListSuccess(state, [order], true)
    : split(state.orderListObject ?? {}, state.orderListArrayId ?? []);

export function onOrderCreated(
  state: OrderManagementState,
  orderId: LooseNumber,
  order: OrderRecord,
): Partial<ListChanges> {
  // Ids are strings throughout the arrays and the object, so a numeric id must be turned into one
  // first.
  const id = String(orderId);
  return {
    orderListArrayId: [id, ...(state.orderListArrayId ?? [])],
    pendingOrderArrayID: [id, ...(state.pendingOrderArrayID ?? [])],
    orderListObject: { [id]: order, ...state.orderListObject },
  };
}

/** What was loaded for the order before must not show under the next one. */
export function onOrderViewed(
  state: OrderManagementState,
  orderId: LooseNumber | Missing,
): Partial<OrderManagementState> {
  // Opening the same order again keeps its receipt, refund options and the rest as they are.
  if (isSameId(orderId, state.orderID)) return {};
  const receipt = state.viewOrderResponse;
  // A receipt that already belongs to the order being opened is kept; any other one is dropped.
  return {
    orderID: orderId ?? null,
    viewOrderResponse: isSameId(receipt?.id, orderId) ? receipt : null,
    viewOrderFailure: false,
    customFieldsCustomerResponse: null,
    refundOptions: null,
  };
}

/** Shows a review before the next list brings it. */
export function updateReviewLocally(
  orders: OrdersById | null,
  posted: PostedReview,
): OrdersById | null {
  const id = String(posted.order_info_id);
  const entry = orders?.[id];
  // An order that isn't listed would become a row without anything but its review.
  if (!entry) return orders;
  // One rating fills all three scores: 4 becomes "4" for `value`, `delivery` and `food`. Without a
  // rating, `review` ends up null and the entry's former review goes.
  const stars = isValidElement(posted.order_review) ? String(posted.order_review) : null;
  const review = stars && {
    ...entry.review,
    value: stars,
    delivery: stars,
    food: stars,
    // Whoever had declined has rated it now.
    is_ignored: 'NO',
    ...(isValidNotEmptyString(posted.message) ? { message: posted.message } : undefined),
  };
  return { ...orders, [id]: { ...entry, review: review || null } };
}

/**
 * Only the matching request is replaced; the others keep their identity in the new array.
 */
export const updatedDeliveryTime = (
  requests: readonly DeliveryTimeRequest[],
  { orderId, updated_delivery_time }: DeliveryTimeRequest,
): readonly DeliveryTimeRequest[] =>
  requests.map((request) =>
    isSameId(request.orderId, orderId)
      ? { ...request, isDeliveryTimeUpdated: true, updated_delivery_time }
      : request,
  );
