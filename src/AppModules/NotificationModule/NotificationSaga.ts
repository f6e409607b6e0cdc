import { takeLatest } from 'typed-redux-saga';
import { PUSH_NOTIFICATION_TYPE } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { late } from '#/K3VBaseModule/Store/late';
import { NOTIFICATION_TYPE } from './NotificationActions';

export function* NotificationSaga() {
  yield* takeLatest(
    NOTIFICATION_TYPE.GET_NOTIFICATION,
    late(() => import('./Workers/makeGetNotificationsCall')),
  );
  yield* takeLatest(
    NOTIFICATION_TYPE.DELETE_NOTIFICATION,
    late(() => import('./Workers/makeDeleteNotificationCall')),
  );
  yield* takeLatest(
    NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION,
    late(() => import('./Workers/makeDeleteAllNotificationCall')),
  );
  yield* takeLatest(
    NOTIFICATION_TYPE.GET_MOE_NOTIFICATION,
    late(() => import('./Workers/makeGetMoeNotificationsCall')),
  );
  yield* takeLatest(
    PUSH_NOTIFICATION_TYPE.DELETE_BRAZE_NOTIFICATION,
    late(() => import('./Workers/makeDeleteThirdPartyNotification')),
  );
}
