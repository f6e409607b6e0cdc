import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { type getNotificationsAction, NOTIFICATION_TYPE } from '../NotificationActions';
import { API_ERROR_MESSAGE } from '../NotificationConstants';
import { NotificationNetwork } from '../NotificationNetwork';

type Request = Omit<ReturnType<typeof getNotificationsAction>, 'type'>;

const { makeGetNotificationsCall: ofTakeaway, makeGetNotificationsCallForYumvia: ofDevice } =
  NotificationNetwork;

/** A device that the service doesn't know has no notifications; that is nothing to complain about. */
const isUnknownDevice = (failure: unknown) =>
  (failure as { message?: unknown } | undefined)?.message ===
  API_ERROR_MESSAGE.SELECTED_TOKEN_INVALID;

export default function* makeGetNotificationsCall(request: Request) {
  const { GET_NOTIFICATION_SUCCESS, GET_NOTIFICATION_FAILURE, NOTIFICATIONS_NOT_LOADED } =
    NOTIFICATION_TYPE;
  try {
    const payload = yield* apiCall(isCustomerApp() ? ofTakeaway : ofDevice, request);
    if (!payload) throw LOCALIZATION_STRINGS.WENT_WRONG;
    yield* put({ type: GET_NOTIFICATION_SUCCESS, payload });
  } catch (failure) {
    if (isUnknownDevice(failure)) {
      yield* put({ type: GET_NOTIFICATION_FAILURE, payload: {} });
      return;
    }
    yield* put({ type: NOTIFICATIONS_NOT_LOADED });
    showErrorMessage(failure);
  }
}
