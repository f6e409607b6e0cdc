import { K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT, DATE_PICKER_CONSTANTS } from './DateFormats';
import { isValidNumber, isValidString } from './Guards';
import { now, readTime, rewriteTime, type TimeInput, type TimeValue, toTime } from './TimeValue';

export type { TimeInput, TimeValue } from './TimeValue';

type Zone = string | Missing;

/** A takeaway's day begins at 5 in the morning. */
const DAY_START_HOUR = 5;
const DATE_TIME = DATE_FORMAT.YYYY_MM_DD_HH_MM_SS;
const PLACEHOLDER_DATES = ['0001-11-30', '000-00-00'];

const toBusinessMoment = (time: TimeValue) =>
  time.hour() < DAY_START_HOUR ? time.subtract(1, 'day') : time;

/** Without a zone a text that belongs to a takeaway is read as UTC. */
const readInZone = (text: unknown, pattern: string, zone: Zone) =>
  readTime(text, pattern, zone || 'UTC');

const weekdayOf = (time: TimeValue) => time.format('dddd').toLowerCase();

// The current time and zones

export const getCurrentMoment = (zone?: Zone): TimeValue => now(zone);

export const getCurrentDateTime = (): string => now().format(DATE_TIME);

export const getCurrentDateWithTimeZone = (zone?: Zone): string => now(zone).format(DATE_TIME);

export const getDeviceTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const getUTCHours = (zone?: Zone): string => now(zone).format('Z');

/** Now in Unix seconds, plus the given ones, which may come as text. */
export const addTimeDeviceMoment = (seconds?: number | string | null): number =>
  now().unix() + (isValidNumber(seconds) ? Number(seconds) : 0);

export const getTodaysDay = (style: 'short' | 'long' = 'short'): string =>
  now().format(style === 'long' ? 'dddd' : 'ddd');

/** Whether it is that date in the zone; without a zone, in UTC. */
export const isToday = (date: string, zone?: Zone): boolean =>
  now(zone || 'UTC').format(DATE_FORMAT.YYYY_MM_DD) === date;

// The business day

export const isBefore5AM = (hour: number | string, minute: number | string): boolean =>
  Number(hour) < DAY_START_HOUR && Number(minute) <= 59;

export const isCurrentDayAfter5AM = (zone?: Zone): boolean => now(zone).hour() >= DAY_START_HOUR;

/** The moment, a day earlier before 5 o'clock; without a zone the device's time as it is. */
export const getCurrentBusinessMoment = (zone?: Zone, time?: TimeValue | null): TimeValue =>
  zone ? toBusinessMoment(time ?? now(zone)) : now();

export const getComparisonDateMoment = (zone?: Zone): TimeValue => toBusinessMoment(now(zone));

export const getBusinessMomentForDate = (
  date: string | Missing,
  zone: Zone,
  pattern: string = DATE_TIME,
): TimeValue | undefined => (zone ? toBusinessMoment(readInZone(date, pattern, zone)) : undefined);

/** The weekday's name in lower case. Pass a business moment to get the business day. */
export const getCurrentBusinessDay = (zone?: Zone, time?: TimeValue | null): string =>
  weekdayOf(zone ? (time ?? now(zone)) : now());

export const getBusinessDayForDate = (
  date: string | Missing,
  zone: Zone,
  pattern: string = DATE_TIME,
): string | undefined => {
  const time = getBusinessMomentForDate(date, zone, pattern);
  return time && weekdayOf(time);
};

export const addMinutesBussinessTime = (zone: Zone, minutes: number): TimeValue =>
  getCurrentBusinessMoment(zone).add(minutes, 'minutes');

// Windows and tests

/** By the clock alone, both ends included; a window that runs past midnight never holds. */
export const isBetweenTime = (
  start: string,
  end: string,
  time?: TimeInput | null,
  pattern: string = DATE_FORMAT.HH_mm_ss,
): boolean => {
  // In UTC no time of the day is skipped or comes twice.
  const clock = (text: string) => readTime(text, pattern, 'UTC');
  const current = clock((time ? toTime(time) : now()).format(pattern));
  return current.isSameOrAfter(clock(start)) && current.isSameOrBefore(clock(end));
};

export const isBetweenDays = (
  start: TimeInput,
  end: TimeInput,
  time?: TimeInput | null,
): boolean => {
  const current = time ? toTime(time) : now();
  return current.isAfter(toTime(start)) && current.isBefore(toTime(end));
};

export const isDateWithinRange = (
  date: TimeInput,
  start?: TimeInput | null,
  end?: TimeInput | null,
  pickerKind?: string,
): boolean => {
  const byDay =
    pickerKind === DATE_PICKER_CONSTANTS.DATE || pickerKind === DATE_PICKER_CONSTANTS.DATE_TIME;
  const readBound = (bound: TimeInput) =>
    byDay && typeof bound === 'string' ? readTime(bound, DATE_FORMAT.YYYY_MM_DD) : toTime(bound);
  const current = toTime(date);
  return (
    (!start || current.isSameOrAfter(readBound(start))) &&
    (!end || current.isSameOrBefore(readBound(end)))
  );
};

export interface DateWindow {
  readonly startDate?: string | null;
  readonly endDate?: string | null;
  readonly startTime?: string | null;
  readonly endTime?: string | null;
}

