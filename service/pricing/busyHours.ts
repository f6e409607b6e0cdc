/*
 * Gives a copy of a takeaway whose delivery and collection minutes fit the current moment in its
 * own time zone, and leaves the given record unchanged.
 */
import { WEEKDAYS } from '../data/menus/menuSeeds.ts';
import type { StoreRecord } from '../data/stores.ts';
import { clock, isoWeekday, localTime } from '../hours.ts';

/** A takeaway with the minutes that its orders take now: its busy hours have their own. */
export function atThisHour(takeaway: StoreRecord, now: number): StoreRecord {
  const { date, minutes } = localTime(now, takeaway.time_zone);
  const weekday = WEEKDAYS[isoWeekday(date) - 1] ?? 'monday';
  const time = `${clock(minutes)}:00`;
  const minutesFor = (service: 'delivery' | 'collection') => {
    const windows = takeaway.order_time?.[service][weekday];
    // Times are compared as text, which needs equal, zero-padded forms. Both ends count, and the
    // first window that fits wins.
    const busy = windows?.find(({ start_at, end_at }) => start_at <= time && time <= end_at);
    return busy ? String(busy.fulfillment_time) : takeaway[`${service}_time`];
  };
  return {
    ...takeaway,
    delivery_time: minutesFor('delivery'),
    collection_time: minutesFor('collection'),
  };
}
