import { type PhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js/max';
import { OTP_TYPE } from '#/AppModules/AuthModule/OtpConstants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { addPrefixZero, normalizePhoneNo, regionOf } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { NUMBER_TYPE } from '../ProfileConstants';

// The app sends and keeps digits alone: a British number with its trunk zero, any other with its
// calling code. This module brings the numbering plans of all countries: only late code imports it.

const withPlus = (number: string) => (number.startsWith('+') ? number : `+${number}`);

/** Reads a number in the form in which it is kept; nothing for a text that is none. */
export const parseKeptNumber = (number: string): PhoneNumber | undefined =>
  parsePhoneNumberFromString(withPlus(number.replace(/^0+/, '44')));

/** The region of a phone number, as "GB". */
export function getCountryISO(number: Text, fallback: string): string | undefined {
  if (!number) return fallback;
  const parsed = parseKeptNumber(number);
  return parsed ? parsed.country : fallback;
}

/** The form to keep of a number with "+". Table booking wants a zero before the calling code. */
export function getGoogleNormalizedNumber(number: Text, keepZero = false): string {
  const parsed = parsePhoneNumberFromString(number ?? '');
  if (!parsed) return normalizePhoneNo(number ?? '');
  const { country, countryCallingCode, nationalNumber } = parsed;
  if (country === 'GB') return `0${nationalNumber}`;
  return `${keepZero ? '0' : ''}${countryCallingCode}${nationalNumber}`;
}

interface SplitNumber {
  readonly phone: string;
  readonly countryCode?: string;
  readonly countryISO: string | undefined;
}

/** The parts of a number that begins with its calling code. */
export function getPhoneAndCountryCodeForFullNumber(number: string, region: string): SplitNumber {
  const parsed = parsePhoneNumberFromString(withPlus(number));
  if (!parsed) return { phone: number, countryISO: region };
  const { nationalNumber, countryCallingCode, country } = parsed;
  return { phone: nationalNumber, countryCode: countryCallingCode, countryISO: country };
}

/** A kept number for reading: the way of its country there, the international one elsewhere. */
export function getMobileNumberWithFormat<Value extends Text>(
  number: Value,
  region: Text,
): Value | string {
  const parsed = number ? parseKeptNumber(number) : undefined;
  return parsed?.format(parsed.country === region ? 'NATIONAL' : 'INTERNATIONAL') ?? number;
}

const withCallingCode = (number: string) => number.replace(/^0/, '+44');

export const getMobileNumberWithUKCountry = (number: string): string =>
  withPlus(withCallingCode(number));

/** Laid out with "+" and the calling code; nothing for a text that is no number. */
export const getValidNumber = (number: Text, region: Text): string | undefined =>
  number
    ? parsePhoneNumberFromString(withCallingCode(number), regionOf(region))?.formatInternational()
    : undefined;

export const getPrefixedCountryCode = (countryId: LooseNumber | Missing, number: string): string =>
  isUKApp(countryId) ? addPrefixZero(number) : number;

/** A stored number read as one of the app's country, with "+"; empty when it is none there either. */
export function getOwnNumber(number: Text, region: Text): string {
  const parsed = parsePhoneNumberFromString(number ?? '', regionOf(region));
  return parsed?.isValid() ? parsed.number : '';
}

/** A fixed line can't show a text message, so its code is read out in a call. */
export function getNumberTypeForOTP(number: Text, region: Text): string | undefined {
  if (!number || !region) return undefined;
  const type = parsePhoneNumberFromString(number, regionOf(region))?.getType();
  return type === NUMBER_TYPE.LANDLINE ? OTP_TYPE.CALL : OTP_TYPE.SMS;
}
