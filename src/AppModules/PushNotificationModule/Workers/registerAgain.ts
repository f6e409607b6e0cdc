import type { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { deviceRegistrationAction } from '../PushNotificationActions';

/** What failed without a connection is made up for once it is back. */
export function* registerAgain({
  connectionStatus,
  oldConnectionStatus,
}: ReturnType<typeof updateConnectionStatusAction>) {
  if (!connectionStatus || oldConnectionStatus) return;
  const { deviceToken, deviceRegistrationError } = yield* select(
    (state) => state.pushNotificationState,
  );
  if (deviceToken && deviceRegistrationError) yield* put(deviceRegistrationAction(deviceToken));
}
