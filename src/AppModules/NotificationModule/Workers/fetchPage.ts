/*
 * Fetches one page of the service's rows and returns it checked, without writing it to the store,
 * so a worker can also use it to find out what the service still holds. Callers get a readable
 * page or an exception, never undefined.
 */
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { InboxOwner } from '../NotificationModels';
import { NotificationNetwork } from '../NotificationNetwork';
import { readPage } from '../Utils/inboxRows';

export function* fetchPage({ host, token }: InboxOwner, page: number) {
  const build = isCustomerApp()
    ? NotificationNetwork.makeGetNotificationsCall
    : NotificationNetwork.makeGetNotificationsCallForYumvia;
  const read = readPage(yield* apiCall(build, { host, token, page }));
  if (!read) throw unreadableAnswer();
  return read;
}
