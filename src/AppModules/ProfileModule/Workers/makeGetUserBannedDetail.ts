import {
  handleAsGuestAction,
  resetLoginLoadingAction,
  startSocialLoginLoadingAction,
} from '#/AppModules/AuthModule/AuthActions';
import { updatePaymentMode } from '#/AppModules/BasketModule/Workers/updatePaymentMode';
import { setGuestUserProfileInfo } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectEnvConfig,
  selectHasUserLoggedIn,
  selectMobileAuthRedirection,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getPhoneNumberWithCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import {
  type checkUserBannedAction,
  hideGuestButtonLoaderAction,
  saveGuestProfileAction,
  showGuestButtonLoaderAction,
} from '../ProfileActions';
import type { CustomerStatus, UserProfile } from '../ProfileModels';
import { ProfileNetwork } from '../ProfileNetwork';
import { extractPhoneNumber } from '../Utils/extractPhoneNumber';
import { getCountryISO } from '../Utils/phoneNumbers';
import { CUSTOMER_STATUS, showGuestFailure } from './guestStatus';
import { leaveGuestForm } from './leaveGuestForm';
import { rememberGuest } from './rememberGuest';

type Guest = ReturnType<typeof checkUserBannedAction>;

const toldOf = ({ firstName, lastName, phone, email }: Guest) => ({
  firstName,
  lastName,
  phone,
  email,
});

function* askStatus(guest: Guest) {
  const storeId = yield* select(selectStoreId);
  const store = yield* select(selectStoreConfigResponse);
  return yield* apiCall(ProfileNetwork.makeGetIsUserBanned, {
    envConfig: yield* select(selectEnvConfig),
    store_id: isValidString(storeId) ? Number(storeId) : undefined,
    email: guest.email,
    phone: guest.phone,
    host: store?.host || '',
  });
}

function* letOrder(guest: Guest, answer: CustomerStatus, fullNumber: string) {
  yield* put(handleAsGuestAction(true));
  const { redirectScreen, redirectParams } = yield* select(selectMobileAuthRedirection);
  const { phone, email, firstName: first_name, lastName: last_name } = guest;
  const profile: UserProfile = { ...answer, phone, email, first_name, last_name };
  yield* put(saveGuestProfileAction({ ...profile, ...extractPhoneNumber(profile) }));
  trackEvent(SEGMENT_EVENTS.GUEST_SIGN_IN_SUCCESS, { ...toldOf(guest), phone: fullNumber });
  setGuestUserProfileInfo(profile, yield* select(selectCountryIso));
  const isGroupOrder = redirectScreen === SCREEN_OPTIONS.GROUP_ORDERING.route_name;
  if (isGroupOrder || redirectParams?.isGroupOrderRedirect)
    yield* put(redirectRouteAction(SCREEN_OPTIONS.MENU_SCREEN.route_name, null));
  yield* beside(updatePaymentMode);
  yield* leaveGuestForm(guest);
}

function* handleBannedCustomer(answer: CustomerStatus, guest: Guest) {
  const region = (yield* select(selectCountryIso)) ?? '';
  const countryIso = guest.countryISO || getCountryISO(guest.phone, region);
  const fullNumber = getPhoneNumberWithCode({ phone: guest.phone, countryIso });
  if (answer.customerStatus === CUSTOMER_STATUS.ACTIVE) {
    yield* letOrder(guest, answer, fullNumber);
    return;
  }
  const isBanned = answer.customerStatus === CUSTOMER_STATUS.BANNED;
  const reason = isBanned ? LOCALIZATION_STRINGS.BAN_CUSTOMER_DESCRIPTION : undefined;
  if (isBanned) {
    const told = { ...toldOf(guest), phone: fullNumber, reason };
    trackEvent(SEGMENT_EVENTS.GUEST_SIGN_IN_FAILURE, told);
  }
  showFailedPress(reason);
}

/** Lets somebody go on as a guest, unless he is banned. */
export function* makeGetUserBannedDetail(guest: Guest) {
  yield* put(startSocialLoginLoadingAction());
  yield* put(showGuestButtonLoaderAction());
  try {
    const answer = yield* askStatus(guest);
    yield* rememberGuest(guest);
    // Who got tired of waiting and signed in orders with his account.
    if (!(yield* select(selectHasUserLoggedIn))) yield* handleBannedCustomer(answer ?? {}, guest);
  } catch (failure) {
    const reason = showGuestFailure(failure);
    trackEvent(SEGMENT_EVENTS.GUEST_SIGN_IN_FAILURE, { ...toldOf(guest), reason: reason ?? '' });
  }
  yield* put(resetLoginLoadingAction());
  yield* put(hideGuestButtonLoaderAction());
}
