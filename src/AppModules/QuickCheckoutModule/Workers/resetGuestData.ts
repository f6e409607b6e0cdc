import { resetDeliveryAddress } from '#/AppModules/AddressModule/AddressActions';
import { guestPostUserRequestAction } from '#/AppModules/AddressModule/AddressResultActions';
import {
  resetGuestUserAction,
  resetGuestUserTokenAction,
} from '#/AppModules/AuthModule/AuthActions';
import {
  type resetAllGuestDetailsAction,
  resetGuestProfileAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import { put } from '#/K3VBaseModule/Store/effects';

/** Whoever uses the app is no guest any more. */
export function* resetGuestData({
  fromTrackingScreen,
}: ReturnType<typeof resetAllGuestDetailsAction>) {
  yield* put(fromTrackingScreen ? resetDeliveryAddress() : resetGuestUserTokenAction());
  yield* put(resetGuestUserAction());
  yield* put(resetGuestProfileAction());
  yield* put(guestPostUserRequestAction());
}
