import { callLate } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import type { callEventConfirmationAction } from '../EventOrderActions';

/** Reads slot and table at once: the action that clears them follows on this one's heels. */
export function* eventOrderConfim({ cartID }: ReturnType<typeof callEventConfirmationAction>) {
  const { selectedEventId, selectedEventDate, selectedSlotTime, isASAPSlot } = yield* select(
    (state) => state.eventOrderState,
  );
  const asapOrderTime = `${selectedEventDate} ${selectedSlotTime?.slot}`;
  yield* callLate(() => import('./confirmEventOrder'), 'confirmEventOrder', {
    orderId: String(cartID ?? ''),
    eventStoreId: selectedEventId,
    ...(isASAPSlot && { asapOrderTime }),
  });
}
