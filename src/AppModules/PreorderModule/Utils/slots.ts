/*
 * Works out the times at which a takeaway can be ordered from on a given day. A day must first
 * pass `takesPreorders`; then a grid is laid over its opening hours and thinned by how long an
 * order takes. Today's grid is also cut off at the moment an order placed now could be ready.
 * Dates and times are compared as text, which works only while they are zero-padded and run from
 * year to minute.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  getMaxReadyTime,
  type OrderWaitingTime,
} from '#/AppModules/QuickCheckoutModule/Utils/readyTime';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isArrayNonEmpty, isValidString, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { momentOf, offsetAt } from '#/K3VBaseModule/Utils/TimeZones';
import type { PreorderData } from '../PreorderModels';
import { getScheduledWaitingTime } from './leadTime';
import {
  formatDateToHHMM,
  getCurrentDateInTimeZone,
  getOpenHoursForADate,
  weekdayKeyOf,
} from './openHours';
import { minutesToTime, timeToMinutes } from './timeOfDay';

const { COLLECTION, DELIVERY } = ORDER_TYPE;
const DATE = DATE_FORMAT.YYYY_MM_DD;

/** What the slots of a takeaway depend on, besides the clock. */
export interface SlotQuestion {
  readonly preorderData?: PreorderData | Missing;
  readonly orderType: Text;
  readonly timeZone?: Text;
  /** What the service expects for the basket. */
  readonly orderWaitingTime?: OrderWaitingTime | Missing;
  readonly storeConfig: StoreConfiguration | Missing;
}

export interface DayQuestion extends SlotQuestion {
  /** "YYYY-MM-DD" */
  readonly date?: Text;
}

/** Minutes from now until an order can be ready. */
export function getWaitingTime({ date, orderWaitingTime, ...question }: DayQuestion): number {
  const orderType = question.orderType === DELIVERY ? DELIVERY : COLLECTION;
  const usual = getScheduledWaitingTime({ ...question, orderType, customDate: date });
  // The usual time stands in for both, as the order type is already settled.
  const times = { deliveryTime: usual, collectionTime: usual };
  return safeFloatValue(getMaxReadyTime({ orderType, orderWaitingTime, ...times }));
}

/** The night on which summer time begins skips an hour. */
function isOnClock(date: string, time: string, timeZone: Text): boolean {
  // Reads the wall time as if it were UTC, finds its moment in the zone and converts back. In
  // London on 2027-03-28 no moment reads 01:30, so the way back ends elsewhere and the time is
  // refused.
  const wall = Date.parse(`${date}T${time}Z`);
  const zone = timeZone ?? undefined;
  const moment = momentOf(wall, zone);
  return moment + offsetAt(moment, zone) === wall;
}

/**
 * A day's times, "HH:mm". Each opening's grid begins the lead time after it opens; what the order
 * can't make any more falls out of the grid.
 */
