import { record } from './recorder';

export interface HelpDeskAccount {
  readonly orgID: string;
  readonly appID: string;
  readonly dataCenter: string;
}

/** The phone app's help centre and tickets; the service's SDK is attached here. */
export const helpDesk = {
  initialize: (account: HelpDeskAccount) => record('help desk', 'initialize', account),
  logout: () => record('help desk', 'logout'),
  /** The token is left out: whoever holds it can send to this device. */
  setPushNotificationToken: (_token: string) => record('help desk', 'setPushNotificationToken'),
};
