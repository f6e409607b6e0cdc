import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isOverlay, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import {
  selectHasUserLoggedIn,
  selectUserResponseWithoutConsent,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { onNotAgreedGDPRAction } from '../AuthActions';

/** Who reads a policy may still agree. */
const STILL_HERE: readonly string[] = [
  SCREEN_OPTIONS.AGREEMENT.route_name,
  SCREEN_OPTIONS.TERMS_AND_CONDITIONS.route_name,
  SCREEN_OPTIONS.TERMS_OF_USE.route_name,
  SCREEN_OPTIONS.PRIVACY_POLICY.route_name,
];

/**
 * Who has left the terms without agreeing goes on as nobody: the sign-in has opened a session, which
 * the app would use although it shows nobody as signed in.
 */
export function forgetWhoTurnedAway() {
  const { dispatch, getState } = getStore();
  const state = getState();
  if (!selectUserResponseWithoutConsent(state) || selectHasUserLoggedIn(state)) return;
  const page = getCurrentPageFromNavigation();
  if (page && !STILL_HERE.includes(page) && !isOverlay(page)) dispatch(onNotAgreedGDPRAction());
}
