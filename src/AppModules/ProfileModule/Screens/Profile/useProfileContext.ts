import { useMemo } from 'react';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectGuestUserProfile,
  selectTypedProfile,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useKeptSetting } from '#/K3VBaseModule/Utils/useKeptSetting';
import { selectPhoneNumberTypeToggle } from '../../ProfileSelectors';
import type { ProfileFormContext } from '../../Utils/profileForm';

interface ProfileContext extends ProfileFormContext {
  readonly countryIso: string;
  /** For when somebody is at the phone's field. */
  readonly keepPhoneField: () => void;
}

/** What the form reads of the state. */
export function useProfileContext(): ProfileContext {
  const profileResponse = useAppSelector(selectTypedProfile);
  const guestUserProfile = useAppSelector(selectGuestUserProfile);
  const [phoneNumberV2, keepPhoneField] = useKeptSetting(
    useAppSelector(selectPhoneNumberTypeToggle),
  );
  const s3ConfigResponse = useAppSelector(selectS3Response);
  return useMemo(
    () => ({
      profileResponse,
      guestUserProfile,
      phoneNumberV2,
      keepPhoneField,
      s3ConfigResponse,
      countryIso: s3ConfigResponse?.country?.iso?.toUpperCase() ?? '',
      phoneNumberValidation: Boolean(s3ConfigResponse?.phoneNumberValidation?.status),
    }),
    [profileResponse, guestUserProfile, phoneNumberV2, keepPhoneField, s3ConfigResponse],
  );
}
