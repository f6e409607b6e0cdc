import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { extractPhoneNumber } from '#/AppModules/ProfileModule/Utils/extractPhoneNumber';
import {
  getGoogleNormalizedNumber,
  getOwnNumber,
  getPhoneAndCountryCodeForFullNumber,
} from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';

interface WalletPayer {
  readonly profileData: UserProfile;
  /** The number that is known already, and the one that the wallet gave. */
  readonly phone?: Text;
  readonly phoneNumber?: Text;
  readonly lastName?: Text;
  readonly last_name?: Text;
  readonly s3ConfigResponse: CountryRecord | Missing;
}

/** A guest's profile, from what the device's wallet tells of the payer. */
export function constructGuestProfile(payer: WalletPayer): UserProfile {
  const { profileData, phone: known, phoneNumber, s3ConfigResponse } = payer;
  const { iso } = s3ConfigResponse?.country ?? {};
  // Some wallets give it without its calling code, as "0412 345 678".
  const given = getOwnNumber(phoneNumber, iso) || phoneNumber;
  const phone = given ? getGoogleNormalizedNumber(given) || given : known;
  const parts = given ? getPhoneAndCountryCodeForFullNumber(given, iso ?? '') : undefined;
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
