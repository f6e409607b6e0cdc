/*
 * Turns a stored profile, or the packed details of an earlier guest, into the texts a details form
 * starts with, and works out which fields to mark at once. Both sources send their phone through
 * phoneText, so the context's settings shape it the same way. flagsOf validates the texts from
 * detailsOf, then judges phone and email by the stored profile instead.
 */
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { decompressApiResponse } from '#/K3VBaseModule/Utils/decompressApiResponse';
import { trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import type { UserProfile } from '../ProfileModels';
import { getMobileNumberWithUKCountry } from './phoneNumbers';
import type { ProfileFormContext, ProfileFormFlags } from './profileForm';
import { nameOf, nationalDigits, validateProfileStates } from './profileForm';

/** The texts of the fields. */
export interface Details {
  readonly firstName: string;
  readonly lastName: string;
  readonly phone: string;
  readonly emailId: string;
}

/** The stored number is none, as far as numbers are held against the numbering plans. */
export const isNumberWrong = (profile: UserProfile, context: ProfileFormContext): boolean =>
  profile.isValidPhoneNumber === false &&
  isNonEmptyString(profile.phone) &&
  Boolean(context.phoneNumberValidation || context.phoneNumberV2);

/**
 * A profile without a region counts as the app's own country.
 */
export const isNumberForeign = (profile: UserProfile, context: ProfileFormContext): boolean =>
  isNonEmptyString(profile.phoneCountryCode) && profile.phoneCountryCode !== context.countryIso;

/** What the phone field shows of a stored profile. */
export function phoneText(profile: UserProfile, context: ProfileFormContext): string {
  const { phone, formattedPhoneNumber, phoneCountryCode } = profile;
  if (!phone) return '';
  // This comes before the "+" layout, which would dress a wrong number up as an international one:
  // 07700900123 would show as +447700900123.
  if (isNumberWrong(profile, context)) return formattedPhoneNumber ?? phone;
  // "07400123456" becomes "+447400123456", and "353851234567" just gains its "+".
  if (context.phoneNumberV2) return getMobileNumberWithUKCountry(phone);
  // With validation off, the app's country is used even for a number from elsewhere.
  const isOwn = !context.phoneNumberValidation || !isNumberForeign(profile, context);
  return nationalDigits(phone, isOwn ? context.countryIso : phoneCountryCode);
}

export const detailsOf = (profile: UserProfile, context: ProfileFormContext): Details => ({
  firstName: nameOf(profile.first_name),
  lastName: nameOf(profile.last_name),
  phone: phoneText(profile, context),
  emailId: trimBlankSpacesInText(profile.email),
});

/** What the last guest on this device has typed; null without any. */
export function rememberedDetails(packed: Text, context: ProfileFormContext): Details | null {
  const held = decompressApiResponse(packed);
  // Anything that doesn't unpack to a record counts as no remembered guest.
  if (!isRecord(held)) return null;
  const textOf = (key: keyof Details) => (isNonEmptyString(held[key]) ? held[key] : '');
  // Only the phone is passed on, with no region or validity, so a remembered number is never
  // treated as foreign or wrong.
  const phone = textOf('phone');
  return {
    firstName: textOf('firstName'),
    lastName: textOf('lastName'),
    phone: phoneText({ phone }, context),
    emailId: textOf('emailId'),
  };
}

/** What a stored profile lacks shows at once. */
export function flagsOf(
  profile: UserProfile,
  context: ProfileFormContext,
): Partial<ProfileFormFlags> {
  // The name flags stay as validated; the two set after the spread replace theirs, so an email
  // that is present isn't marked here, whatever its form.
  const flags = validateProfileStates(detailsOf(profile, context), context);
  return {
    ...flags,
    showValidPhoneError: !profile.phone || isNumberWrong(profile, context),
    showValidEmailIdError: !profile.email,
  };
}
