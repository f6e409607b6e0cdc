/*
 * Renders two pages from what their addresses hold. The help page first checks the session and the
 * api token, then finds the order for that customer and compares the takeaway, and only then
 * writes the messages that its buttons post. The chat page asks for no sign-in: it decodes the
 * visitor's record, puts it in the supportBox and shows it.
 */
import { html } from 'hono/html';
import * as v from 'valibot';
import type { ChatRecord } from '#/platform/services/chatPage';
import { apiTokenOf } from '../accountAnswers.ts';
import { CODE, notFound, Refusal } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { optionalText, queryOf } from '../input.ts';
import { ownOrderOf } from '../orders/ownOrders.ts';
import { asText } from '../pricing/money.ts';
import { CLOSE, inScript, POST, standInPage } from '../standInPage.ts';

/** As the apps write a takeaway's id into an address. */
const STORE_ID_FACTOR = 5;

const Credentials = v.object({ api_token: optionalText, authorization: optionalText });
const Chat = v.object({ data: optionalText });

const field = v.optional(v.string());
/**
 * The satisfies clause ties the fields to ChatRecord: a key added there but not here fails the
 * type check.
 */
const Visitor = v.object({
  first_name: field,
  last_name: field,
  phone: field,
  email: field,
  order_id: field,
  task_id: field,
  item_details: field,
} satisfies Record<keyof ChatRecord, unknown>);

/** Nobody for a chat that was opened without a record, or with one that can't be read. */
function visitorIn(data: string): ChatRecord {
  try {
    // Data that isn't JSON, an empty text included, and a field that isn't a string both end in
    // the catch. One bad field drops the whole record: a phone sent as a number loses the name as
    // well.
    return v.parse(Visitor, JSON.parse(Buffer.from(data, 'base64').toString()));
  } catch {
    return {};
  }
}

/** Play the page of help for an order, and the live chat. */
export function addSupportPages(api: Api, { orders, people, supportBox }: BackEnd) {
  api.get('/order-tracking/:store/:order/orderHelp', (call) => {
    const { api_token, authorization } = queryOf(call, Credentials);
    const customer = people.withSession(authorization);
    // The session alone isn't enough: the api_token must be that of the same customer, so a valid
    // pair from two people is refused too.
    if (!customer || apiTokenOf(customer) !== api_token) {
      throw new Refusal(401, CODE.NOT_REGISTERED, 'Please sign in first.');
    }
    const order = ownOrderOf(customer, call.req.param('order'), orders);
    const { id, cart, paid } = order;
    // Compared as text, since a route parameter is one: takeaway 1000 has to stand in the address
    // as 5000.
    if (String(cart.store.id * STORE_ID_FACTOR) !== call.req.param('store')) {
      throw notFound('This takeaway has no such order.');
    }
    // The keys are the data-message values of the buttons below, by which the page's script looks
    // up what to post; a key changed on one side alone leaves its button without a message.
    const messages = {
      chat: {
        event: 'goChat',
        taskId: `help-${id}`,
        message: `Something is wrong with order ${id}.`,
      },
      transfer: { event: 'goToTransferCard', orderId: id, amount: asText(paid.card) },
      back: { event: 'goBack' },
    };
    return standInPage(
      `Help with order ${id}`,
      html`<h1>Help with order ${id}</h1>
        <p>From ${cart.store.name}</p>
        <div class="choices">
          <button type="button" data-message="chat">Chat about this order</button>
          <button type="button" data-message="transfer">Move the refund to my card</button>
          <button type="button" data-message="back">Back to the order</button>
        </div>
        <p>In a local run this stands in for the takeaway’s own help page.</p>`,
      `${POST}
      const messages = ${inScript(messages)};
      for (const button of document.querySelectorAll('[data-message]')) {
        button.addEventListener('click', () => post(messages[button.dataset.message]));
      }`,
    );
  });

  api.get('/chat', (call) => {
    const visitor = visitorIn(queryOf(call, Chat).data);
    const { first_name, last_name, phone, email, order_id, task_id, item_details } = visitor;
    const name = [first_name, last_name].filter(Boolean).join(' ');
    const about = [order_id && `order ${order_id}`, task_id && `task ${task_id}`];
    // Missing and empty facts become empty lists, which flatMap drops, so the joined line has no
    // stray commas.
    const facts = [email, phone, ...about].flatMap((fact) => fact || []);
    // Runs before the page is built and also for an empty record, which goes in with no name, text
    // or details.
    supportBox.put({ kind: 'chat', from: name, text: item_details ?? '', details: facts });
    return standInPage(
      'Live chat',
      html`<h1>Live chat</h1>
        <p>${name || 'Somebody'}${facts.length > 0 && ` (${facts.join(', ')})`} asks:</p>
        <blockquote>${item_details ?? 'Nothing yet.'}</blockquote>
        <button type="button" data-close>Close the chat</button>
        <p>In a local run this stands in for the chat, and nobody answers.</p>`,
      CLOSE,
    );
  });
  api.get('/chat/closed', () =>
    standInPage('Live chat', html`<pre>${JSON.stringify({ outcome: 'closed' })}</pre>`),
  );
}
