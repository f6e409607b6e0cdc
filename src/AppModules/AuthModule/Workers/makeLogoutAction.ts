import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getAccessTokenWithTokenType } from '#/K3VBaseModule/Session/SessionSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { clearDeliveredNotifications } from '#/platform/services/push';
import { TAKEAWAY_SEARCH_LIST_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { AUTH_TYPE } from '../AuthActions';

interface Logout {
  readonly isFromDeleteAction?: boolean;
  /** The back end ended the session itself: there is no token left to invalidate. */
  readonly fromSessionTimeout?: boolean;
  readonly accessToken?: string | null;
}

export default function* makeLogoutAction(action: Logout) {
  const accessToken = action.accessToken ?? (yield* select(getAccessTokenWithTokenType));
  const wasSignedIn = yield* select(selectHasUserLoggedIn);
  yield* put({ type: AUTH_TYPE.SET_LOGOUT_ACTION });
  try {
    if (wasSignedIn && !action.isFromDeleteAction && !action.fromSessionTimeout)
      yield* put({ type: AUTH_TYPE.IN_VALIDATE_ACCESS_TOKEN, accessToken });
    clearDeliveredNotifications();
    yield* put(redirectRouteAction(SCREEN_OPTIONS.HOME.route_name, null));
    yield* put({ type: TAKEAWAY_SEARCH_LIST_TYPE.RESET_SAVED_ADDRESS });
  } catch (failure) {
    showErrorMessage(failure);
  }
}
