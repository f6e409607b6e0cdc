/*
 * Makes lists of slots to choose from, either by sorting ready-made slots under their dates or by
 * stepping through a span of time. Opening hours and a single day's span share timesBetween, which
 * does the stepping. Where a list depends on the order type, collection and delivery have separate
 * sources, and delivery is the one taken for any other type.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { DayHours, OpenHours } from '#/AppModules/PreorderModule/PreorderModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { readTime, rewriteTime, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';

const SLOT = DATE_FORMAT.YYYY_MM_DD_HH_mm;
/**
 * getFutureTimes splits times of this form at the space and looks for "PM", so the two must change
 * together.
 */
const LABEL = 'h:mm A';

type SlotRecord = Readonly<Record<string, readonly string[] | undefined>>;

interface SlotEntry {
  readonly time: string;
  readonly value: string;
}

/** The slots of all lists, by their date. */
export function getPreOrderSlots(record: SlotRecord | Missing) {
  const byDate: Record<string, readonly SlotEntry[]> = {};
  // The record's own keys are ignored, since the date is read from each slot. Slots keep the order
  // of their lists, and duplicates stay.
  for (const value of Object.values(record ?? {}).flatMap((slots) => slots ?? [])) {
    const [date] = value.split(' ');
    const entry = { time: rewriteTime(value, SLOT, LABEL), value };
    if (date) byDate[date] = [...(byDate[date] ?? []), entry];
  }
  return byDate;
}

export const getDaysIndex = <Value>(collection: Value, delivery: Value, orderType: Text): Value =>
  orderType === ORDER_TYPE.COLLECTION ? collection : delivery;

export const constructPreOrderDate = (
  collection: SlotRecord | Missing,
  delivery: SlotRecord | Missing,
  orderType: Text,
) => getPreOrderSlots(getDaysIndex(collection, delivery, orderType));

/** From the start in steps, and the end itself. */
function timesBetween(start: TimeValue, end: TimeValue, step: number): TimeValue[] {
  const times: TimeValue[] = [];
  // From 18:00 to 19:10 by 30 this gives 18:00, 18:30 and 19:00, then the end. A step of 0 would
  // never finish, so it yields the end alone, as does a start that isn't before the end. `add`
  // must return a new value, because the earlier ones are kept.
  for (let time = start; step > 0 && time.isBefore(end); time = time.add(step, 'minutes'))
    times.push(time);
  return [...times, end];
}

/** The times of some openings, each from the lead time after it opens to its end. */
export const genrateSlots = (
  openings: readonly OpenHours[] | Missing,
  step: number,
  leadTime: number,
): readonly { readonly time: string }[] =>
  (openings ?? []).flatMap(({ open_at, close_at }) => {
    // Open from 17:00 to 18:00 with a lead of 30 and a step of 15, the times are 17:30, 17:45 and
    // 18:00.
    const start = readTime(open_at, 'HH:mm').add(leadTime, 'minutes');
    const times = timesBetween(start, readTime(close_at, 'HH:mm'), step);
    return times.map((time) => ({ time: time.format(LABEL) }));
  });

export const getDaySlots = (
  day: DayHours | Missing,
  step: number,
  leadTime: number,
  orderType: Text,
) =>
  genrateSlots(
    isSameString(orderType, ORDER_TYPE.COLLECTION)
      ? day?.openhoursCollection
      : day?.openhoursDelivery,
    step,
    leadTime,
  );

/** A day's slots between two times, both "HH:mm". */
export function getSlotbyDate(
  date: string,
  start: string,
  end: string,
  step: number,
): readonly SlotEntry[] {
  // UTC has no clock changes, so each step moves the time by exactly its minutes.
  const at = (time: string) => readTime(`${date} ${time}`, SLOT, 'UTC');
  return timesBetween(at(start), at(end), step).map((time) => ({
    time: time.format(LABEL),
    value: time.format(SLOT),
  }));
}
