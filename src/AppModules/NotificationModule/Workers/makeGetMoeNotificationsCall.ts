import { call } from 'typed-redux-saga';
import { addOnPushNotificationReceived } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import {
  selectBrazeNotificationList,
  selectLatestMoeNotificationId,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { marketingInbox } from '#/platform/services/marketingInbox';
import { UNAVAILABLE } from '#/platform/services/recorder';
import { updateLatestCampaignIdAction } from '../NotificationActions';
import { convertArrayToObject } from '../Utils/keyedLists';
import { saveCampaignNotificationPayload } from '../Utils/marketingRows';

/** Takes over what the marketing service has delivered since the last time. */
export function* makeGetMoeNotificationsCall() {
  const inbox = yield* call(marketingInbox.fetch);
  if (inbox === UNAVAILABLE) return;
  const { messages } = inbox;
  const held = convertArrayToObject(yield* select(selectBrazeNotificationList));
  const latest = yield* select(selectLatestMoeNotificationId);
  const newest = messages[0]?.campaignId;
  if (!isValidString(newest) || String(newest) === String(latest)) return;
  for (const message of messages) {
    const row = saveCampaignNotificationPayload(held, message);
    if (row) yield* put(addOnPushNotificationReceived(row));
  }
  yield* put(updateLatestCampaignIdAction(String(newest)));
}
