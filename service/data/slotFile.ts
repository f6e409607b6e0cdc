/*
 * Turns a takeaway's weekly hours into the data for orders placed ahead: slot length, last day,
 * hours by weekday and the days left out. `slotFile` takes the switches and time zone from the
 * finished record and the rest from the seed, and has `rangesOn` work out each day. Dates count
 * from today in the takeaway's own time zone.
 */
import type { DayHours, OpenHours, PreorderData } from '#/AppModules/PreorderModule/PreorderModels';
import { addDays, clock, localTime, MINUTES_A_DAY, type Week } from '../hours.ts';
import { WEEKDAYS } from './menus/menuSeeds.ts';
import type { StoreSeed } from './storeSeeds.ts';
import type { StoreRecord } from './stores.ts';
import { WEEKS } from './weeks.ts';

/**
 * Caps a range that runs past midnight at minute 1439 of its first day.
 */
const LAST_MINUTE = MINUTES_A_DAY - 1;

/** A day's ranges. None crosses midnight: the rest of a night stands on the next day. */
function rangesOn(week: Week, day: number): readonly OpenHours[] {
  // The day before, with Sunday and Monday wrapping round through the modulo. A range of 1020 to
  // 1560 leaves 0 to 120 here; one that ends exactly at 1440 leaves nothing.
  const nights = (week[(day + 6) % 7] ?? []).filter(([, until]) => until > MINUTES_A_DAY);
  const ranges = [
    ...nights.map(([, until]) => [0, until - MINUTES_A_DAY] as const),
    ...(week[day] ?? []),
  ];
  return ranges.map(([from, until]) => ({
    open_at: clock(from),
    close_at: clock(Math.min(until, LAST_MINUTE)),
  }));
}

/** When a takeaway takes orders for later, as its opening hours have it. */
export function slotFile(store: StoreSeed, record: StoreRecord, now: number): PreorderData {
  const { date } = localTime(now, record.time_zone);
  // `rush` isn't read here: it goes into the record as `order_time`.
  const { minutesASlot = 15, daysAhead = 14, holiday, dayOff, noDeliveriesOn } = store.later ?? {};
  const hoursOn = (week: Week, day: number): DayHours => {
    // A service that isn't offered keeps its key, with an empty list.
    const ranges = rangesOn(week, day);
    return {
      openhoursDelivery: record.show_delivery ? ranges : [],
      openhoursCollection: record.show_collection ? ranges : [],
    };
  };
  const days = WEEKDAYS.map((weekday, day) => [weekday, hoursOn(WEEKS[store.week], day)] as const);
  return {
    preorder: record.preorder === 'ENABLED',
    timeInterval: minutesASlot,
    endDate: addDays(date, daysAhead),
    storeOpenHourDetails: Object.fromEntries(days),
    // Here its weekday doesn't matter.
    holidayOpenHourDetails: holiday
      ? { [addDays(date, holiday[0])]: hoursOn(WEEKS[holiday[1]], 0) }
      : {},
    excludedDates: [
      ...(store.isShutToday ? [date] : []),
      ...(dayOff ? [addDays(date, dayOff)] : []),
      ...record.holiday_opening_hours.map((holiday) => holiday.date),
    ],
    excludedDeliveryDays: noDeliveriesOn ? [noDeliveriesOn] : [],
    excludedCollectionDays: [],
  };
}
