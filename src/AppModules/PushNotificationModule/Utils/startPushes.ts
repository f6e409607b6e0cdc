import { setAnalyticsPushNotification } from '#/K3VBaseModule/Analytics/UserAttributes';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { helpDesk } from '#/platform/services/helpDesk';
import { pushService } from '#/platform/services/push';
import { register } from '#/platform/services/push/registerServiceWorker';
import { deviceRegistrationAction, resetErrorAction } from '../PushNotificationActions';
import { receiveInBackground, receiveInFront } from './receivePushes';
import { redirectFromNotification } from './redirectFromNotification';

const TOKEN_PAUSE_MS = 5000;

const reportTokenFailure = (failure: unknown) => console.error('Error fetching FCM token', failure);

function callDeviceRegistrationAction(token: string) {
  const { dispatch } = getStore();
  dispatch(resetErrorAction());
  dispatch(deviceRegistrationAction(token));
  try {
    helpDesk.setPushNotificationToken(token);
  } catch {
    // Only its own messages are lost.
  }
}

/** The service may need a while until it has a token, so it is asked until it has. */
function getDeviceToken() {
  setTimeout(async () => {
    try {
      const token = await pushService().token();
      if (!token) {
        getDeviceToken();
        return;
      }
      callDeviceRegistrationAction(token);
      setAnalyticsPushNotification(token);
    } catch (failure) {
      reportTokenFailure(failure);
    }
  }, TOKEN_PAUSE_MS);
}

/** False when the person has to allow notifications in the device's settings. */
async function askPermission(): Promise<boolean> {
  const push = pushService();
  try {
    const isAllowed = (await push.requestPermission()) || (await push.hasPermission());
    if (isAllowed) getDeviceToken();
    return isAllowed;
  } catch (failure) {
    reportTokenFailure(failure);
    return true;
  }
}

/** Once a start. */
export async function startPushes(onNotAllowed: () => void) {
  if (isWeb()) register();
  if (!(await askPermission())) onNotAllowed();
  const push = pushService();
  push.listen({
    onMessage: receiveInFront,
    onBackgroundMessage: receiveInBackground,
    onOpened: ({ data }) => redirectFromNotification(data),
    onLocalTap: redirectFromNotification,
  });
  await redirectFromNotification((await push.opening())?.data);
}
