import type { DayHours, OpenHours, PreorderData } from '#/AppModules/PreorderModule/PreorderModels';
import { addDays, clock, localTime, MINUTES_A_DAY, type Week } from '../hours.ts';
import { WEEKDAYS } from './menus/menuSeeds.ts';
import type { StoreSeed } from './storeSeeds.ts';
import type { StoreRecord } from './stores.ts';
import { WEEKS } from './weeks.ts';

const DAYS_AHEAD = 14;
const MINUTES_A_SLOT = 15;
const LAST_MINUTE = MINUTES_A_DAY - 1;

/** A day's ranges. None crosses midnight: the rest of a night stands on the next day. */
function rangesOn(week: Week, day: number): readonly OpenHours[] {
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
  const days = WEEKDAYS.map((weekday, index) => {
    const ranges = rangesOn(WEEKS[store.week], index);
    const hours: DayHours = {
      openhoursDelivery: record.show_delivery ? ranges : [],
      openhoursCollection: record.show_collection ? ranges : [],
    };
    return [weekday, hours] as const;
  });
  return {
    preorder: record.preorder === 'ENABLED',
    timeInterval: MINUTES_A_SLOT,
    endDate: addDays(date, DAYS_AHEAD),
    storeOpenHourDetails: Object.fromEntries(days),
    holidayOpenHourDetails: {},
    excludedDates: store.isShutToday ? [date] : [],
    excludedDeliveryDays: [],
    excludedCollectionDays: [],
  };
}
