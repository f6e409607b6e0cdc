import { parsePhoneNumberFromString } from 'libphonenumber-js/max';
import {
  getCountryISO,
  getGoogleNormalizedNumber,
} from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import {
  nationalDigits,
  type ProfileFormContext,
  validateProfileStates,
} from '#/AppModules/ProfileModule/Utils/profileForm';
import {
  isNumberForeign,
  isNumberWrong,
  phoneText,
} from '#/AppModules/ProfileModule/Utils/savedDetails';
import { typedPhone } from '#/AppModules/ProfileModule/Utils/typedPhone';
import {
  getPhoneFromCountryNumber,
  regionOf,
  separateCountryPrefix,
} from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { BookingForm } from './bookingForm';

/** The phone's part of the form. `phoneNumberV2` is the field that takes all countries' numbers. */
type PhoneChange = Partial<
  Pick<BookingForm, 'mobileNo' | 'mobileNoError' | 'isInValidNumber' | 'foreignNumber'>
>;

/** What the signed-in user's stored number makes of the form. */
export function storedPhone(context: ProfileFormContext): PhoneChange {
  const { profileResponse: profile, countryIso } = context;
  if (!profile) return { mobileNo: '', isInValidNumber: false };
  const isInValidNumber = isNumberWrong(profile, context);
  const foreignNumber = isNumberForeign(profile, context);
  const text = phoneText(profile, context);
  const isShownAsIs =
    context.phoneNumberV2 || isInValidNumber || (foreignNumber && context.phoneNumberValidation);
  return {
    mobileNo: isShownAsIs ? text : separateCountryPrefix(text, countryIso),
    isInValidNumber,
    foreignNumber,
    ...(isInValidNumber && { mobileNoError: true }),
  };
}

/** A key in the plain field. */
export function typePhone(
  { mobileNo: held }: BookingForm,
  text: string,
  context: ProfileFormContext,
): PhoneChange {
  const mobileNo = typedPhone(text, held, context);
  if (mobileNo === undefined) return {};
  return { mobileNo, mobileNoError: mobileNo === '', foreignNumber: false };
}

/** The field is left; `number` comes with "+" from the field for all countries. */
export function leavePhone(
  number: string,
  shown: string,
  context: ProfileFormContext,
): PhoneChange {
  const { phoneNumberV2, phoneNumberValidation, countryIso } = context;
  const text = phoneNumberV2 ? number : separateCountryPrefix(number, countryIso);
  // Such a number is judged when the form is sent, and what was found then stays.
  if (!phoneNumberV2 && !phoneNumberValidation)
    return { mobileNo: text, ...(number === '' && { mobileNoError: true }) };
  const read = parsePhoneNumberFromString(text, regionOf(countryIso));
  if (!read) return { mobileNoError: true };
  const isWrong = !read.isValid();
  // What is no number shows as it was typed.
  const mobileNo = isWrong && phoneNumberV2 ? shown : text;
  return { mobileNo, mobileNoError: isWrong, isInValidNumber: isWrong };
}

interface BookingPhone {
  readonly isWrong: boolean;
  readonly phone: string;
  readonly countryCode?: string;
}

/** The number in the form in which it is sent; `typed` is what the field for all countries holds. */
export function phoneToSend(
  form: BookingForm,
  typed: string | undefined,
  context: ProfileFormContext,
): BookingPhone {
  const { phoneNumberV2, phoneNumberValidation, profileResponse, s3ConfigResponse } = context;
  const countryIso = context.countryIso ?? '';
  const { firstName, lastName, emailId, foreignNumber } = form;
  const stored = phoneNumberValidation && foreignNumber ? profileResponse?.phone : undefined;
  // A calling code may have been typed with it.
  const plain = stored ? form.mobileNo : nationalDigits(form.mobileNo, countryIso);
  const number = phoneNumberV2 ? (typed ?? form.mobileNo) : plain;
  const values = { firstName, lastName, emailId, phone: number, foreignNumber };
  const { showValidPhoneError } = validateProfileStates(values, context);
  const isWrong = number === '' || form.isInValidNumber || showValidPhoneError === true;
  if (phoneNumberV2) {
    const phone = getGoogleNormalizedNumber(number, true);
    return { isWrong, phone, countryCode: getCountryISO(number, countryIso) };
  }
  if (stored) return { isWrong, phone: `0${stored}` };
  const countryId = s3ConfigResponse?.country?.id;
  return { isWrong, phone: getPhoneFromCountryNumber(number, countryId, countryIso) };
}
