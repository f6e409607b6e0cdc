import { PUSH_NOTIFICATION_TYPE } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectBrazeNotificationList } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { marketingInbox } from '#/platform/services/marketingInbox';
import { NOTIFICATION_TYPE } from '../NotificationActions';

export function* makeDeleteAllThirdPartyNotifications() {
  const rows = yield* select(selectBrazeNotificationList);
  if (rows.length === 0) return;
  try {
    yield* put({ type: PUSH_NOTIFICATION_TYPE.DELETE_ALL_BRAZE_NOTIFICATION });
    for (const { moengageData } of rows) {
      if (moengageData) marketingInbox.delete(moengageData);
    }
    yield* put({ type: NOTIFICATION_TYPE.UPDATE_LATEST_CAMPAIGN_ID, id: '' });
    showInfoMessage(LOCALIZATION_STRINGS.DELETED_ALL_NOTIFICATION);
  } catch {
    showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  }
}
