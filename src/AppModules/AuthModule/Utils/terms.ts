import type { RootState } from '#/App/rootReducer';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
  navigationRef,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { isOverlay, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectSignIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { onNotAgreedGDPRAction } from '../AuthActions';

const AGREEMENT = SCREEN_OPTIONS.AGREEMENT.route_name;

/** Who reads a policy may still agree. */
const STILL_HERE: readonly string[] = [
  AGREEMENT,
  SCREEN_OPTIONS.TERMS_AND_CONDITIONS.route_name,
  SCREEN_OPTIONS.TERMS_OF_USE.route_name,
  SCREEN_OPTIONS.PRIVACY_POLICY.route_name,
];

const isToAgree = (state: RootState) => selectSignIn(state) === 'agreeing';

/**
 * Who has left the terms without agreeing goes on as nobody: the sign-in has opened a session, which
 * the app would use although it shows nobody as signed in.
 */
export function forgetWhoTurnedAway() {
  const { dispatch, getState } = getStore();
  if (!isToAgree(getState())) return;
  const page = getCurrentPageFromNavigation();
  if (page && !STILL_HERE.includes(page) && !isOverlay(page)) dispatch(onNotAgreedGDPRAction());
}

/** Until the terms are agreed to or left, which somebody may do before their page has loaded. */
export function watchTerms() {
  const { getState } = getStore();
  if (!isToAgree(getState())) return;
  const stop = navigationRef.addListener('state', () => {
    forgetWhoTurnedAway();
    if (!isToAgree(getState())) stop();
  });
}

export function showTerms(params: ParamsOf<'agreement'>) {
  handleNavigation(AGREEMENT, params);
  watchTerms();
}
