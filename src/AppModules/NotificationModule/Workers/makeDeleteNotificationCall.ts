import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { deleteNotificationAction } from '../NotificationActions';
import { NotificationNetwork } from '../NotificationNetwork';
import { isDone } from '../Utils/isDone';
import makeGetNotificationsCall from './makeGetNotificationsCall';

const { makeDeleteNotificationCall: ofTakeaway, makeDeleteNotificationCallForYumvia: ofDevice } =
  NotificationNetwork;

/** The row has left the list already; what the service still holds is loaded again. */
export default function* makeDeleteNotificationCall(
  action: ReturnType<typeof deleteNotificationAction>,
) {
  const { host, token } = action;
  // The first page starts the list over, and so brings back a row that could not be deleted.
  let page = 1;
  try {
    const answer = yield* apiCall(isCustomerApp() ? ofTakeaway : ofDevice, action);
    if (isDone(answer)) {
      showInfoMessage(LOCALIZATION_STRINGS.DELETE_SUCCESS);
      // Further down, the last page takes in the row that moved up and leaves the list where it is.
      page = yield* select(({ notificationState }) => notificationState.currentPage);
    } else {
      showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
    }
  } catch (failure) {
    showErrorMessage(failure);
  }
  yield* makeGetNotificationsCall({ host, token, page });
}
