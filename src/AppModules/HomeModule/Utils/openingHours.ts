/*
 * Works out from a week's written windows whether a takeaway is open at a given minute. A window's
 * text becomes two minute counts, which are compared with the time, and
 * checkIfStoreOpenForOrderType looks through today's windows and then, early in the day,
 * yesterday's. checkIsStoreClosed supplies the weekday and minute from the takeaway's own clock.
 */
import { TIME_SLOT } from '#/AppModules/BasketModule/BasketConstants';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration, WeekHours } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { isValidElement, safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { WEEKDAYS_NAME_SHORT_ARRAY } from '../HomeConstants';

/** Minutes after midnight; "24:00" is the day's end. */
export function convertSlotToInt(time: Text): number {
  const [hours, minutes] = time?.split(':') ?? [];
  // Text without a colon, or no text, counts as midnight.
  if (minutes === undefined) return 0;
  const hour = safeIntValue(hours);
  const minute = safeIntValue(minutes);
  if (hour === 24 && minute === 0) return TIME_SLOT.HR_24;
  // Values out of range are cut to the last valid ones: "25:75" gives 23 * 60 + 59 = 1439.
  return Math.min(hour, 23) * 60 + Math.min(minute, 59);
}

/** Of "11:00 - 14:30". */
export function getTimeSlot(window: Text): readonly [start: number, end: number] | null {
  // Everything but digits and a few separators is dropped, so "11:00 - 14:30" becomes [660, 870],
  // and "by arrangement" leaves no second part and gives null.
  const [start, end] = window?.replace(/[^\d./:-]/g, '').split('-') ?? [];
  return end === undefined ? null : [convertSlotToInt(start), convertSlotToInt(end)];
}

/** The window that is open; a few minutes on either side count too. */
export function getAvailableOpeningSlot(
  windows: readonly string[] | Missing,
  minutes: number | Missing,
  isPreviousDay = false,
  tolerance = 2,
): string | null | undefined {
  // Null means that there was nothing to judge by, undefined that no window fits; the caller below
  // treats both as not open.
  if (!windows || !isValidElement(minutes)) return null;
  return windows.find((window) => {
    const slot = getTimeSlot(window);
    if (!slot) return false;
    let [start, end] = slot;
    // The hours after midnight belong to the day before.
    const runsPastMidnight = end < TIME_SLOT.CUT_OFF_5 && start >= end;
    // 18:00 - 02:00 is read as 1080 and 120. Seen from the day after it covers 0 to 120, and on
    // its own day it lasts until midnight. 00:00 - 00:00 also counts as running past midnight and
    // so covers the whole day.
    if (runsPastMidnight && isPreviousDay) start = 0;
    else if (runsPastMidnight) end = TIME_SLOT.HR_24;
    // The end is exclusive: with a tolerance of 2, 11:00 - 14:00 is open from minute 658 to 841.
    return start - tolerance <= minutes && minutes < end + tolerance;
  });
}

/** The weekday counts from Monday, which is 1; Sunday is 0 or 7. */
export function checkIfStoreOpenForOrderType(
  hours: WeekHours,
  weekday: number,
  minutes: number,
  tolerance?: number,
): boolean {
  // The list of names starts with Monday, so weekday + 6 finds the day itself and weekday + 5 the
  // day before. Monday gives 7 % 7 = 0 and then 6, which is Sunday; Sunday gives index 6 whether
  // it comes as 0 or 7.
  const slotOf = (day: number, isPreviousDay: boolean) => {
    const windows = safeArray(hours[WEEKDAYS_NAME_SHORT_ARRAY[day % 7] ?? '']);
    return getAvailableOpeningSlot(windows, minutes, isPreviousDay, tolerance);
  };
  if (slotOf(weekday + 6, false)) return true;
  // Yesterday's windows matter only in the early hours. Without this limit Monday's 11:00 - 14:00
  // would also count as open at noon on Tuesday.
  return minutes < TIME_SLOT.CUT_OFF_5 && Boolean(slotOf(weekday + 5, true));
}

type OpeningHours = NonNullable<StoreConfiguration['opening_hours']>['advanced'];

/** Whether the weekly hours say that it is closed now; without hours or a zone nothing is known. */
export function checkIsStoreClosed(
  { Collection, Delivery }: NonNullable<OpeningHours>,
  timeZone: Text,
  orderType?: Text,
  tolerance = 5,
): boolean {
  // An empty object passes this check as known hours without a window, and so counts as closed.
  if (!Collection || !Delivery || !timeZone) return false;
  const now = getCurrentMoment(timeZone);
  const isClosed = (hours: WeekHours) =>
    !checkIfStoreOpenForOrderType(hours, now.day(), now.hour() * 60 + now.minute(), tolerance);
  if (orderType === ORDER_TYPE.COLLECTION) return isClosed(Collection);
  if (orderType === ORDER_TYPE.DELIVERY) return isClosed(Delivery);
  return isClosed(Collection) || isClosed(Delivery);
}
