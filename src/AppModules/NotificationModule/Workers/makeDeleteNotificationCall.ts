import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { deleteNotificationAction } from '../NotificationActions';
import { NotificationNetwork } from '../NotificationNetwork';
import { isDone } from '../Utils/isDone';
import makeGetNotificationsCall from './makeGetNotificationsCall';

const { makeDeleteNotificationCall: ofTakeaway, makeDeleteNotificationCallForYumvia: ofDevice } =
  NotificationNetwork;

/** The row has left the list already; what the service still holds is loaded again, also after a refusal. */
export default function* makeDeleteNotificationCall(
  action: ReturnType<typeof deleteNotificationAction>,
) {
  try {
    const answer = yield* apiCall(isCustomerApp() ? ofTakeaway : ofDevice, action);
    if (isDone(answer)) showInfoMessage(LOCALIZATION_STRINGS.DELETE_SUCCESS);
    else showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    showErrorMessage(failure);
  }
  yield* makeGetNotificationsCall({ host: action.host, token: action.token, page: 1 });
}
