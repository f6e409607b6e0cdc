import { guarded } from '#/K3VBaseModule/Store/beside';
import type { trackOrderPlacedEvent } from '../QuickCheckoutActions';
import { confirmEvent, eventOfOrder } from './afterOrder';
import { logConfirmOrder } from './placedOrderLogs';

/** The basket was paid, or with a message refused, on a page of the bank's. */
export function* endPagePayment({ message, order }: ReturnType<typeof trackOrderPlacedEvent>) {
  yield* guarded(logConfirmOrder, order, { message });
  const eventId = yield* eventOfOrder();
  if (!message && eventId !== null) yield* confirmEvent(order.id, eventId);
}
