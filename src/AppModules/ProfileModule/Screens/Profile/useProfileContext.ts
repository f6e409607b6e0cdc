/*
 * Gathers four selections from the store into one object, which the form takes its starting values
 * and phone rules from. Without a country in the configuration, countryIso is an empty string;
 * otherwise it is in upper case, so "kw" comes out as "KW".
 */
import { useMemo } from 'react';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectGuestUserProfile,
  selectTypedProfile,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { selectPhoneNumberTypeToggle } from '../../ProfileSelectors';
import type { ProfileFormContext } from '../../Utils/profileForm';

/** What the form reads of the state. */
export function useProfileContext(): ProfileFormContext & { readonly countryIso: string } {
  const profileResponse = useAppSelector(selectTypedProfile);
  const guestUserProfile = useAppSelector(selectGuestUserProfile);
  const phoneNumberV2 = useAppSelector(selectPhoneNumberTypeToggle);
  const s3ConfigResponse = useAppSelector(selectS3Response);
  // The object stays the same until one of the four selections changes. useProfileForm lists the
  // whole context in its memo dependencies, which would otherwise be worked out on every render.
  return useMemo(
    () => ({
      profileResponse,
      guestUserProfile,
      phoneNumberV2,
      s3ConfigResponse,
      countryIso: s3ConfigResponse?.country?.iso?.toUpperCase() ?? '',
      phoneNumberValidation: boolValue(s3ConfigResponse?.phoneNumberValidation?.status),
    }),
    [profileResponse, guestUserProfile, phoneNumberV2, s3ConfigResponse],
  );
}
