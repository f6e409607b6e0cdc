import { delay } from 'typed-redux-saga';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { UPDATE_CONNECTION_STATUS } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { put } from '#/K3VBaseModule/Store/effects';
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { noDeviceTokenAction, PUSH_NOTIFICATION_TYPE } from './PushNotificationActions';
import { registerAgain } from './Workers/registerAgain';
import { registerForNobody } from './Workers/registerForNobody';

// The start runs this, so it comes alone.
const registration = late(() => import('./Workers/makePostDeviceRegistrationCall'));

/** A question for permission may stay unanswered, and a service may never give a token. */
const TOKEN_PATIENCE_MS = 15_000;

export function* pushNotificationSaga() {
  yield* latest(
    PUSH_NOTIFICATION_TYPE.POST_DEVICE_REGISTRATION,
    registration('makePostDeviceRegistrationCall'),
    'background',
  );
  // Both also have to run without a connection, when no code can be fetched.
  yield* latest(AUTH_TYPE.SET_LOGOUT_ACTION, registerForNobody);
  yield* latest(UPDATE_CONNECTION_STATUS, registerAgain);
  yield* delay(TOKEN_PATIENCE_MS);
  yield* put(noDeviceTokenAction());
}
