/*
 * Clears the inbox in two stages: the service's rows first, then the marketing messages. A failure
 * at the service ends the run before any row has left the list, and the user is told of it.
 */
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUnanswered, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import {
  type clearAllNotificationAction,
  deleteAllNotificationSuccessAction,
} from '../NotificationActions';
import type { InboxOwner } from '../NotificationModels';
import { NotificationNetwork } from '../NotificationNetwork';
import { fetchPage } from './fetchPage';
import { makeDeleteAllThirdPartyNotifications } from './makeDeleteAllThirdPartyNotifications';

/**
 * Returns normally when the service confirms the deletion, or when the request got no answer but
 * the first page turns out to be empty. One page is enough, since any remaining rows would start
 * there. If that lookup fails too, its error replaces the first one.
 */
function* clearAtService(owner: InboxOwner) {
  const build = isCustomerApp()
    ? NotificationNetwork.makeDeleteAllNotificationCall
    : NotificationNetwork.makeDeleteAllNotificationCallForYumvia;
  try {
    const answer = yield* apiCall(build, owner);
    if (answer?.outcome !== Constants.SUCCESS) throw unreadableAnswer();
  } catch (failure) {
    // Without an answer only the service knows whether it was done.
    if (!isUnanswered(failure) || (yield* fetchPage(owner, 1)).data.length > 0) throw failure;
  }
}

export function* makeDeleteAllNotificationCall(
  action: ReturnType<typeof clearAllNotificationAction>,
) {
  try {
    // The service keeps nothing for a device without a token.
    if (action.token) yield* clearAtService(action);
    // Sent before the marketing stage: if that one throws, the service's rows are gone from the
    // list as they are at the service, and only the marketing rows remain.
    yield* put(deleteAllNotificationSuccessAction());
    yield* makeDeleteAllThirdPartyNotifications();
    showInfoMessage(LOCALIZATION_STRINGS.DELETED_ALL_NOTIFICATION);
  } catch (failure) {
    showFailedPress(failure);
  }
}
