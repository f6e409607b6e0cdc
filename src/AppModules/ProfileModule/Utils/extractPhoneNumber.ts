import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { isNonEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';

interface PhoneSource {
  readonly phone?: string | null;
  readonly phone_number?: string | null;
  readonly phone_code?: string | number | null;
}

export interface ReadPhoneNumber {
  readonly formattedPhoneNumber?: string;
  /** The number's region, as "GB". */
  readonly phoneCountryCode?: string;
  readonly isValidPhoneNumber: boolean;
}

function digitsOf({ phone, phone_number, phone_code }: PhoneSource): string {
  if (isValidString(phone_number) && isValidString(phone_code))
    return Number(phone_code) === 0 ? phone_number : `${phone_code}${phone_number}`;
  // A number with its trunk zero is a British one.
  return isNonEmptyString(phone) ? phone.replace(/^0+/, '44') : '';
}

/** A profile's number for display, with its region and whether it is one at all. */
export function extractPhoneNumber(profile: PhoneSource): ReadPhoneNumber {
  const digits = digitsOf(profile);
  if (!digits) return { isValidPhoneNumber: false };
  const parsed = parsePhoneNumberFromString(`+${digits}`);
  if (!parsed)
    return {
      formattedPhoneNumber: profile.phone?.replace(/^0+/, ''),
      isValidPhoneNumber: false,
    };
  const isValidPhoneNumber = parsed.isValid();
  const national = isValidPhoneNumber ? digits.replace(parsed.countryCallingCode, '') : undefined;
  return {
    formattedPhoneNumber: isNonEmptyString(profile.phone_number) ? profile.phone_number : national,
    phoneCountryCode: isValidPhoneNumber ? parsed.country : undefined,
    isValidPhoneNumber,
  };
}
