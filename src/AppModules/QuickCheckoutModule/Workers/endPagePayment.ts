import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import type { trackOrderPlacedEvent } from '../QuickCheckoutActions';
import { confirmEvent, eventOfOrder } from './afterOrder';
import { logConfirmOrder } from './placedOrderLogs';

/** The basket was paid, or with a message refused, on a page of the bank's. */
export function* endPagePayment({ message }: ReturnType<typeof trackOrderPlacedEvent>) {
  const orderId = yield* select(selectBasketID);
  yield* guarded(logConfirmOrder, { message });
  const eventId = yield* eventOfOrder();
  if (!message && orderId && eventId !== null) yield* confirmEvent(orderId, eventId);
}
