import { settings } from '../build/settings';
import { showPage } from '../device/standIn/showPage';
import { sendHttp } from '../network/http';
import { withQuery } from '../network/query';
import { type OrUnavailable, record, UNAVAILABLE } from './recorder';
import { reportFailure } from './reportFailure';

interface HelpDeskAccount {
  readonly orgID: string;
  readonly appID: string;
  readonly dataCenter: string;
}

/** Who asks, as the help desk knows him. */
interface HelpDeskCustomer {
  readonly email: string;
  readonly userName: string;
  readonly apiToken: string;
  /** The department that answers. */
  readonly departmentID: string;
}

interface MyTickets extends HelpDeskCustomer {
  readonly contactNumber: string;
}

interface NewTicket extends HelpDeskCustomer {
  readonly subject: string;
  readonly description: string;
}

const SERVICE = 'help desk';
const ANSWER_WITHIN_MS = 20_000;

const withoutToken = (customer: HelpDeskCustomer) => ({ ...customer, apiToken: undefined });

/** The local back end plays the help desk's own screens, laid over the app. */
function showStandIn(page: string, title: string) {
  showPage(page, title).catch(reportFailure);
  return undefined;
}

const besideHelpCentre = (page: string) => new URL(page, settings.links.helpCentre).href;

/** The phone app's help centre and tickets; the service's SDK is attached here. */
export const helpDesk = {
  initialize: (account: HelpDeskAccount) => record(SERVICE, 'initialize', account),
  /** Whose tickets and help centre the next calls open. */
  identify: (userId: string) => record(SERVICE, 'identify', userId),
  showHelpCenter: (options: { readonly language?: string }) =>
    record(SERVICE, 'showHelpCenter', options) ??
    showStandIn(settings.links.helpCentre, 'Help centre'),
  showMyTicket: ({ apiToken, ...customer }: MyTickets) =>
    record(SERVICE, 'showMyTicket', customer) ??
    showStandIn(withQuery(besideHelpCentre('tickets'), { customer_token: apiToken }), 'My tickets'),
  /** Ends once the ticket is filed, and fails when it isn't. */
  async submitNewTicket(ticket: NewTicket): Promise<OrUnavailable> {
    if (record(SERVICE, 'submitNewTicket', withoutToken(ticket)) === UNAVAILABLE)
      return UNAVAILABLE;
    const { apiToken: customer_token, email, subject, description } = ticket;
    const data = { customer_token, email, subject, description };
    const url = besideHelpCentre('tickets');
    await sendHttp({ method: 'POST', url, data, timeout: ANSWER_WITHIN_MS });
    return undefined;
  },
  logout: () => record(SERVICE, 'logout'),
  /** The token is left out: whoever holds it can send to this device. */
  setPushNotificationToken: (_token: string) => record(SERVICE, 'setPushNotificationToken'),
};
