import { deleteAllPushNotificationReceived } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { setGuestLoginDataAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { put } from '#/K3VBaseModule/Store/effects';

/** A session that ends leaves the user his messages and his guest form. Where somebody else follows, they go too. */
export function* forgetPerson() {
  yield* put(setGuestLoginDataAction(null));
  yield* put(deleteAllPushNotificationReceived());
}
