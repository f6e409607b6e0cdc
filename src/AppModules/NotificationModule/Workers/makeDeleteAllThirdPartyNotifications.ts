/*
 * Deletes the marketing message behind each row, then has the rows dropped and the newest campaign
 * id reset. If a delete throws, the error goes to the caller and neither action is sent. Without
 * rows it ends at once and leaves the campaign id alone.
 */
import { deleteAllPushNotificationReceived } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { selectBrazeNotificationList } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { marketingInbox } from '#/platform/services/marketingInbox';
import { updateLatestCampaignIdAction } from '../NotificationActions';

/** The rows go last: they stay when the marketing service fails. */
export function* makeDeleteAllThirdPartyNotifications() {
  const rows = yield* select(selectBrazeNotificationList);
  if (rows.length === 0) return;
  for (const { moengageData } of rows) {
    if (moengageData) marketingInbox.delete(moengageData);
  }
  yield* put(deleteAllPushNotificationReceived());
  yield* put(updateLatestCampaignIdAction(''));
}
