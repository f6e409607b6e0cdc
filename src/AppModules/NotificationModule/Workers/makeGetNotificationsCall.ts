import { call, race, take } from 'typed-redux-saga';
import { showErrorMessage, showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  getNotificationFailureAction,
  getNotificationSuccessAction,
  type getNotificationsAction,
  NOTIFICATION_TYPE,
  notificationsNotLoadedAction,
} from '../NotificationActions';
import { API_ERROR_MESSAGE } from '../NotificationConstants';
import { selectHasInboxRows } from '../NotificationSelectors';
import { fetchPage } from './fetchPage';

const isUnknownDevice = (failure: unknown) =>
  isApiError(failure) && failure.message === API_ERROR_MESSAGE.SELECTED_TOKEN_INVALID;

export function* makeGetNotificationsCall(action: ReturnType<typeof getNotificationsAction>) {
  try {
    const { page } = yield* race({
      page: call(fetchPage, action, action.page),
      // A late answer would bring the cleared rows back.
      cleared: take(NOTIFICATION_TYPE.DELETE_ALL_NOTIFICATION_SUCCESS),
    });
    if (page) yield* put(getNotificationSuccessAction(page));
  } catch (failure) {
    if (isUnknownDevice(failure)) {
      yield* put(getNotificationFailureAction());
      return;
    }
    yield* put(notificationsNotLoadedAction());
    // Rows that were loaded before stay in place of the failed view, so only a banner can tell.
    if (yield* select(selectHasInboxRows)) showFailedPress(failure);
    else showErrorMessage(failure);
  }
}
