/*
 * Sends the device's token to the service and puts the result into the store. The inner generator
 * collects the host and the user and returns the service's outcome. The exported one accepts
 * nothing but success, so a refused registration, a missing host and a failed request all end in
 * the same error flag.
 */
import { refreshOpenInbox } from '#/AppModules/NotificationModule/Utils/refreshOpenInbox';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectPushNotificationHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import {
  type deviceRegistrationAction,
  deviceRegistrationFailureAction,
  deviceRegistrationSuccessAction,
} from '../PushNotificationActions';
import { deviceRegistration } from '../PushNotificationNetwork';

function* register(token: string | null) {
  const host = yield* select(selectPushNotificationHost);
  // Apps other than Yumvia's have to name their host. Without one nothing is sent, and the
  // undefined outcome counts as a failure.
  if (!isYumviaApp() && !isValidString(host)) return undefined;
  // Read at the time of the call, not taken from the action, so the same token can pass from a
  // user to nobody.
  const customer_id = yield* select(selectUserID);
  const request = { token, host, customer_id };
  const answer = yield* apiCall(deviceRegistration.makePostDeviceRegistrationCall, request);
  return answer?.outcome;
}

/** Ties the device to the user of the moment, or to nobody. */
export function* makePostDeviceRegistrationCall({
  token,
}: ReturnType<typeof deviceRegistrationAction>) {
  try {
    const outcome = yield* register(token);
    if (outcome !== Constants.SUCCESS) throw unreadableAnswer();
    yield* put(deviceRegistrationSuccessAction(outcome));
    // The service answers for the device's inbox from now on.
    refreshOpenInbox();
  } catch (failure) {
    reportUnexpected(failure);
    // The flag is what `registerAgain` looks for when the connection is back.
    yield* put(deviceRegistrationFailureAction(true));
  }
}
