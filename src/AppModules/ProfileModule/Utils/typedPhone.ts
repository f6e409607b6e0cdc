import { validatePhoneNumberLength } from 'libphonenumber-js/max';
import { getPhoneMaxLength } from '#/K3VBaseModule/Utils/CountryFields';
import { removePhoneSpecialCharacters } from '#/K3VBaseModule/Utils/InputText';
import {
  isFromAbroad,
  nationalNumber,
  regionOf,
  removePrefixFromNumber,
} from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { ProfileFormContext } from './profileForm';

/** Whether a text in the plain phone field has a key too many for the country. */
export function isPhoneTooLong(text: string, context: ProfileFormContext): boolean {
  const { countryIso, phoneNumberValidation, s3ConfigResponse } = context;
  // On a first visit it comes late.
  if (!countryIso) return false;
  // A number from abroad has to show, to be told that it isn't taken.
  const isAbroad = isFromAbroad(text, countryIso);
  if (phoneNumberValidation || isAbroad) {
    const number = isAbroad ? text : nationalNumber(text, countryIso);
    return validatePhoneNumberLength(number, regionOf(countryIso)) === 'TOO_LONG';
  }
  const { mobile, country } = s3ConfigResponse ?? {};
  const longest = getPhoneMaxLength(mobile?.max_length, country?.flag, mobile?.min_length);
  return nationalNumber(text, countryIso).length > longest;
}

/**
 * What the plain phone field holds after a change. Nothing for a key too many for the country,
 * which is as if it had not been pressed.
 */
export function typedPhone(
  text: string,
  held: string,
  context: ProfileFormContext,
): string | undefined {
  const reduced = removePhoneSpecialCharacters(text);
  const isShortened = reduced.length < removePhoneSpecialCharacters(held).length;
  if (!isShortened && isPhoneTooLong(text, context)) return undefined;
  return removePrefixFromNumber(reduced, context.s3ConfigResponse?.country?.id, true);
}
