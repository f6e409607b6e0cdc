import { call } from 'typed-redux-saga';
import { addOnPushNotificationReceived } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import {
  selectBrazeNotificationList,
  selectLatestMoeNotificationId,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { marketingInbox } from '#/platform/services/marketingInbox';
import { NOTIFICATION_TYPE } from '../NotificationActions';
import { convertArrayToObject, saveCampaignNotificationPayload } from '../Utils/inboxRows';

/** Takes over what the marketing service has delivered since the last time. */
export default function* makeGetMoeNotificationsCall() {
  try {
    const { messages } = yield* call(marketingInbox.fetch);
    const held = convertArrayToObject(yield* select(selectBrazeNotificationList));
    const latest = yield* select(selectLatestMoeNotificationId);
    const newest = messages[0]?.campaignId;
    if (!isValidString(newest) || String(newest) === String(latest)) return;
    for (const message of messages) {
      const row = saveCampaignNotificationPayload(held, message);
      if (row) yield* put(addOnPushNotificationReceived(row));
    }
    yield* put({ type: NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID, id: String(newest) });
  } catch {
    // The inbox shows what it has.
  }
}
