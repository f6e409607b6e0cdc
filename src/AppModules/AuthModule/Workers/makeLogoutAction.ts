/*
 * Signs the user out in an order that matters: what is needed of the old session is read first,
 * then the state is reset, and the cleaning up comes last. Token, login type and basket are taken
 * early because the reset may remove them. The action's flags tell how the session ended, which
 * decides whether a token is invalidated and whether a basket is kept. A failure while cleaning up
 * is shown, but does not bring the session back.
 */
import { selectBasketToKeep } from '#/AppModules/BasketModule/Waiting/waitingBasket';
import { resetAskForPostCodePopup } from '#/AppModules/MenuModule/Utils/resetAskForPostCodePopup';
import { clearPartnerLoginStatusAction } from '#/AppModules/PartnerLoginModule/PartnerLoginActions';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getAccessTokenWithTokenType } from '#/K3VBaseModule/Session/SessionSelectors';
import { noteDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { endLiveActivities } from '#/K3VBaseModule/Utils/LiveActivities';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { helpDesk } from '#/platform/services/helpDesk';
import { clearDeliveredNotifications } from '#/platform/services/push';
import { getYumviaTotalSavingsAction } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { resetSavedAddressAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { invalidateAccessTokenAction, type onLogoutAction, setLogoutAction } from '../AuthActions';
import { signOutOfProvider } from '../Social/signOutOfProvider';

interface Logout extends ReturnType<typeof onLogoutAction> {
  /**
   * Skips the invalidation of the token, as a timeout does, but keeps no basket by itself.
   */
  readonly isFromDeleteAction?: boolean;
  /** The back end ended the session itself: there is no token left to invalidate. */
  readonly fromSessionTimeout?: boolean;
  /**
   * Keeps the basket, as a timeout does, though the token is still invalidated.
   */
  readonly comesBack?: boolean;
  /**
   * Goes before the token in the state, which is used when this is null or left out.
   */
  readonly accessToken?: string | null;
}

/** Signs the user out at the firms that knew him, too. */
function* leaveServices(loginType: string | null) {
  signOutOfProvider(loginType);
  helpDesk.logout();
  yield* put(getYumviaTotalSavingsAction());
}

export function* makeLogoutAction(action: Logout) {
  const accessToken = action.accessToken ?? (yield* select(getAccessTokenWithTokenType));
  const { loginType } = (yield* select()).authState;
  const wasSignedIn = yield* select(selectHasUserLoggedIn);
  // A plain sign-out, without either flag, counts as leaving: null is then stored in place of a
  // basket.
  const isLeaving = !action.fromSessionTimeout && !action.comesBack;
  const basket = isLeaving ? null : yield* select(selectBasketToKeep);
  // Noted before the reset, so that sagas still waiting on a request for this user can find out
  // that he has gone.
  noteDeparture(action.fromSessionTimeout ? 'sessionEnded' : 'signedOut');
  yield* put(setLogoutAction(basket));
  yield* put(clearPartnerLoginStatusAction());
  try {
    // With nobody signed in there is no token to end and no provider to leave, but the cleaning up
    // below runs all the same.
    if (wasSignedIn) {
      if (!action.isFromDeleteAction && !action.fromSessionTimeout)
        yield* put(invalidateAccessTokenAction(accessToken));
      yield* leaveServices(loginType);
    }
    if (isAndroid()) clearDeliveredNotifications();
    endLiveActivities();
    resetAskForPostCodePopup();
    yield* put(redirectRouteAction(SCREEN_OPTIONS.HOME.route_name, null));
    yield* put(resetSavedAddressAction());
  } catch (failure) {
    showErrorMessage(failure);
  }
}
