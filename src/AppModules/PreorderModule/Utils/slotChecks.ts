import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isOff, isValidString, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { readTime, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import type { DisabledInterval, NextSlots, OpenHours } from '../PreorderModels';
import { checkIsASAPPossible } from './checkIsASAPPossible';
import { firstSlot } from './firstSlot';
import { IntervalLookup } from './IntervalLookup';
import { formatDateToHHMM, getCurrentDateInTimeZone, getOpenHoursForADate } from './openHours';
import {
  checkAvailabilityAndGenerateSlots,
  getWaitingTime,
  isPreorderAvailableForADate,
  type SlotQuestion,
} from './slots';
import { splitSlotAndDateFromSelectedSlot } from './slotText';
import { minutesToTime, timeToMinutes } from './timeOfDay';

const { COLLECTION, DELIVERY } = ORDER_TYPE;
const DATE = DATE_FORMAT.YYYY_MM_DD;
const LONG_WAIT = 180;
/** No calendar reaches further, and a broken end date must not hang the app. */
const MOST_DAYS = 366;

/** What is ordered long ahead is ready when the takeaway opens, and a day's start is no opening. */
const shouldAddWaitingTimeToSlotTime = (open_at: string, waiting: number) =>
  waiting <= LONG_WAIT && open_at !== '00:00';

export const checkIfSlotIsValidBetweenOpenHours = (
  ranges: readonly OpenHours[],
  time: Text,
  waiting = 0,
): boolean =>
  isValidString(time) &&
  ranges.some(({ open_at = '', close_at = '' }) => {
    const earliest = shouldAddWaitingTimeToSlotTime(open_at, waiting)
      ? minutesToTime(timeToMinutes(open_at) + waiting)
      : open_at;
    return earliest <= time && time <= close_at;
  });

/** Whether the slot can still be booked. What the pages offer always can. */
export function isSelectedSlotValid({
  selectedSlot,
  preOrderDateOnly = false,
  ...question
}: SlotQuestion & { readonly selectedSlot: Text; readonly preOrderDateOnly?: boolean }): boolean {
  const chosen = isValidString(selectedSlot) && splitSlotAndDateFromSelectedSlot(selectedSlot);
  // A takeaway may stop taking orders for later while somebody holds a time.
  if (!chosen || isOff(question.preorderData?.preorder)) return false;
  const { date, slot } = chosen;
  const day = { ...question, date };
  if (!isPreorderAvailableForADate(day)) return false;
  if (preOrderDateOnly || checkAvailabilityAndGenerateSlots(day).includes(slot)) return true;

  const waiting = getWaitingTime(day);
  const earliest = getCurrentDateInTimeZone(question.timeZone).add(waiting, 'minutes');
  const isInTime = earliest.format(DATE) !== date || slot > formatDateToHHMM(earliest);
  return isInTime && checkIfSlotIsValidBetweenOpenHours(getOpenHoursForADate(day), slot, waiting);
}

/** The days from one to another, both included. */
function* daysBetween(first: string, last: Text) {
  const start = readTime(first, DATE, 'UTC');
  for (let day = 0; day <= MOST_DAYS; day++) {
    const date = start.add(day, 'days').format(DATE);
    if (!last || !(date <= last)) return;
    yield date;
  }
}

/** The first day with times, from one on. */
export function firstBookableDay(question: SlotQuestion, from: string) {
  if (isOff(question.preorderData?.preorder)) return null;
  for (const date of daysBetween(from, question.preorderData?.endDate)) {
    const slots = checkAvailabilityAndGenerateSlots({ ...question, date });
    if (slots.length > 0) return { date, slots };
  }
  return null;
}

/** For each order type the first day that has times; null when there is none at all. */
export function getNextAvailableSlot(question: Omit<SlotQuestion, 'orderType'>): NextSlots | null {
  const today = getCurrentDateInTimeZone(question.timeZone).format(DATE);
  const firstDay = (orderType: string) => firstBookableDay({ ...question, orderType }, today);
  const next = { [COLLECTION]: firstDay(COLLECTION), [DELIVERY]: firstDay(DELIVERY) };
  return next[COLLECTION] || next[DELIVERY] ? next : null;
}

export function checkIsPreorderAvailableforCustomDateRange({
  customStartDate,
  ...question
}: SlotQuestion & { readonly customStartDate: string }): boolean {
  for (const date of daysBetween(customStartDate, question.preorderData?.endDate))
    if (isPreorderAvailableForADate({ ...question, date })) return true;
  return false;
}

interface ResetQuestion {
  readonly nextAvailableDaysSlots: NextSlots | Missing;
  readonly orderType: Text;
  readonly storeConfig: StoreConfiguration | Missing;
}

/** What takes the place of a slot that has become invalid; null is as soon as possible. */
export function handleSlotReset(question: ResetQuestion): string | null {
  if (checkIsASAPPossible(question)) return null;
  return firstSlot(question.nextAvailableDaysSlots, question.orderType);
}

/** Whether a time such as "6:30 PM" lies outside the busy windows. */
export const isPreOrderTimeInSlotsAvailable = (
  time: Text,
  busy: readonly DisabledInterval[] | Missing,
): boolean =>
  !time ||
  !busy?.some(({ startTime, endTime }) =>
    IntervalLookup.timeMeet(startTime, endTime, time, 'hh:mm A'),
  );

const MOST_STEPS = 100;

/** The slot itself when its time isn't busy, else the next free one; null is as soon as possible. */
export function freeSlotFrom(
  selected: string,
  busy: readonly DisabledInterval[] | Missing,
  question: SlotQuestion,
): string | null {
  const { YYYY_MM_DD_HH_mm } = DATE_FORMAT;
  const start = readTime(selected, YYYY_MM_DD_HH_mm, 'UTC');
  const isFree = (time: TimeValue) => isPreOrderTimeInSlotsAvailable(time.format('hh:mm A'), busy);
  if (isFree(start)) return selected;

  const step = safeFloatValue(question.preorderData?.timeInterval);
  const date = start.format(DATE);
  for (let steps = 1; steps <= MOST_STEPS; steps++) {
    const time = start.add(steps * step, 'minutes');
    if (time.format(DATE) !== date) break;
    const slot = time.format(YYYY_MM_DD_HH_mm);
    if (isFree(time) && isSelectedSlotValid({ ...question, selectedSlot: slot })) return slot;
  }
  if (checkIsASAPPossible(question)) return null;
  const next = firstBookableDay(question, start.add(1, 'day').format(DATE));
  return next && `${next.date} ${next.slots[0]}`;
}
