import type { EventRecord } from '#/AppModules/EventOrderModule/EventOrderModels';
import { eventsAround } from '../data/events.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { TOWNS } from '../data/towns.ts';
import { addDays, clock, localTime, MINUTES_A_DAY } from '../hours.ts';

/** What an app tells of a paid order: which event it is for, and the time of one for now. */
export interface EventConfirmation {
  readonly orderId: number;
  readonly event: string;
  readonly asapTime?: string;
}

const MIDNIGHT = '24:00';

const isInWindow = (
  { preorder_start_date = '', preorder_end_date = '' }: EventRecord,
  day: string,
) => preorder_start_date <= day && day <= preorder_end_date;

/** Whether orders are taken at this time of the takeaway's clock: for now, or for one of the slots. */
function takesOrder(event: EventRecord, slot: string | null, today: string, minutes: number) {
  const { event_date, event_end_time } = event;
  const time = clock(minutes);
  const [first = MIDNIGHT] = event.slots.map((one) => one.slot);
  const end = event_end_time < first ? MIDNIGHT : event_end_time;
  const soon = clock(Math.min(minutes + event.time_slot_interval, MINUTES_A_DAY - 1));
  const isOn = event_date === today && first <= soon && time < end;
  if (slot === null) return isOn;

  const isOffered = event.slots.some((one) => `${event_date} ${one.slot}:00` === slot);
  const isAhead = slot > `${today} ${time}:00`;
  return isOffered && isAhead && (event_date === today || isInWindow(event, today));
}

/** The events of the restaurants, and what was ordered for them. */
export function createEvents(now: () => number) {
  /** Those that take no more pre-orders, by their `event_store_id`. */
  const closed = new Set<number>();
  const confirmations: (EventConfirmation & { readonly at: number })[] = [];

  const timeAt = ({ town }: StoreSeed) => localTime(now(), TOWNS[town].timeZone);

  function of(store: StoreSeed): readonly EventRecord[] {
    if (!store.hasTables) return [];
    const { date } = timeAt(store);
    return eventsAround(date).map((event) =>
      closed.has(event.event_store_id) ? { ...event, preorder_end_date: addDays(date, -1) } : event,
    );
  }

  return {
    of,
    /** For a slot as a cart has it; null for as soon as possible. */
    takes(store: StoreSeed, slot: string | null) {
      const { date, minutes } = timeAt(store);
      return of(store).some((event) => takesOrder(event, slot, date, minutes));
    },
    closePreorders: (id: number, isClosed: boolean) =>
      void (isClosed ? closed.add(id) : closed.delete(id)),
    /** Those that take pre-orders now, or would. */
    preorders: (store: StoreSeed) => {
      const { date } = timeAt(store);
      return eventsAround(date)
        .filter((event) => isInWindow(event, date))
        .map((event) => ({ ...event, isClosed: closed.has(event.event_store_id) }));
    },

    confirm: (confirmation: EventConfirmation) =>
      void confirmations.push({ ...confirmation, at: now() }),
    confirmations: () => [...confirmations],
  };
}
