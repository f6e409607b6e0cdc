import { record } from './recorder';

const SERVICE = 'attribution';

/**
 * Tells which advertisement brought a user. No such service is used at present; one would be
 * attached here. Links are not noted, they may sign somebody in.
 */
export const attribution = {
  initializeTrackier: () => record(SERVICE, 'initialize'),
  trackierEvents: (name: string, _properties: object) => record(SERVICE, 'event', name),
  setUserId: (id: string) => record(SERVICE, 'setUserId', id),
  setUserName: (name: string) => record(SERVICE, 'setUserName', name),
  setUserPhone: (phone: string) => record(SERVICE, 'setUserPhone', phone),
  setUserEmail: (email: string) => record(SERVICE, 'setUserEmail', email),
  trackierParseDeepLink: (_url: string) => record(SERVICE, 'parseDeepLink'),
};
