import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { parseKeptNumber } from './phoneNumbers';

interface PhoneSource {
  readonly phone?: Text;
  readonly phone_number?: Text;
  readonly phone_code?: LooseNumber | null;
}

export interface ReadPhoneNumber {
  readonly formattedPhoneNumber?: string;
  /** The number's region, as "GB". */
  readonly phoneCountryCode?: string;
  readonly isValidPhoneNumber: boolean;
}

function keptNumberOf({ phone, phone_number, phone_code }: PhoneSource): string {
  if (!isValidString(phone_number) || !isValidString(phone_code)) return phone ?? '';
  return Number(phone_code) === 0 ? phone_number : `${phone_code}${phone_number}`;
}

/** A profile's number for display, with its region and whether it is one at all. */
export function extractPhoneNumber(profile: PhoneSource): ReadPhoneNumber {
  const number = keptNumberOf(profile);
  if (!number) return { isValidPhoneNumber: false };
  const parsed = parseKeptNumber(number);
  const isValidPhoneNumber = parsed?.isValid() ?? false;
  // What is no number shows as it was typed, so that its owner knows it again.
  const shown = isValidPhoneNumber ? parsed?.nationalNumber : profile.phone?.replace(/^0+/, '');
  return {
    formattedPhoneNumber: isNonEmptyString(profile.phone_number) ? profile.phone_number : shown,
    phoneCountryCode: isValidPhoneNumber ? parsed?.country : undefined,
    isValidPhoneNumber,
  };
}
