import { FIREBASE_AUTH_ERRORS } from '#/AppModules/AuthModule/AuthConstants';
import { getMd5Hash } from '#/K3VBaseModule/Config/AppConfig';
import type { CountryDateFormat } from '#/K3VBaseModule/Config/CountryModels';
import { CASE, Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUSApp } from './CountryFields';
import { cleanSpecialCharForSeo } from './cleanSpecialCharForSeo';
import { DATE_FORMAT } from './DateFormats';
import { formatDate } from './Dates';
import {
  isFloat,
  isNonEmptyString,
  isValidElement,
  isValidNumber,
  isValidString,
  safeFloatValue,
  safeFloatValueWithoutDecimal,
  safeStringValue,
} from './Guards';
import { now, type TimeInput, type TimeUnit, type TimeValue, toTime } from './TimeValue';

const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

// An apostrophe belongs to its word: "King's Lynn".
const upperWords = (text: string) =>
  text.replace(/(^|[^\wÀ-ɏ'’])([\wÀ-ɏ])/g, (_, before: string, letter: string) => {
    return before + letter.toUpperCase();
  });

// Letter case and slugs

export const firstLetterCapital = (text: Text): string =>
  isValidString(text) ? upperFirst(text) : '';

/** For fields while the user types. */
export const firstCharacterUpperCased = <Value>(text: Value): Value | string =>
  isNonEmptyString(text) ? upperFirst(text) : text;

export const makeFirstLetterUpperCase = <Value>(text: Value): Value | string =>
  isValidString(text) ? upperFirst(String(text).toLowerCase()) : text;

export const firstLetterUppercase = (text: Text, lowerFirst = false): string =>
  ((lowerFirst ? text?.toLowerCase() : text) ?? '').replace(/[\wÀ-ɏ]+/g, upperFirst);

/** The name of a web path, its hyphens already blanks, as page titles show it. */
export const firstWordUpperCased = (text: Text): string => upperWords(text ?? '');

export const slugToReadableName = (slug: Text): string | undefined =>
  isValidString(slug) ? upperWords(slug.replaceAll('-', ' ')) : undefined;

export const formatString = <Value extends Text>(text: Value): Value | string =>
  isValidElement(text) ? text.replace(/\s/g, '-').toLowerCase() : text;

/** The slug of a name for web paths; of no name, the text "null". */
export function seoFriendlyUrl(name: Text, lower = true, keepApostrophes?: unknown): string {
  if (!name) return 'null';
  const slug = cleanSpecialCharForSeo(name.trim().replaceAll(' ', '-'), Boolean(keepApostrophes));
  return lower ? slug.toLowerCase() : slug;
}

/** Only the first hyphen changes. */
export const addUnderscoreToScreenName = (name: string): string =>
  name.replace(/\s/g, '').replace('-', '_');

export const truncateText = (text: string, limit = 20): string =>
  text.length > limit ? `${text.slice(0, limit)}...` : text;

export const trimBlankSpacesInText = (text: Text): string =>
  isValidString(text) ? text.replace(/^\s+|\s+$/gm, '') : '';

export const trimCommaAndSpace = <Value>(text: Value): Value | string =>
  isValidString(text) ? String(text).replace(/,\s$/, '') : text;

// Numbers

/** A count of reviews in short: 1200 is "1.2k", 1234 is "1.2k+". */
export function kFormatter(count: number | Missing): number | string {
  const size = Math.abs(count ?? 0);
  if (size < 100) return size;
  const hundreds = Math.floor(size / 100);
  const more = size % 100 === 0 ? '' : '+';
  if (size >= 1000) return `${hundreds / 10}k${more}`;
  return more ? `${hundreds * 100}${more}` : size;
}

/** A whole amount shows no decimals. */
export const currencyValue = (amount: unknown, symbol: string, digits: number): string =>
  symbol +
  (isFloat(safeFloatValue(amount))
    ? safeFloatValue(amount, digits)
    : safeFloatValueWithoutDecimal(amount));

export const distanceValue = (value: unknown): string | 0 =>
  isValidElement(value) ? safeFloatValue(value, 2) : 0;

/** A price as "9.50", which the service may write as 9.5 or "9.500"; a word, as "Free", stays. */
export const getRoundedAmount = (value: unknown): string =>
  isValidNumber(value) ? safeFloatValue(value, 2) : safeStringValue(value);

/** A count or a percentage without needless zeros: "20.00" is 20; a word stays. */
export const plainFigure = <Value>(value: Value): Value | number =>
  isValidNumber(value) ? Number(value) : value;

/** At most two digits before the point and two after it. */
export function ConTwoDecDigit(text: Text): string | undefined {
  if (!isValidString(text)) return undefined;
  const [whole = '', ...decimals] = text.split('.');
  const start = whole.slice(0, 2);
  return decimals.length > 0 ? `${start}.${decimals.join('.').slice(0, 2)}` : start;
}

export const removeAlphabets = (text: Text): string =>
  isValidString(text) ? text.replace(/[^0-9./:-]/g, '') : '';

/** At most nine digits, for a guest at a table or in a group order. */
export function generateUniqueId(): number {
  const sum = (Date.now() % 10 ** 9) * 10 + Math.floor(Math.random() * 10 ** 10);
  return Number(String(sum).slice(0, 9));
}

export const createDynamicListWithNumber = (count: number): number[] =>
  Array.from({ length: count }, (_, index) => index + 1);

// A failed social sign-in

export const generateMD5ShortCode = (text: Text): string | undefined =>
  isValidElement(text) ? getMd5Hash(text).slice(0, 4) : undefined;

const SIGN_IN_TEXTS = {
  [FIREBASE_AUTH_ERRORS.POPUP_CLOSED_BY_USER]: 'LOGIN_CANCELLED',
  [FIREBASE_AUTH_ERRORS.EXPIRED_POPUP_REQUEST]: 'LOGIN_FAILED',
  [FIREBASE_AUTH_ERRORS.POPUP_BLOCKED]: 'POPUP_BLOCKED',
  [FIREBASE_AUTH_ERRORS.NETWORK_REQUEST_FAILED]: 'GENERIC_ERROR_MSG',
} as const;

/** With a short code that support can ask for, unless the user closed the window himself. */
export function getErrorMessage(code: Text): string {
  const key = SIGN_IN_TEXTS[code as keyof typeof SIGN_IN_TEXTS] ?? 'WENT_WRONG';
  const text = LOCALIZATION_STRINGS[key];
  return code === FIREBASE_AUTH_ERRORS.POPUP_CLOSED_BY_USER
    ? text
    : `${text} [Error Code : ${generateMD5ShortCode(text)}]`;
}

// Dates, on the device's clock unless a zone is given

export const getDateStr = (
  date: TimeInput | Missing,
  pattern: string,
  texts: Texts = LOCALIZATION_STRINGS,
): string => {
  const time = toTime(date || null);
  return time.isValid() ? texts.formatDate(time, pattern) : Constants.NA;
};

export const currentDateString = (pattern: string): string => now().format(pattern);

export const calculateDate = (date: TimeInput, pattern: string, days: number): string =>
  formatDate(toTime(date).add(days, 'days'), pattern);

export const getTableReservationDate = (timeZone?: string | null): string =>
  now(timeZone).format(DATE_FORMAT.YYYY_MM_DD);

/** The weekday in lower case: the day part of the names of menu files. */
export const getCurrentDay = (moment?: TimeValue | null): string =>
  (moment ?? now()).format('dddd').toLowerCase();

/** Sunday is 1. */
export const getCurrentDayInNumber = (): number => now().day() + 1;

export const getSideMenuVersionForCurrentDate = (): string => now().format('Do MMMM');

/** A time that can't be read is an old one. */
export const isDataExpired = (time: TimeInput, amount = 24, unit: TimeUnit = 'hours'): boolean =>
  !now().isSameOrBefore(toTime(time).add(amount, unit));

/** "tomorrow at 9:30 AM", "at 9:30 AM" today, "on March 5, 2024 at 9:30 AM" otherwise. */
export function convertTo12HourFormat(time: TimeInput | Missing): string {
  const moment = toTime(time);
  if (!time || !moment.isValid()) return '';
  const texts = LOCALIZATION_STRINGS;
  const clock = moment.format(DATE_FORMAT.H_MM_A);
  if (moment.isSame(now(), 'day')) return `${texts.AT} ${clock}`;
  if (moment.isSame(now().add(1, 'day'), 'day')) return `${texts.TOMORROW_AT} ${clock}`;
  return texts.formatString(texts.ON_DAY_AT, texts.formatDate(moment, 'MMMM D, YYYY'), clock);
}

/** The country's own long format wins over the built-in ones. */
export function formatDateBasedOnCountry(
  date: Text,
  countryId?: LooseNumber | null,
  countryConfig?: CountryDateFormat | null,
): string | null {
  if (!isValidString(date)) return null;
  const own = countryConfig?.long_format?.date;
  const isAmerican = isValidString(countryId) && isUSApp(countryId);
  const builtIn = isAmerican ? DATE_FORMAT.MM_DD_YYYY : DATE_FORMAT.DD_MM_YYYY;
  return LOCALIZATION_STRINGS.formatDate(toTime(date), isValidString(own) ? own : builtIn);
}

export function convertCase(value: unknown, mode: keyof typeof CASE): string | null {
  if (!value) return null;
  const text = String(value);
  if (mode === CASE.UPPER_CASE) return text.toUpperCase();
  return mode === CASE.LOWER_CASE ? text.toLowerCase() : text;
}
