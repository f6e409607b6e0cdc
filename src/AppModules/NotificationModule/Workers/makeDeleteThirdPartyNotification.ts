import type { deleteThirdPartyNotification } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectLatestMoeNotificationId } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { marketingInbox } from '#/platform/services/marketingInbox';
import { NOTIFICATION_TYPE } from '../NotificationActions';

/** The row has left the list already; this deletes the message behind it. */
export default function* makeDeleteThirdPartyNotification({
  id,
  payload: { moengageData },
}: ReturnType<typeof deleteThirdPartyNotification>) {
  if (!moengageData) return;
  try {
    // Without the newest campaign's id the next fetch looks at the whole inbox again.
    const newest = yield* select(selectLatestMoeNotificationId);
    if (String(id) === String(newest))
      yield* put({ type: NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID, id: '' });
    marketingInbox.delete(moengageData);
    showInfoMessage(LOCALIZATION_STRINGS.DELETE_SUCCESS);
  } catch {
    showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  }
}
