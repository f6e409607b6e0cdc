/*
 * Shows a help centre that is open to everybody, and lets a customer send tickets and read his
 * own. The apps identify him by `customer_token`, in the query for the page and in the body for a
 * new ticket. Tickets live in the support box, which holds the feedback of the sites as well.
 */
import { html } from 'hono/html';
import * as v from 'valibot';
import { apiTokenOf } from '../accountAnswers.ts';
import { CODE, Refusal, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, email, queryOf, text, words } from '../input.ts';
import { CLOSE, standInPage } from '../standInPage.ts';

const Caller = v.object({ customer_token: text });
const Ticket = v.object({
  ...Caller.entries,
  email,
  subject: text,
  description: words,
});

const ARTICLES = {
  'Where is my order?':
    'Open it under “Orders”: its page shows each step, and the driver once he is on his way.',
  'Can I still change it?':
    'Until the takeaway has accepted it, you can cancel it. After that, please call the takeaway.',
  'When do I get my refund?':
    'At once in your wallet; on your card it takes three to five working days.',
};

const NOTE = 'In a local run this stands in for the help desk.';

/** Plays the help desk: its help centre, and the tickets of each customer. */
export function addHelpDesk(api: Api, { people, supportBox }: BackEnd) {
  const customerWith = (token: string) => {
    // No index of tokens exists: each customer's token is worked out and compared until one fits.
    // Without a match this throws, so callers can use the result unchecked.
    const customer = people.all().find((one) => apiTokenOf(one) === token);
    if (!customer) throw new Refusal(401, CODE.NOT_REGISTERED, 'Please sign in first.');
    return customer;
  };

  api.get('/portal/en/home', () =>
    standInPage(
      'Help centre',
      html`<h1>Help centre</h1>
        ${Object.entries(ARTICLES).map(
          ([question, answer]) =>
            html`<details>
              <summary>${question}</summary>
              <p>${answer}</p>
            </details>`,
        )}
        <button type="button" data-close>Close</button>
        <p>${NOTE}</p>`,
      CLOSE,
    ),
  );

  api.get('/portal/en/tickets', (call) => {
    const customer = customerWith(queryOf(call, Caller).customer_token);
    // Both conditions are needed: the box also holds feedback, which may bear the same email.
    // Tickets are matched by the customer's present email, so those sent under a different one
    // don't show up.
    const tickets = supportBox
      .all()
      .filter(({ kind, from }) => kind === 'ticket' && from === customer.email);
    // `html` leaves out the `false` that the empty-list test yields when there are tickets, and
    // escapes the customer's text.
    return standInPage(
      'My tickets',
      html`<h1>My tickets</h1>
        ${tickets.length === 0 && html`<p>You haven’t sent a ticket yet.</p>`}
        ${tickets.map((ticket) => html`<blockquote>${ticket.text}</blockquote>`)}
        <button type="button" data-close>Close</button>
        <p>${NOTE}</p>`,
      CLOSE,
    );
  });

  api.post('/portal/en/tickets', async (call) => {
    const ticket = await bodyOf(call, Ticket);
    // The sender is the email of the account, not the one in the body; otherwise a ticket sent
    // with another address would be missing from the customer's list.
    const { email: from } = customerWith(ticket.customer_token);
    supportBox.put({ kind: 'ticket', from, text: ticket.description, details: [ticket.subject] });
    return success();
  });
}
