import type { RootState } from '#/App/rootReducer';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectGuestOrderUnderWay } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isSameId, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderRecord, OrdersById } from '../OrderManagementModels';
import { getOrder } from './orderGetters';
import { underWayUntil } from './underWayUntil';

/** Whether the customer still waits for the order. One that nobody closes is over by itself. */
const isAwaited = (order: OrderRecord | Missing): order is OrderRecord =>
  !!order && String(order.status) < ORDER_STATUS.DELIVERED && underWayUntil(order) > Date.now();

/** The order that the signed-in customer waits for; of several the newest. */
export function selectAwaitedOrder({ orderManagementState }: RootState): OrderRecord | undefined {
  const { pendingOrderArrayID: ids, orderListObject: orders } = orderManagementState;
  return ids?.map((id) => getOrder(orders, id)).find(isAwaited);
}

/** The order that a guest waits for, as he was last told of it. */
export function selectGuestsAwaitedOrder(state: RootState): OrderRecord | undefined {
  const { guestOrder } = state.orderManagementState;
  const isOwn = isSameId(selectGuestOrderUnderWay(state)?.orderId, guestOrder?.id);
  return isOwn && isAwaited(guestOrder) ? guestOrder : undefined;
}

/** Of the customer's latest orders those that he has had, as the list tells it by now. */
export const withoutAwaited = (
  orders: readonly OrderRecord[] | Missing,
  listed: OrdersById | Missing,
): readonly OrderRecord[] =>
  safeArray(orders).filter((order) => !isAwaited(getOrder(listed, order.id) ?? order));

/** The orders under way, by their ids, and then those of the latest that can be ordered again. */
export function selectShownOrders(
  { orderManagementState: { orderListObject: listed } }: RootState,
  underWay: readonly string[] | Missing,
  latest: readonly OrderRecord[] | Missing,
): readonly (string | OrderRecord)[] {
  const ids = safeArray(underWay).filter((id) => {
    const order = getOrder(listed, id);
    return !order || underWayUntil(order) > Date.now();
  });
  return [...ids, ...withoutAwaited(latest, listed).filter(({ id }) => !ids.includes(String(id)))];
}
