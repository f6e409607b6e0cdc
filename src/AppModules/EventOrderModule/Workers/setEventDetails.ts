import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  saveEventDetailsAction,
  type setEventDetails as setEventDetailsAction,
} from '../EventOrderActions';
import { selectEventOrderList } from '../EventOrderSelectors';
import { getFormattedSlots } from '../Utils/eventSlots';
import { endOfEvent } from '../Utils/getEventOrderType';
import { isOrderNowEvent } from '../Utils/isOrderNowEvent';

/** Chooses an event, with the slots that it has left. */
export function* setEventDetails({ id, eventType }: ReturnType<typeof setEventDetailsAction>) {
  const events = yield* select(selectEventOrderList);
  const event = events.filter(({ event_store_id }) => event_store_id === id).at(-1);
  const eventSlots = getFormattedSlots(event?.slots, eventType, event?.time_slot_interval);
  yield* put(
    saveEventDetailsAction({
      eventId: id,
      eventSlots,
      eventType,
      eventDate: event?.event_date ?? null,
      slotInterval: event?.time_slot_interval ?? null,
      endTime: event ? endOfEvent(event) : null,
      // The first one of an event that is on stands for "as soon as possible".
      basketPreOrderSlots: isOrderNowEvent(eventType) ? eventSlots.slice(1) : eventSlots,
    }),
  );
}
