/*
 * Describes the requests to the notification log without sending them: a worker hands one of these
 * builders to apiCall along with its arguments. Each request comes in two forms, one that passes
 * the host on and one that sets it to null and then calls the first. Path, method and flags are
 * therefore written once for both.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import type { InboxOwner } from './NotificationModels';

type Page = InboxOwner & { readonly page: number };
type Row = InboxOwner & { readonly id: LooseNumber };
/**
 * The type promises an outcome but checks nothing at run time, so the workers compare the outcome
 * themselves.
 */
type Deletion = ApiRequest<Outcome>;

/** The answer is `unknown` until `readPage` has accepted it. */
const makeGetNotificationsCall = ({ host, token, page }: Page): ApiRequest => ({
  method: NETWORK_METHOD.GET,
  url: apiUrl('/consumer/customer_notify_log', { ...APP, host, token, page }),
  isAuthRequired: false,
  excludeStoreId: true,
});

const makeDeleteNotificationCall = ({ id, host, token }: Row): Deletion => ({
  method: NETWORK_METHOD.DELETE,
  url: apiUrl('/consumer/customer_notify_log/{id}', { id, ...APP, host, token }),
  isAuthRequired: false,
  excludeStoreId: true,
});

const makeDeleteAllNotificationCall = ({ host, token }: InboxOwner): Deletion => ({
  method: NETWORK_METHOD.DELETE,
  url: apiUrl('customer_notify_log/delete/bulk', { ...APP, host, token }),
  isAuthRequired: false,
  excludeStoreId: true,
});

/** Only the app of a single takeaway names its host. */
export const NotificationNetwork = {
  makeGetNotificationsCall,
  // The null has to follow the spread, because the later property wins: the other way round, the
  // host inside page would replace it.
  makeGetNotificationsCallForYumvia: (page: Page) =>
    makeGetNotificationsCall({ ...page, host: null }),
  makeDeleteNotificationCall,
  makeDeleteNotificationCallForYumvia: (row: Row) =>
    makeDeleteNotificationCall({ ...row, host: null }),
  makeDeleteAllNotificationCall,
  makeDeleteAllNotificationCallForYumvia: (owner: InboxOwner) =>
    makeDeleteAllNotificationCall({ ...owner, host: null }),
};
