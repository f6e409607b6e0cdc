/*
 * Connects the inbox actions with their workers, which are loaded through a dynamic import. Single
 * deletions run under a policy of their own, so that several rows can be deleted side by side.
 */
import { PUSH_NOTIFICATION_TYPE } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest } from '#/K3VBaseModule/Store/policies';
import { NOTIFICATION_TYPE } from './NotificationActions';

/**
 * Workers are picked by their export names in NotificationWorkers, so the strings below must match
 * those names.
 */
export const notificationWorkers = late(() => import('./NotificationWorkers'));

export function* NotificationSaga() {
  yield* latest(
    NOTIFICATION_TYPE.GET_NOTIFICATION,
    notificationWorkers('makeGetNotificationsCall'),
  );
  // A delete that was cancelled could neither tell of its failure nor bring its row back.
  yield* every(
    NOTIFICATION_TYPE.DELETE_NOTIFICATION,
    notificationWorkers('makeDeleteNotificationCall'),
  );
  yield* latest(
    NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION,
    notificationWorkers('makeDeleteAllNotificationCall'),
  );
  yield* latest(
    NOTIFICATION_TYPE.GET_MOE_NOTIFICATION,
    notificationWorkers('makeGetMoeNotificationsCall'),
  );
  // This action belongs to the push notification module, though its worker lives here.
  yield* latest(
    PUSH_NOTIFICATION_TYPE.DELETE_BRAZE_NOTIFICATION,
    notificationWorkers('makeDeleteThirdPartyNotification'),
  );
}
