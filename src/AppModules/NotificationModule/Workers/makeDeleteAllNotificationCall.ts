import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { type clearAllNotificationAction, NOTIFICATION_TYPE } from '../NotificationActions';
import { NotificationNetwork } from '../NotificationNetwork';
import { isDone } from '../Utils/isDone';
import { makeDeleteAllThirdPartyNotifications } from './makeDeleteAllThirdPartyNotifications';

const {
  makeDeleteAllNotificationCall: ofTakeaway,
  makeDeleteAllNotificationCallForYumvia: ofDevice,
} = NotificationNetwork;

export default function* makeDeleteAllNotificationCall(
  action: ReturnType<typeof clearAllNotificationAction>,
) {
  // The service keeps nothing for a device without a token.
  if (!isValidString(action.token)) {
    yield* makeDeleteAllThirdPartyNotifications();
    return;
  }
  try {
    const answer = yield* apiCall(isCustomerApp() ? ofTakeaway : ofDevice, action);
    if (!isDone(answer)) {
      showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
      return;
    }
    yield* makeDeleteAllThirdPartyNotifications();
    yield* put({ type: NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION_SUCCESS });
    showInfoMessage(LOCALIZATION_STRINGS.DELETED_ALL_NOTIFICATION);
  } catch (failure) {
    showErrorMessage(failure);
  }
}
