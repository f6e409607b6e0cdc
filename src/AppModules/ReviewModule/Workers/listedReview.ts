import { orderListSuccessAction } from '#/AppModules/OrderManagementModule/OrderResultActions';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { ReviewRecord } from '../ReviewModels';

type Review = ReviewRecord | null | undefined;

function* selectOrders() {
  return yield* select((state) => state.orderManagementState.orderListObject);
}

/** The review that the order list shows for an order. */
export function* listedReviewOf(orderId: LooseNumber) {
  return (yield* selectOrders())?.[String(orderId)]?.review;
}

/** Shows a review in the order list, unless the list doesn't hold its order. */
export function* listReview(orderId: LooseNumber, review: Review) {
  const orders = yield* selectOrders();
  if (!orders) return;
  const id = String(orderId);
  const order = orders[id];
  const shown = order ? { ...orders, [id]: { ...order, review } } : orders;
  const newestFirst = Object.values(shown).sort((one, other) => Number(other.id) - Number(one.id));
  // Laid over the list, whose rows stay where the service has put them.
  yield* put(orderListSuccessAction(newestFirst, true));
}
