import { record } from './recorder';

export interface HelpDeskAccount {
  readonly orgID: string;
  readonly appID: string;
  readonly dataCenter: string;
}

/** The phone app's help centre and tickets; the service's SDK is attached here. */
export const helpDesk = {
  initialize: (account: HelpDeskAccount) => record('help desk', 'initialize', account),
  /** Whose tickets and help centre the next calls open. */
  identify: (userId: string) => record('help desk', 'identify', userId),
  // TODO(support): a page of the local back end stands in for it in a local run
  showHelpCenter: (options: { readonly language?: string }) =>
    record('help desk', 'showHelpCenter', options),
  logout: () => record('help desk', 'logout'),
  /** The token is left out: whoever holds it can send to this device. */
  setPushNotificationToken: (_token: string) => record('help desk', 'setPushNotificationToken'),
};
