/*
 * Puts the profile from the server into the store and tells analytics whose it is. The analytics
 * ids are set first, then the web customer app moves to the menu, and only then is the profile
 * stored. The caller gets back the profile with its phone fields filled in.
 */
import { addLocalAddressToUser } from '#/AppModules/AddressModule/Workers/addLocalAddressToUser';
import { getProfileSuccessAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { extractPhoneNumber } from '#/AppModules/ProfileModule/Utils/extractPhoneNumber';
import { fbUserId } from '#/K3VBaseModule/Analytics/FacebookEvents';
import { logLoginAnalytics, setUserId } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { Redirection } from './redirection';

/** Somebody who paid without an account got one by it. */
function* greetVerifiedUser(profile: UserProfile) {
  // `user_id` and `method` follow the spread, so they win over fields of the same name in the
  // profile.
  logLoginAnalytics(profile, yield* select(selectCountryIso), SEGMENT_EVENTS.LOGIN_SUCCESS, {
    ...profile,
    user_id: profile.id,
    method: ProfileConstants.VERIFIED_USER,
  });
  yield* addLocalAddressToUser();
}

/** From here on the user counts as signed in. */
export function* storeProfile(answer: UserProfile, { redirectParams }: Redirection) {
  setUserId(answer, yield* select(selectCountryIso));
  fbUserId(answer.id);
  // What `extractPhoneNumber` returns replaces fields of the same name in the answer; the store
  // and the caller get this merged copy.
  const profile = { ...answer, ...extractPhoneNumber(answer) };
  // Missing `redirectParams` count as not coming from that flow, so the menu opens then too.
  if (isWeb() && isCustomerApp() && !redirectParams?.isFromVerifiedUser)
    handleNavigation(SCREEN_OPTIONS.MENU_SCREEN.route_name);
  yield* put(getProfileSuccessAction(profile));
  if ((yield* select()).verifiedUserState.isIcConvertedGuestUser) yield* greetVerifiedUser(profile);
  return profile;
}
