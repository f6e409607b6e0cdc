import { setEnteredEmail } from '#/K3VBaseModule/AppState/StartupActions';
import {
  getCurrentPageFromNavigation,
  handleGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { put, select } from '#/K3VBaseModule/Store/effects';

/** The page opens with the press and says that a link was mailed. Where none was, one asks again. */
export function* leaveWithoutLink() {
  if (yield* select(({ authState }) => authState.magicLinkToken)) return;
  if (getCurrentPageFromNavigation() === SCREEN_OPTIONS.EMAIL_CONFIRMATION.route_name)
    handleGoBack();
  // Beneath another page it closes as soon as somebody comes back, since it has no address then.
  else yield* put(setEnteredEmail(null));
}
