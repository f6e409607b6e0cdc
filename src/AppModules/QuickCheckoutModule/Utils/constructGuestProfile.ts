import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { extractPhoneNumber } from '#/AppModules/ProfileModule/Utils/extractPhoneNumber';
import {
  getGoogleNormalizedNumber,
  getPhoneAndCountryCodeForFullNumber,
} from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';

interface WalletPayer {
  readonly profileData: UserProfile;
  /** The number that is known already, and the whole one that the wallet gave. */
  readonly phone?: Text;
  readonly phoneNumber?: Text;
  readonly lastName?: Text;
  readonly last_name?: Text;
  readonly s3ConfigResponse: CountryRecord | Missing;
}

/** A guest's profile, from what the device's wallet tells of the payer. */
export function constructGuestProfile(payer: WalletPayer): UserProfile {
  const { profileData, phone: known, phoneNumber, s3ConfigResponse } = payer;
  const given = isValidString(phoneNumber) ? phoneNumber : undefined;
  const phone = given ? getGoogleNormalizedNumber(given) || given : known;
  const parts = given
    ? getPhoneAndCountryCodeForFullNumber(given, s3ConfigResponse?.country?.iso ?? '')
    : undefined;
  const read = extractPhoneNumber({
    phone,
    phone_number: parts?.phone,
    phone_code: parts?.countryCode,
  });
  const lastName = safeStringValue(payer.lastName).trim() || payer.last_name || undefined;
  return {
    ...profileData,
    phone,
    last_name: lastName,
    phoneCountryCode: read.phoneCountryCode ?? null,
    formattedPhoneNumber: read.formattedPhoneNumber,
    isValidPhoneNumber: read.isValidPhoneNumber,
  };
}
