/*
 * Shows the orders under way, the ended ones and the sample receipts, and passes on what is done
 * to them. Every request here answers with the whole state, which `show` spreads over the
 * switches, both lists and the receipts. A poll every three seconds takes the same path, so rows
 * that haven't changed are kept and not rebuilt.
 */
import { openApp } from '../apps.js';
import { orderRow } from '../orderRow.js';
import { ask, h } from '../tools.js';

const REFRESH_MS = 3000;

const toggle = (name) =>
  h('input', {
    type: 'checkbox',
    role: 'switch',
    // The computed key sends only the switch that was turned, such as `{ holdsNew: true }`.
    onchange: async ({ target }) => show(await ask('orders', 'PUT', { [name]: target.checked })),
  });
const switches = { holdsNew: toggle('holdsNew'), isWeatherBad: toggle('isWeatherBad') };

const button = (text, onclick) => h('button', { className: 'outlined', onclick }, text);

/** Rows by their orders' ids: whoever reads or chooses in one keeps his place while it stays as it is. */
function orderList() {
  const element = h('ul');
  let rows = new Map();

  function rowOf(order, act) {
    const text = JSON.stringify(order);
    const held = rows.get(order.id);
    // The same data gives back the same object. `show` relies on that identity to see that nothing
    // has changed.
    if (held?.text === text) return held;
    // A changed order gets a new element, whose open state has to be carried over from the one it
    // replaces.
    const row = { text, element: orderRow(order, act) };
    // Samples come many at once, and whoever waits for an answer is heard.
    row.element.open = order.asksForTime || (held ? held.element.open : !order.about);
    return row;
  }

  return {
    element,
    show(orders, act) {
      const next = new Map(orders.map((order) => [order.id, rowOf(order, act)]));
      // The sequence counts as well as the content: ids 1, 2 turning into 2, 1 are drawn again
      // though each row is the same object.
      const isSame =
        [...next.keys()].join() === [...rows.keys()].join() &&
        [...next].every(([id, row]) => row === rows.get(id));
      // Replaced only now, because `rowOf` and the comparison above both need the old rows.
      rows = next;
      if (isSame) return;
      // Replacing the children drops the focus and can move the scroll, so both are noted first
      // and put back afterwards. The focused element is found again by its `data-key`, which
      // therefore has to stay the same when a row is rebuilt.
      const focused = document.activeElement?.dataset.key;
      const panel = element.closest('.panel');
      const place = panel?.scrollTop;
      element.replaceChildren(...[...rows.values()].map((row) => h('li', {}, row.element)));
      if (focused) {
        const again = element.querySelector(`[data-key="${CSS.escape(focused)}"]`);
        again?.focus({ preventScroll: true });
      }
      if (panel) panel.scrollTop = place;
    },
  };
}

const running = orderList();
const ended = orderList();
const endedPart = h('details', { className: 'ended' }, h('summary', {}, 'Ended'), ended.element);
const nothing = h('p', { className: 'hint', role: 'status' }, 'No order is on its way.');
const receipts = h('div', { className: 'openers' });
let shownReceipts = '';

/**
 * Handed down to the rows: it posts to one order, and the answer redraws the whole panel.
 */
const act = async (id, body) => show(await ask(`orders/${id}`, 'POST', body));

/** In an address, only a receipt from a till names its takeaway as it is. */
const receiptPath = ({ kind, id, storeId }, token) =>
  kind === 'kiosk'
    ? `/receipt/${storeId}/${id}?token=${token}`
    : `/view-order/${storeId * 5}/${id}?token=${token}`;

function receiptButtons(receipt) {
  const open = (token) => openApp('site', receiptPath(receipt, token));
  return [
    button(`A ${receipt.kind}’s`, () => open(receipt.token)),
    button(`A ${receipt.kind}’s, wrong token`, () => open('wrong')),
  ];
}

function show(answer) {
  if (!answer) return;
  // Assigning `checked` fires no `change`, so a poll doesn't send the switches back.
  for (const [name, field] of Object.entries(switches)) field.checked = answer[name];
  nothing.hidden = answer.orders.length > 0;
  running.show(answer.orders, act);
  endedPart.hidden = answer.ended.length === 0;
  if (answer.ended.some(({ refund }) => refund)) endedPart.open = true;
  ended.show(answer.ended, act);
  const text = JSON.stringify(answer.receipts);
  // Unchanged receipts keep their buttons, so the focus on one survives a poll.
  if (text !== shownReceipts) receipts.replaceChildren(...answer.receipts.flatMap(receiptButtons));
  shownReceipts = text;
}

export const title = 'Orders';
export const content = h(
  'div',
  { className: 'stack desk' },
  h('label', { className: 'line' }, 'New orders wait for you', switches.holdsNew),
  h('label', { className: 'line' }, 'Bad weather', switches.isWeatherBad),
  h(
    'div',
    { className: 'line' },
    h('span', {}, 'Samples of the demo customer, held at each step'),
    button('Make fresh ones', async () => show(await ask('orders', 'POST'))),
  ),
  nothing,
  running.element,
  endedPart,
  h('h3', {}, 'Receipts without an account'),
  h('p', { className: 'hint' }, 'They open on the marketplace’s site, for who isn’t signed in.'),
  receipts,
);

export const refresh = async () => show(await ask('orders'));

// `offsetParent` is null while the panel or an ancestor has `display: none`, so a hidden panel
// asks for nothing.
setInterval(() => content.isConnected && content.offsetParent && refresh(), REFRESH_MS);
