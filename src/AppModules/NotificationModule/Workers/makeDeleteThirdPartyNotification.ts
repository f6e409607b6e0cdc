/*
 * Deletes the marketing message behind a single row that the list has already dropped. When the
 * marketing service throws, the row is put back and the failure shown. A campaign id reset on the
 * way stays reset even then.
 */
import {
  addOnPushNotificationReceived,
  type deleteThirdPartyNotification,
} from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectLatestMoeNotificationId } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { marketingInbox } from '#/platform/services/marketingInbox';
import { updateLatestCampaignIdAction } from '../NotificationActions';

/** The row has left the list already; this deletes the message behind it. */
export function* makeDeleteThirdPartyNotification({
  id,
  payload: row,
}: ReturnType<typeof deleteThirdPartyNotification>) {
  // A row without its message leaves nothing to delete, so the run ends without telling the user
  // anything.
  if (!row.moengageData) return;
  const newest = yield* select(selectLatestMoeNotificationId);
  // Both ids are compared as text, so 12 and '12' count as the same campaign.
  if (String(id) === String(newest)) yield* put(updateLatestCampaignIdAction(''));
  try {
    marketingInbox.delete(row.moengageData);
    showInfoMessage(LOCALIZATION_STRINGS.DELETE_SUCCESS);
  } catch (failure) {
    yield* put(addOnPushNotificationReceived(row));
    showFailedPress(failure);
  }
}
