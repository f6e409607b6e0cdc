import { timeToMinutes } from '#/AppModules/PreorderModule/Utils/timeOfDay';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { now, readTime, rewriteTime, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import { getRecentOrderedDate } from './getRecentOrderedDate';

const { YYYY_MM_DD: DATE, YYYY_MM_DD_HH_mm: SLOT, YYYY_MM_DD_HH_MM_SS: MOMENT } = DATE_FORMAT;

/** Whether the slot, `minutes` earlier, has come; both are "YYYY-MM-DD HH:mm". */
export function checkSelectedPreOrderDateLessThanCurrentTime(
  slot: Text,
  currentTime: Text,
  minutes = 0,
): boolean {
  if (!isValidString(slot) || !isValidString(currentTime)) return false;
  const due = readTime(slot, SLOT, 'UTC').subtract(minutes, 'minutes');
  return due.isSameOrBefore(readTime(currentTime, SLOT, 'UTC'));
}

/** Whether "YYYY-MM-DD HH:mm:ss" comes sooner than the order can be ready. */
export const isPreOrderTimeExpired = (
  slot: Text,
  timeZone: Text,
  minutes: number | Missing,
): boolean =>
  isValidString(slot) &&
  isValidString(timeZone) &&
  typeof minutes === 'number' &&
  readTime(slot, MOMENT, timeZone).isSameOrBefore(now(timeZone).add(minutes, 'minutes'));

export const getIsAfterTomorrow = (slot: Text, timeZone: Text): boolean =>
  isValidString(slot) && slot.slice(0, 10) > now(timeZone).add(1, 'day').format(DATE);

interface SlotLabel {
  readonly slot: Text;
  readonly timeZone: Text;
  readonly countryId: LooseNumber | Missing;
  /** Of an event's slot, in place of its time. */
  readonly description?: Text;
  readonly isDateOnly?: boolean;
  /** The moment that decides which day is today, unless it is this one. */
  readonly current?: TimeValue;
}

/** A chosen slot in words: "Today, 06:30 PM". */
export function formatPreOrderTime(
  { slot, timeZone, countryId, description, isDateOnly = false, current }: SlotLabel,
  texts: Texts,
): string {
  const day = getRecentOrderedDate(slot, timeZone, countryId, texts, current);
  if (!description && day.toLowerCase() === 'invalid date') return '';
  if (isDateOnly) return day;
  if (description) return `${day}, ${description}`;
  return isValidString(slot) ? `${day}, ${rewriteTime(slot, SLOT, 'hh:mm A')}` : '';
}

export const getDayFromDate = (date: string): string =>
  readTime(date, DATE, 'UTC').format('dddd').toLowerCase();

export const getNextDate = (date: string): string =>
  readTime(date, DATE, 'UTC').add(1, 'day').format(DATE);

/** Of "6:30 PM"; without a half of the day it is before noon. */
function minutesOf(time: string): number {
  const [clock = '', half] = time.split(' ');
  const minutes = timeToMinutes(clock);
  return (minutes % (12 * 60)) + (half === 'PM' ? 12 * 60 : 0);
}

/** The slots of a day that are still to come. */
export function getFutureTimes(slots: readonly { readonly time: string }[] = [], current = '') {
  const later = current ? slots.filter(({ time }) => minutesOf(time) > minutesOf(current)) : [];
  return later.map(({ time }) => ({ time }));
}
