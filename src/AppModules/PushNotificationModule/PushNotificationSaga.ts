import { takeLatest } from 'typed-redux-saga';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { UPDATE_CONNECTION_STATUS } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { guarded, late } from '#/K3VBaseModule/Store/late';
import { PUSH_NOTIFICATION_TYPE } from './PushNotificationActions';
import { registerAgain } from './Workers/registerAgain';
import { registerForNobody } from './Workers/registerForNobody';

export function* pushNotificationSaga() {
  yield* takeLatest(
    PUSH_NOTIFICATION_TYPE.POST_DEVICE_REGISTRATION,
    late(() => import('./Workers/makePostDeviceRegistrationCall')),
  );
  // Both also have to run without a connection, when no code can be fetched.
  yield* takeLatest(AUTH_TYPE.SET_LOGOUT_ACTION, guarded(registerForNobody));
  yield* takeLatest(UPDATE_CONNECTION_STATUS, guarded(registerAgain));
}
