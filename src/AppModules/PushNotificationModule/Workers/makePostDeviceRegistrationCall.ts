import { refreshOpenInbox } from '#/AppModules/NotificationModule/Utils/loadInbox';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectPushNotificationHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { PUSH_NOTIFICATION_TYPE } from '../PushNotificationActions';
import { deviceRegistration } from '../PushNotificationNetwork';

function* register(token: string | null) {
  const host = yield* select(selectPushNotificationHost);
  if (!isYumviaApp() && !isValidString(host)) return undefined;
  const customer_id = yield* select(selectUserID);
  const request = { token, host, customer_id };
  const answer = yield* apiCall(deviceRegistration.makePostDeviceRegistrationCall, request);
  return answer?.outcome;
}

/** Ties the device to the user of the moment, or to nobody. */
export default function* makePostDeviceRegistrationCall({
  token,
}: {
  readonly token: string | null;
}) {
  const { DEVICE_REGISTRATION_SUCCESS, DEVICE_REGISTRATION_FAILURE } = PUSH_NOTIFICATION_TYPE;
  try {
    const outcome = yield* register(token);
    if (outcome !== Constants.SUCCESS) throw outcome;
    yield* put({ type: DEVICE_REGISTRATION_SUCCESS, payload: outcome });
    // The service answers for the device's inbox from now on.
    refreshOpenInbox();
  } catch {
    yield* put({ type: DEVICE_REGISTRATION_FAILURE, payload: true });
  }
}