export function generateSlotForADate(question: DayQuestion): readonly string[] {
  const { date, preorderData, orderType, timeZone, storeConfig } = question;
  const step = safeFloatValue(preorderData?.timeInterval);
  const ranges = getOpenHoursForADate({ date, preorderData, orderType });
  // A step of 0 or less would keep the loop below running forever.
  if (!isValidString(date) || step <= 0 || ranges.length === 0) return [];

  const leadTime = getScheduledWaitingTime({
    orderType: orderType === COLLECTION ? COLLECTION : DELIVERY,
    customDate: date,
    preorderData,
    timeZone,
    storeConfig,
  });
  // `leadTime` decides where the grid begins, this wait which of its times can still be made. It
  // leaves the preorder data out and takes the basket's estimate in.
  const waiting = getWaitingTime({ ...question, preorderData: undefined });
  const current = getCurrentDateInTimeZone(timeZone);
  // On any other day the clock doesn't matter, so the opening alone counts.
  const minuteNow = date === current.format(DATE) ? timeToMinutes(formatDateToHHMM(current)) : 0;
  // With an opening at 17:00 and a wait of 40 minutes this gives 17:40. At 20:00 the first order
  // would long be ready, so it counts from now: 20:40.
  const earliestAfter = (opening: number) =>
    (opening + waiting < minuteNow ? minuteNow : opening) + waiting;

  // Openings may overlap; the set keeps each time once, in the order in which it was added.
  const slots = new Set<string>();
  for (const { open_at, close_at } of ranges) {
    if (!open_at || !close_at) continue;
    const [opening, closing] = [timeToMinutes(open_at), timeToMinutes(close_at)];
    for (let time = opening + safeFloatValue(leadTime); time <= closing; time += step)
      if (time >= earliestAfter(opening)) slots.add(minutesToTime(time));
  }
  const last = ranges.at(-1);
  // For 17:00-17:30 and a lead time of 45 minutes the grid would begin at 17:45, so the closing
  // time is offered instead. On a past opening of today, `getTodaySlots` removes it.
  if (slots.size === 0 && last?.open_at && last.close_at) slots.add(last.close_at);
  return [...slots].filter((slot) => isOnClock(date, slot, timeZone));
}

/** The engine doesn't know every zone; a page without slots is better than none. */
function orElse<Answer>(fallback: Answer, name: string, work: () => Answer): Answer {
  try {
    return work();
  } catch (failure) {
    console.error(name, failure);
    return fallback;
  }
}

/**
 * Doesn't check whether the day takes orders at all; `checkAvailabilityAndGenerateSlots` does so
 * first.
 */
export const getTodaySlots = (question: SlotQuestion): readonly string[] =>
  orElse([], 'getTodaySlots_failed', () => {
    const current = getCurrentDateInTimeZone(question.timeZone);
    const date = current.format(DATE);
    // By what an order takes now: with a date it would be what one takes at the day's opening.
    const waiting = getWaitingTime({ ...question, date: undefined });
    const earliest = current.add(waiting, 'minutes');
    // Holds the date too: at 23:20 with 45 minutes it is 00:05 of the next day, later than every
    // slot of today.
    const cutOff = earliest.format(DATE_FORMAT.YYYY_MM_DD_HH_mm);
    return generateSlotForADate({ ...question, date }).filter((slot) => `${date} ${slot}` > cutOff);
  });

function takesPreorders(question: DayQuestion): boolean {
  const { date, preorderData, orderType, timeZone } = question;
  if (!orderType || !date || !preorderData) return false;
  const current = getCurrentDateInTimeZone(timeZone);
  const earliest = current.add(getWaitingTime(question), 'minutes').format(DATE);
  // Without an end date no day passes, since any date sorts after the empty text.
  if (earliest > date || date > (preorderData.endDate ?? '')) return false;
  if (preorderData.excludedDates?.includes(date)) return false;

  // A holiday's own entry overrules the closed weekday, but not an excluded date, which has been
  // refused above.
  const isHoliday = Boolean(preorderData.holidayOpenHourDetails?.[date]);
  const closedDays =
    orderType === DELIVERY
      ? preorderData.excludedDeliveryDays
      : preorderData.excludedCollectionDays;
  if (!isHoliday && closedDays?.includes(weekdayKeyOf(date))) return false;
  return isArrayNonEmpty(getOpenHoursForADate({ date, preorderData, orderType }));
}

export const isPreorderAvailableForADate = (question: DayQuestion): boolean =>
  orElse(false, 'isPreorderAvailableForADate_failure', () => takesPreorders(question));

/** The times that can be chosen on a day. */
export function checkAvailabilityAndGenerateSlots(question: DayQuestion): readonly string[] {
  // A zone that can't be read gives false here, so the calls below, which have no fallback of
  // their own, aren't reached.
  if (!isPreorderAvailableForADate(question)) return [];
  const today = getCurrentDateInTimeZone(question.timeZone).format(DATE);
  return question.date === today ? getTodaySlots(question) : generateSlotForADate(question);
}
