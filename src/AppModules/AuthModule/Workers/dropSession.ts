import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  handleAsGuestAction,
  onNotAgreedGDPRAction,
  setGuestUserTokenAction,
  setGuestUserTokenFromRoute,
} from '../AuthActions';

/** With the session, a guest's next order would go to the account; but he still follows his last one. */
export function* dropSession() {
  const { guestUser, guestUserToken, guestOrders, guestUserTokenFromRoute } = (yield* select())
    .authState;
  yield* put(onNotAgreedGDPRAction());
  yield* put(handleAsGuestAction(guestUser));
  yield* put(setGuestUserTokenAction(guestUserToken, guestOrders));
  yield* put(setGuestUserTokenFromRoute(guestUserTokenFromRoute));
}