/** The window's dates are both included; of its times the first is, the last is not. */
export const isCurrentTimeBetween = (
  window: DateWindow | Missing,
  dateTime: string | Missing,
  zone: Zone,
): boolean => {
  const { startDate, endDate, startTime, endTime } = window ?? {};
  const pattern = DATE_FORMAT.YYYY_MM_DD_HH_mm;
  const time = isValidDate(dateTime, pattern) ? readInZone(dateTime, pattern, zone) : now(zone);
  const day = time.format(DATE_FORMAT.YYYY_MM_DD);
  if (!isDateWithinRange(day, startDate, endDate, DATE_PICKER_CONSTANTS.DATE)) return false;
  if (!startTime && !endTime) return true;
  // Without a zone the current time is the device's; its bounds must be on the same clock.
  const bound = (text: string | Missing) =>
    isValidString(text) ? readTime(`${day} ${text}`, pattern, time.zone) : undefined;
  const start = bound(startTime);
  const end = bound(endTime);
  if (!start && !end) return false;
  return (!start || time.isSameOrAfter(start)) && (!end || time.isBefore(end));
};

export const isMoreThanOneDay = (date: TimeInput, days = 1): boolean =>
  now().diff(toTime(date), 'days', true) > days;

/** Whether the time lies a whole day or more ahead. */
export const isMoreThan24Hours = (date: string | Missing, zone?: Zone): boolean =>
  toTime(date, zone || 'UTC').diff(now(), 'hours') >= 24;

const minutesSince = (date: string | Missing, zone: Zone) =>
  now().diff(readInZone(date, DATE_TIME, zone), 'minutes', true);

export const isLessThen8Min = (date: string | Missing, zone?: Zone): boolean =>
  minutesSince(date, zone) < 8;

export const isMOreThen8MinsAndLessThen15Mins = (date: string | Missing, zone?: Zone): boolean => {
  const minutes = minutesSince(date, zone);
  return minutes > 8 && minutes < 15;
};

export const checkIfDatesMoreThanOneDay = (
  first: string | Missing,
  second: string | Missing,
): boolean =>
  Boolean(first && second) &&
  readTime(second, DATE_FORMAT.YYYY_MM_DD, 'UTC').diff(
    readTime(first, DATE_FORMAT.YYYY_MM_DD, 'UTC'),
    'days',
  ) > 1;

export const isValidDate = (value: TimeInput | Missing, pattern?: string): boolean => {
  if (!value || PLACEHOLDER_DATES.some((date) => String(value).startsWith(date))) return false;
  const time =
    pattern && typeof value === 'string' ? readTime(value, pattern, 'UTC') : toTime(value);
  return time.isValid();
};

export const getValidMomentDate = (value: TimeInput | Missing): TimeValue | undefined => {
  const time = toTime(value);
  return time.isValid() ? time : undefined;
};

// Arithmetic and display

export const addMinutesToDate = (date: TimeInput, minutes: number): TimeValue =>
  toTime(date).add(minutes, 'minutes');

export const addMinutesToTime = (time: string, minutes: number): string =>
  readTime(time, DATE_FORMAT.HH_mm, 'UTC').add(minutes, 'minutes').format(DATE_FORMAT.HH_mm);

export const combineTime = (date: string, time: string): TimeValue =>
  readTime(`${date} ${time}`, DATE_FORMAT.YYYY_MM_DD_hh_mm_A);

/** In ms. */
export const getTimeDifference = (
  from: TimeValue | Missing,
  to: TimeValue | Missing,
): number | undefined => (from && to ? to.diff(from) : undefined);

export const getDifferenceTimeInHours = (
  from: TimeValue | Missing,
  to: TimeValue | Missing,
): number | undefined => (from && to ? to.diff(from, 'hours') : undefined);

export const getDifferenceTimeInMinuts = (
  from: TimeValue | Missing,
  to: TimeValue | Missing,
): number | undefined => (from && to ? to.diff(from, 'minutes') : undefined);

export const formatDate = (time: TimeInput | Missing, pattern: string): string =>
  time ? toTime(time).format(pattern) : Constants.NA;

export const formatDateString = (
  text: string | Missing,
  inputPattern: string,
  outputPattern: string,
): string => (isValidString(text) ? rewriteTime(text, inputPattern, outputPattern) : Constants.NA);

export const getCountryBaseDateFormat = (countryId: number | string | Missing): string =>
  String(countryId) === String(K3VConfig.country.US) ? DATE_FORMAT.MMM_DD : DATE_FORMAT.DD_MMM;

/** The short label of a past time on the device's calendar; empty for what is no time. */
export const getDateString = (date: string | Missing, texts: Texts): string => {
  // Only a text of exactly this form counts.
  const isExact = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(date ?? '');
  const read = readTime(isExact ? date : '', DATE_TIME);
  if (!read.isValid()) return '';
  const current = now();
  const clock = read.format(DATE_FORMAT.HH_mm);
  if (read.isSame(current, 'day')) return clock;
  if (read.isSame(current.subtract(1, 'day'), 'day')) return `${texts.YESTERDAY} ${clock}`;
  const isOfThisWeek = read.isAfter(current.subtract(7, 'days'));
  return texts.formatDate(read, isOfThisWeek ? 'ddd HH:mm' : DATE_FORMAT.DD_MMM);
};
