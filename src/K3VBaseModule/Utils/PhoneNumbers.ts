import {
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  countLeadingZeros,
  isAUSApp,
  isIrelandApp,
  isNZApp,
  isUKApp,
  isUSApp,
} from './CountryFields';
import { isValidElement, isValidString, safeIntValue, safeStringValue } from './Guards';

// The numbering plans of all countries come with this module: import it only where phone numbers
// are handled, never in what the first screen needs.

type CountryIdInput = LooseNumber | Missing;
/** Even these may come from the service as numbers. */
type PhoneNumber = LooseNumber | Missing;

const DEFAULT_MOBILE_LENGTH = 11;

/** The region by which the numbering plans are found, as "GB". */
export const regionOf = (iso: string | Missing) => {
  const region = iso?.toUpperCase();
  return region && isSupportedCountry(region) ? region : undefined;
};

const withoutLeadingZeros = (digits: string) => digits.replace(/^0+/, '');

/** Only the digits. */
export const normalizePhoneNo = <Value>(number: Value): Value | string =>
  isValidString(number) ? digitsOf(String(number)) : number;

const digitsOf = (number: PhoneNumber) => safeStringValue(number).replace(/\D/g, '');

export function getCountryCode(iso: string | Missing, withPlus = true): string | null {
  const region = regionOf(iso);
  if (!region) return null;
  return `${withPlus ? '+' : ''}${getCountryCallingCode(region)}`;
}

/** The number laid out for reading; as it came when it is none of that country. */
export function formatPhoneNo<Value extends PhoneNumber>(
  number: Value,
  iso: string | Missing,
  _unused?: unknown,
  isInternational = false,
): Value | string {
  const region = regionOf(iso);
  if (!isValidString(number) || !region) return number;
  const parsed = parsePhoneNumberFromString(String(number), region);
  return parsed?.format(isInternational ? 'INTERNATIONAL' : 'NATIONAL') ?? number;
}

export const getFormattedTAPhoneNumber = <Value extends PhoneNumber>(
  number: Value,
  iso: string | Missing,
  isInternational = false,
): Value | string => formatPhoneNo(number, iso, undefined, isInternational);

/** A whole number may begin like its own country's calling code, as "5021 2345" in Guatemala. */
function isNationalNumber(text: string, iso: string | Missing): boolean {
  const parsed = parsePhoneNumberFromString(text, regionOf(iso));
  return parsed?.nationalNumber === digitsOf(text) && parsed.isValid();
}

/** The number without its country's calling code, or else without its leading zeros. */
export function removeCountryCode<Value extends PhoneNumber>(
  number: Value,
  iso: string | Missing,
): Value | string {
  const code = getCountryCode(iso, false);
  const text = safeStringValue(number);
  if (!code || text.length <= code.length) return number;
  if (text.startsWith(code)) return isNationalNumber(text, iso) ? number : text.slice(code.length);
  // So landlines are written in Ireland and Australia: "(03) 5550 1234".
  if (text.startsWith('(0')) return text.replace(/^\(0+(\d*)\)/, '$1');
  return text.startsWith('0') ? text.slice(countLeadingZeros(text)) : number;
}

/** Written with the calling code of another country, as "+49 …" or "0049 …" in the UK. */
export function isFromAbroad(number: PhoneNumber, iso: string | Missing): boolean {
  const code = getCountryCode(iso, false);
  const [, sign, rest] = /^[^\d+]*(\+|00(?=[1-9]))(.*)/.exec(safeStringValue(number)) ?? [];
  const digits = digitsOf(rest);
  if (!code || !digits || digits.startsWith(code)) return false;
  // "007400 123456" has a zero too many.
  return sign === '+' || !isNationalNumber(digits, iso);
}

/** The form that phone fields show. Without its code, a number from abroad would pass for one of here. */
export const separateCountryPrefix = <Value extends PhoneNumber>(
  number: Value,
  iso: string | Missing,
): Value | string =>
  number && iso && !isFromAbroad(number, iso)
    ? removeCountryCode(formatPhoneNo(withoutLeadingZeros(String(number)), iso), iso)
    : number;

export const addPrefixZero = (digits: string): string =>
  digits.startsWith('0') ? digits : `0${digits}`;

const withCallingCode = (digits: string, iso: string | Missing) =>
  `${getCountryCode(iso, false) ?? ''}${digits}`;

const asSentWhere =
  (hasTrunkZero: (id: CountryIdInput) => boolean) =>
  <Value extends PhoneNumber>(
    number: Value,
    id: CountryIdInput,
    iso: string | Missing,
  ): Value | string => {
    if (!isValidElement(number)) return number;
    const digits = digitsOf(number);
    // A prefix alone would pass for the number of an empty field.
    if (!digits) return '';
    return hasTrunkZero(id) ? addPrefixZero(digits) : withCallingCode(digits, iso);
  };

/** The form in which a number is sent. */
export const getPhoneFromCountryNumber = asSentWhere(isUKApp);

export const getPhoneNoTableBooking = asSentWhere(
  (id) => isUKApp(id) || isAUSApp(id) || isNZApp(id) || isIrelandApp(id),
);

/** Of "0044 7…" too, and of "+44 (0)7…" with both the code and the zero. */
export const nationalNumber = (number: PhoneNumber, iso: string | Missing): string =>
  withoutLeadingZeros(removeCountryCode(digitsOf(number).replace(/^00/, ''), iso));

/** "+", the calling code and the national number. */
export function getPhoneNumberNormalized(number: PhoneNumber, iso: string | Missing): string {
  if (!isValidString(number)) return '';
  const digits = digitsOf(number);
  if (!isValidString(iso)) return digits;
  const national = nationalNumber(number, iso);
  // A profile keeps a number of another country with its calling code, but without "+".
  const isAbroad =
    !isNationalNumber(national, iso) && parsePhoneNumberFromString(`+${digits}`)?.isValid();
  return `+${isAbroad ? digits : withCallingCode(national, iso)}`;
}

const LEAST_DIGITS = 6;

/** Whether somebody can be called at it at all; a calling code and leading zeros don't count. */
export const hasEnoughDigits = (number: PhoneNumber, iso: string | Missing): boolean =>
  digitsOf(separateCountryPrefix(digitsOf(number), iso)).length >= LEAST_DIGITS;

interface PhoneSource {
  readonly phone_number?: PhoneNumber;
  readonly phone_code?: LooseNumber | Missing;
  readonly phone?: PhoneNumber;
  readonly countryIso?: string | Missing;
}

export const getPhoneNumberWithCode = ({
  phone_number,
  phone_code,
  phone,
  countryIso,
}: PhoneSource): string =>
  isValidString(phone_number) && isValidString(phone_code)
    ? `+${phone_code}${phone_number}`
    : getPhoneNumberNormalized(phone, countryIso);

export function removePrefixFromNumber<Value extends PhoneNumber>(
  number: Value,
  id: CountryIdInput,
  keepZero = false,
): Value | string {
  const text = safeStringValue(number);
  const isPrefixed = isUSApp(id) ? text.startsWith('1') : text.startsWith('0') && !keepZero;
  return isPrefixed ? text.slice(1) : number;
}

export const getMobileNumberLength = (configuration: CountryRecord | Missing): number => {
  const length = configuration?.mobile?.max_length;
  return isValidElement(length) ? safeIntValue(length) : DEFAULT_MOBILE_LENGTH;
};
