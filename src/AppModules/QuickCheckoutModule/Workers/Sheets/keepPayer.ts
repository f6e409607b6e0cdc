import {
  saveGuestProfileAction,
  updateDineInUserProfileAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { getCountryISO } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import { rememberGuest } from '#/AppModules/ProfileModule/Workers/rememberGuest';
import { setIcConvertedGuestUserAction } from '#/AppModules/VerifiedUserModule/VerifiedUserActions';
import { setGuestUserProfileInfo } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { selectCountryIso, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getPhoneNumberWithCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { SheetResult } from '#/platform/services/walletSheets/types';
import { constructGuestProfile } from '../../Utils/constructGuestProfile';

function* greetGuest(guest: UserProfile) {
  const { first_name: firstName, last_name: lastName, email, phone } = guest;
  const region = yield* select(selectCountryIso);
  const countryIso = getCountryISO(phone, region ?? '');
  trackEvent(SEGMENT_EVENTS.GUEST_SIGN_IN_SUCCESS, {
    first_name: firstName,
    last_name: lastName,
    phone: getPhoneNumberWithCode({ phone, countryIso }),
    email,
  });
  setGuestUserProfileInfo(guest, region);
  yield* rememberGuest({ firstName, lastName, phone, email });
}

/**
 * Whoever the wallet names is a guest from now on, or the guest at the table, of whom something may
 * be known. Answers his number in the form in which it is kept.
 */
export function* keepPayer(
  profileData: UserProfile,
  { phoneNumber, lastName }: SheetResult,
  atTable: UserProfile | null | undefined,
) {
  const s3ConfigResponse = yield* select(selectS3Response);
  const { phone, last_name } = atTable ?? profileData;
  const known = { profileData, phone, last_name, phoneNumber, lastName, s3ConfigResponse };
  const guest = constructGuestProfile(known);
  if (atTable === undefined) {
    yield* put(saveGuestProfileAction(guest));
    yield* put(setIcConvertedGuestUserAction(true));
    yield* greetGuest(guest);
  } else {
    yield* put(updateDineInUserProfileAction(guest));
  }
  return guest.phone ?? '';
}
