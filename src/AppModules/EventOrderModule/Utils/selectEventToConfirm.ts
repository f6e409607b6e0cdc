import type { RootState } from '#/App/rootReducer';
import type { EventConfirmation } from '../EventOrderModels';

/** What the service has to hear of the event for which the basket is. */
export function selectEventToConfirm({
  eventOrderState,
}: RootState): Omit<EventConfirmation, 'orderId'> {
  const { selectedEventId, selectedEventDate, selectedSlotTime, isASAPSlot } = eventOrderState;
  const asapOrderTime = `${selectedEventDate} ${selectedSlotTime?.slot}`;
  return { eventStoreId: selectedEventId, ...(isASAPSlot && { asapOrderTime }) };
}
