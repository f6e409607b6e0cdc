import { selectPushNotificationToken } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { deviceRegistrationAction } from '../PushNotificationActions';

/** A shared phone must not go on showing the pushes of whoever has signed out. */
export function* registerForNobody() {
  const token = yield* select(selectPushNotificationToken);
  if (token) yield* put(deviceRegistrationAction(token));
}
