import { parsePhoneNumberFromString } from 'libphonenumber-js/max';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { extractPhoneNumber } from '#/AppModules/ProfileModule/Utils/extractPhoneNumber';
import { getGoogleNormalizedNumber } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import type { ProfileFormContext } from '#/AppModules/ProfileModule/Utils/profileForm';
import {
  getPhoneFromCountryNumber,
  hasEnoughDigits,
  isFromAbroad,
  regionOf,
  separateCountryPrefix,
} from '#/K3VBaseModule/Utils/PhoneNumbers';

interface TypedPhone {
  /** What the guest's profile takes over. */
  readonly profile?: UserProfile;
  readonly isWrong: boolean;
}

/** A typed number; numbers of any country come with "+" and the calling code. */
export function readTypedPhone(typed: string, context: ProfileFormContext): TypedPhone {
  const { countryIso, phoneNumberV2, phoneNumberValidation, s3ConfigResponse } = context;
  if (!phoneNumberV2 && isFromAbroad(typed, countryIso)) return { isWrong: true };
  const national = separateCountryPrefix(typed, countryIso);
  const parsed = parsePhoneNumberFromString(phoneNumberV2 ? typed : national, regionOf(countryIso));
  if (!parsed || !hasEnoughDigits(typed, countryIso)) return { isWrong: true };
  if ((phoneNumberV2 || phoneNumberValidation) && !parsed.isValid()) return { isWrong: true };
  const { id } = s3ConfigResponse?.country ?? {};
  const phone = phoneNumberV2
    ? getGoogleNormalizedNumber(typed)
    : getPhoneFromCountryNumber(national, id, countryIso);
  const read = extractPhoneNumber({ phone });
  return { isWrong: false, profile: read.isValidPhoneNumber ? { ...read, phone } : undefined };
}
