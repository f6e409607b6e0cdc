import { encodeData } from '#/AppModules/MenuModule/Utils/encodeData';
import {
  saveGuestProfileAction,
  updateDineInUserProfileAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { getCountryISO } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import { setIcConvertedGuestUserAction } from '#/AppModules/VerifiedUserModule/VerifiedUserActions';
import { setGuestUserProfileInfo } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setGuestLoginDataAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { isGuestDetailsAutoFillEnable } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { selectCountryIso, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getPhoneNumberWithCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { SheetResult } from '#/platform/services/walletSheets/types';
import { constructGuestProfile } from '../../Utils/constructGuestProfile';

/** The next guest form begins with these details. */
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
  if (yield* select(isGuestDetailsAutoFillEnable))
    yield* put(setGuestLoginDataAction(encodeData({ firstName, lastName, phone, emailId: email })));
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
