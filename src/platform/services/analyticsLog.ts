import { record } from './recorder';

const SERVICE = 'analytics log';

/** The phone apps' analytics; the service's SDK is attached here. */
export const analyticsLog = {
  logEvent: (name: string, parameters: object) => record(SERVICE, 'logEvent', name, parameters),
  setUserId: (id: string) => record(SERVICE, 'setUserId', id),
  setUserProperty: (name: string, value: string) => record(SERVICE, 'setUserProperty', name, value),
};
