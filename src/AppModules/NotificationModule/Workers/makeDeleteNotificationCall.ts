/*
 * Deletes one service row whose id the reducer has already put among the hidden ones. The result
 * goes back as a deleted or a not-deleted action, and either takes the id off that list again.
 * After a success the current page is fetched anew, because the later rows have moved up by one.
 */
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUnanswered, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import {
  type deleteNotificationAction,
  getNotificationsAction,
  notificationDeletedAction,
  notificationNotDeletedAction,
} from '../NotificationActions';
import { NotificationNetwork } from '../NotificationNetwork';
import { selectCurrentPage } from '../NotificationSelectors';
import { fetchPage } from './fetchPage';

type Deletion = ReturnType<typeof deleteNotificationAction>;

/**
 * Reads page after page until the id turns up or the last page is done. With a last_page of 3 and
 * no match it reads 1, 2 and 3 and returns false; with 0, which readPage gives for a missing
 * number, it stops after page 1. An error from fetchPage ends the search and reaches the caller.
 */
function* isStillListed(deletion: Deletion) {
  for (let page = 1; ; page++) {
    const { data, last_page } = yield* fetchPage(deletion, page);
    if (data.some(({ id }) => id === deletion.id)) return true;
    if (page >= last_page) return false;
  }
}

function* deleteAtService(deletion: Deletion) {
  const build = isCustomerApp()
    ? NotificationNetwork.makeDeleteNotificationCall
    : NotificationNetwork.makeDeleteNotificationCallForYumvia;
  try {
    const answer = yield* apiCall(build, deletion);
    if (answer?.outcome !== Constants.SUCCESS) throw unreadableAnswer();
  } catch (failure) {
    // Without an answer only the service knows whether it was done.
    if (!isUnanswered(failure) || (yield* isStillListed(deletion))) throw failure;
  }
}

/** The row is hidden already; it goes for good, or comes back. */
export function* makeDeleteNotificationCall(deletion: Deletion) {
  const { id, host, token } = deletion;
  try {
    yield* deleteAtService(deletion);
  } catch (failure) {
    // Without this action the id would stay among the hidden ones, and a row that the service
    // still has would not show again.
    yield* put(notificationNotDeletedAction(id));
    showFailedPress(failure);
    return;
  }
  // Placed after the try, so that an error from here on can't report a finished deletion as
  // failed.
  yield* put(notificationDeletedAction(id));
  showInfoMessage(LOCALIZATION_STRINGS.DELETE_SUCCESS);
  // The last page takes in the row that moved up, and the list stays where it is.
  yield* put(getNotificationsAction(host, token, yield* select(selectCurrentPage)));
}
