import { takeLatest } from 'typed-redux-saga';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { late } from '#/K3VBaseModule/Store/late';
import { PUSH_NOTIFICATION_TYPE } from './PushNotificationActions';

export function* pushNotificationSaga() {
  yield* takeLatest(
    PUSH_NOTIFICATION_TYPE.POST_DEVICE_REGISTRATION,
    late(() => import('./Workers/makePostDeviceRegistrationCall')),
  );
  yield* takeLatest(
    AUTH_TYPE.SET_LOGOUT_ACTION,
    late(() => import('./Workers/registerForNobody')),
  );
}
