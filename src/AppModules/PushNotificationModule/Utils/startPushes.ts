/*
 * Asks for permission, sets off the search for a token, installs the listeners and then handles
 * the push that opened the app. The first token and any later one take the same way: through the
 * store to the registration, then to the help desk and to analytics. Where no token can be had,
 * the store is told, so that the registration no longer counts as loading.
 */
import { setAnalyticsPushNotification } from '#/K3VBaseModule/Analytics/UserAttributes';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { helpDesk } from '#/platform/services/helpDesk';
import { pushService } from '#/platform/services/push';
import { register } from '#/platform/services/push/registerServiceWorker';
import { UNAVAILABLE } from '#/platform/services/recorder';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  deviceRegistrationAction,
  noDeviceTokenAction,
  resetErrorAction,
} from '../PushNotificationActions';
import { receiveInBackground, receiveInFront } from './receivePushes';
import { redirectFromNotification } from './redirectFromNotification';

const TOKEN_PAUSE_MS = 5000;

const goWithoutToken = () => getStore().dispatch(noDeviceTokenAction());

function reportTokenFailure(failure: unknown) {
  console.error('Error fetching FCM token', failure);
  goWithoutToken();
}

function callDeviceRegistrationAction(token: string) {
  const { dispatch } = getStore();
  // Has to come first: posting a token leaves an old error in place, and the new try would still
  // read as failed.
  dispatch(resetErrorAction());
  dispatch(deviceRegistrationAction(token));
  try {
    helpDesk.setPushNotificationToken(token);
  } catch (failure) {
    // Only its own messages are lost.
    reportFailure(failure);
  }
}

function takeToken(token: string) {
  callDeviceRegistrationAction(token);
  setAnalyticsPushNotification(token);
}

/** The service may need a while until it has a token, so it is asked until it has. */
function getDeviceToken() {
  // Even the first round waits five seconds, and an empty answer starts another, without a limit.
  // A failure or `UNAVAILABLE` ends the search. With the answers null, null and 'device-1', the
  // token is taken after about 15 seconds.
  setTimeout(async () => {
    try {
      const token = await pushService().token();
      if (!token) getDeviceToken();
      else if (token !== UNAVAILABLE) takeToken(token);
      else goWithoutToken();
    } catch (failure) {
      reportTokenFailure(failure);
    }
  }, TOKEN_PAUSE_MS);
}

/** Asks for permission; true when only the device's settings can still give it. */
async function isRefused(): Promise<boolean> {
  const push = pushService();
  try {
    // A request that isn't granted doesn't settle it: the permission that holds now is looked up
    // as well.
    const answer =
      (await push.requestPermission(LOCALIZATION_STRINGS.ORDERS)) || (await push.hasPermission());
    if (answer === true) getDeviceToken();
    else goWithoutToken();
    // Only a plain false counts as refused. Any other answer but true also goes without a token,
    // yet brings up no question.
    return answer === false;
  } catch (failure) {
    reportTokenFailure(failure);
    return false;
  }
}

/** Once a start. */
export async function startPushes(onNotAllowed: () => void) {
  if (isWeb()) register();
  // A refusal doesn't end the start; the listeners and the opening push still get their turn.
  if (await isRefused()) onNotAllowed();
  const push = pushService();
  push.listen({
    onMessage: receiveInFront,
    onBackgroundMessage: receiveInBackground,
    // Here the whole message arrives, while a local tap hands over the data alone.
    onOpened: ({ data }) => redirectFromNotification(data),
    onLocalTap: redirectFromNotification,
    onNewToken: takeToken,
  });
  // Comes last because it may wait for the screens, and the listeners shouldn't wait with it.
  await redirectFromNotification((await push.opening())?.data);
}
