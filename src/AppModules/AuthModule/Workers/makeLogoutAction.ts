import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getAccessTokenWithTokenType } from '#/K3VBaseModule/Session/SessionSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { clearDeliveredNotifications } from '#/platform/services/push';
import { resetSavedAddressAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { invalidateAccessTokenAction, type onLogoutAction, setLogoutAction } from '../AuthActions';

interface Logout extends ReturnType<typeof onLogoutAction> {
  readonly isFromDeleteAction?: boolean;
  /** The back end ended the session itself: there is no token left to invalidate. */
  readonly fromSessionTimeout?: boolean;
  readonly accessToken?: string | null;
}

export function* makeLogoutAction(action: Logout) {
  const accessToken = action.accessToken ?? (yield* select(getAccessTokenWithTokenType));
  const wasSignedIn = yield* select(selectHasUserLoggedIn);
  yield* put(setLogoutAction());
  try {
    if (wasSignedIn && !action.isFromDeleteAction && !action.fromSessionTimeout)
      yield* put(invalidateAccessTokenAction(accessToken));
    clearDeliveredNotifications();
    yield* put(redirectRouteAction(SCREEN_OPTIONS.HOME.route_name, null));
    yield* put(resetSavedAddressAction());
  } catch (failure) {
    showErrorMessage(failure);
  }
}
