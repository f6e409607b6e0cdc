import { openApp } from '../apps.js';
import { ask, h } from '../tools.js';

const REFRESH_MS = 3000;
const MINUTES = [1, 5, 10];
const REASONS = [
  'We are too busy for this order.',
  'We have run out of an ingredient.',
  'We can’t deliver to this address today.',
];

const holdsNew = h('input', { type: 'checkbox', role: 'switch' });
const list = h('ul');
const nothing = h('p', { className: 'hint', role: 'status' });
const receipts = h('div', { className: 'openers' });
let shown = '';

const act = async (id, body) => show(await ask(`orders/${id}`, 'POST', body));

const button = (text, onclick, label = text) =>
  h('button', { className: 'outlined', ariaLabel: label, title: label, onclick }, text);

/** A list whose first entry says what the others do. */
function chooser(text, label, options, choose) {
  const select = h('select', { ariaLabel: label }, h('option', { value: '' }, text));
  select.append(...options.map(([value, name]) => h('option', { value }, name)));
  select.addEventListener('change', () => choose(select.value));
  return select;
}

const SOLD_OUT = 'sold out';

function lineRow(order, { id, name, isReplaced, instead }) {
  const options = [[SOLD_OUT, 'Sold out'], ...instead.map((dish) => [dish, `Give ${dish}`])];
  const replace = (value) =>
    act(order.id, { do: 'replace', line: id, dish: value === SOLD_OUT ? '' : value });
  return h(
    'div',
    { className: 'line' },
    h('span', {}, name),
    isReplaced
      ? h('span', { className: 'hint' }, 'changed')
      : chooser('Change…', `Change ${name}`, options, replace),
  );
}

function orderRow(order) {
  const { id, takeaway, service, status, next, placedAt, dueAt, isHeld, lines } = order;
  const held = isHeld ? ', held' : '';
  return h(
    'li',
    { className: 'order' },
    h('h3', {}, `${takeaway}: ${status}${held}`),
    h('p', { className: 'hint' }, `${service} ${id}, placed ${placedAt}, due ${dueAt}`),
    h(
      'div',
      { className: 'openers' },
      button(next, () => act(id, { do: 'next' })),
      button(isHeld ? 'Go on' : 'Hold', () => act(id, { do: isHeld ? 'goOn' : 'hold' })),
      ...MINUTES.map((minutes) =>
        button(
          `+${minutes}′`,
          () => act(id, { do: 'speedUp', minutes }),
          `Speed up by ${minutes} min`,
        ),
      ),
    ),
    ...lines.map((line) => lineRow(order, line)),
    chooser(
      'Cancel because…',
      `Cancel order ${id}`,
      REASONS.map((reason) => [reason, reason]),
      (reason) => act(id, { do: 'cancel', reason }),
    ),
  );
}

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
  const now = JSON.stringify(answer);
  // What is being chosen from stays until something has changed.
  if (!answer || now === shown) return;
  shown = now;
  holdsNew.checked = answer.holdsNew;
  nothing.textContent = answer.orders.length ? '' : 'No order is on its way.';
  list.replaceChildren(...answer.orders.map(orderRow));
  receipts.replaceChildren(...answer.receipts.flatMap(receiptButtons));
}

holdsNew.addEventListener('change', async () =>
  show(await ask('orders', 'PUT', { holdsNew: holdsNew.checked })),
);

export const title = 'Orders';
export const content = h(
  'div',
  { className: 'stack desk' },
  h('label', { className: 'line' }, 'New orders wait for you', holdsNew),
  nothing,
  list,
  h('h3', {}, 'Receipts without an account'),
  h('p', { className: 'hint' }, 'They open on the marketplace’s site, for who isn’t signed in.'),
  receipts,
);

export const refresh = async () => show(await ask('orders'));

setInterval(() => content.isConnected && content.offsetParent && refresh(), REFRESH_MS);
