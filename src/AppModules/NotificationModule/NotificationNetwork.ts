import { BASE_API_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest, NetworkMethod } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { NotificationLogPage } from './NotificationModels';

interface Device {
  readonly host?: Text;
  readonly token?: Text;
}
interface Row extends Device {
  readonly id: LooseNumber;
}
interface Page extends Device {
  readonly page: number;
}
interface Outcome {
  readonly outcome?: string;
}

const LOG = '/consumer/customer_notify_log';
const ALL = 'customer_notify_log/delete/bulk';
const { GET, DELETE } = NETWORK_METHOD;
const { applicationName } = BASE_API_CONFIG;

function request<Answer>(
  method: NetworkMethod,
  path: string,
  fields: Readonly<Record<string, unknown>>,
): ApiRequest<Answer> {
  const query = Object.entries({ app_name: applicationName, ...fields })
    .filter(([, value]) => isValidElement(value))
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');
  return { method, url: `${path}?${query}`, isAuthRequired: false, excludeStoreId: true };
}

const rowPath = ({ id }: Row) => `${LOG}/${encodeURIComponent(String(id))}`;

/** Only the app of a single takeaway names its host. */
export const NotificationNetwork = {
  makeGetNotificationsCall: ({ host, token, page }: Page) =>
    request<NotificationLogPage>(GET, LOG, { host, token, page }),
  makeGetNotificationsCallForYumvia: ({ token, page }: Page) =>
    request<NotificationLogPage>(GET, LOG, { token, page }),

  makeDeleteNotificationCall: (row: Row) =>
    request<Outcome>(DELETE, rowPath(row), { host: row.host, token: row.token }),
  makeDeleteNotificationCallForYumvia: (row: Row) =>
    request<Outcome>(DELETE, rowPath(row), { token: row.token }),

  makeDeleteAllNotificationCall: ({ host, token }: Device) =>
    request<Outcome>(DELETE, ALL, { host, token }),
  makeDeleteAllNotificationCallForYumvia: ({ token }: Device) =>
    request<Outcome>(DELETE, ALL, { token }),
};
