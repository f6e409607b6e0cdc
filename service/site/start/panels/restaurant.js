/*
 * Gives access to one takeaway's pages for tables and events, and shows what has come in through
 * them. The links switch the flavour before they open a page. Answers with the panel's state go
 * through `show`, which skips one it has already drawn and otherwise rebuilds the whole live part.
 * A poll repeats the request every three seconds while the panel is visible.
 */
import { openApp, view } from '../apps.js';
import { ask, h } from '../tools.js';

const REFRESH_MS = 3000;

const LINKS = {
  'The events': '/eventorder',
  'The tables': '/dine-in',
  'Table “12B”': '/dine-in?tN=12B',
  'Book a table': '/book-table',
};

/** Only the takeaway's own app has these pages. */
function openOwnApp(part, path) {
  // Setting `value` from code fires no event, so `change` is sent by hand to the listeners on
  // `view`. They are called at once, before `openApp` runs, so the order of these steps matters.
  view.flavour.value = 'customer';
  view.dispatchEvent(new Event('change'));
  openApp(part, path);
}

const linkRow = ([text, path]) => {
  const opener = (part, name) =>
    h('button', { className: 'outlined', onclick: () => openOwnApp(part, path) }, name);
  return h(
    'div',
    { className: 'line' },
    h('span', {}, text),
    h(
      'span',
      { className: 'openers' },
      opener('phone', 'In the app'),
      opener('site', 'On the site'),
    ),
  );
};

const toggle = (text, checked, change) =>
  h(
    'label',
    { className: 'line' },
    text,
    h('input', {
      type: 'checkbox',
      role: 'switch',
      checked,
      onchange: ({ target }) => change(target.checked),
    }),
  );

/**
 * Empty texts are left out, so a booking without notes adds no blank line.
 */
const entry = (head, ...texts) =>
  h(
    'li',
    { className: 'attempt' },
    h('b', { className: 'attempt-head' }, head),
    ...texts.filter(Boolean).map((text) => h('span', {}, text)),
  );

/**
 * Returns an array, heading first, for the caller to spread among the children. With no rows, the
 * hint takes the list's place.
 */
const section = (title, rows, nothing) => [
  h('h3', {}, title),
  rows.length ? h('ul', { className: 'ledger' }, ...rows) : h('p', { className: 'hint' }, nothing),
];

const bookingRow = ({ date, time, people, name, phone, email, notes }) =>
  entry(`${date}, ${time}, for ${people}`, [name, phone, email].join(' · '), notes);
const confirmationRow = ({ orderId, event, asapTime }) =>
  entry(`${event}, order ${orderId}`, asapTime && `for now, at ${asapTime}`);
const orderRow = ({ id, isEvent, table, takeaway }) =>
  entry(`${table}, order ${id}`, isEvent ? `${takeaway}, at an event` : takeaway);

/**
 * This container stays in `content` for good; `show` replaces only its children.
 */
const live = h('div', { className: 'stack' });
let shown = '';

function show(answer) {
  const text = JSON.stringify(answer);
  // Whoever reads or selects keeps his place while nothing changes.
  if (!answer || text === shown) return;
  // Remembered only for an answer that gets drawn, so the same answer after a failed request still
  // redraws nothing.
  shown = text;
  const { bookings, confirmations, events, orders, setting, takesEventOrders } = answer;
  // A setting's request answers with the changed settings, not with this panel's state, so the
  // panel has to ask again. An event's request answers with the state itself and goes straight to
  // `show`.
  const switchOrders = async (value) => {
    await ask(`settings/${setting}`, 'PUT', { value });
    refresh();
  };
  // The rebuild throws the focused switch away. Its label's text identifies it, and the new switch
  // with the same text gets the focus. Focus outside a label gives undefined here, which no
  // label's text equals.
  const focused = document.activeElement?.closest('label')?.textContent;
  live.replaceChildren(
    toggle('Orders for events', takesEventOrders, switchOrders),
    ...events.map(({ id, name, date, isClosed }) =>
      toggle(`No more pre-orders for ${name}, ${date}`, isClosed, async (value) =>
        show(await ask(`events/${id}`, 'PUT', { isClosed: value })),
      ),
    ),
    ...section('Booked tables', bookings.map(bookingRow), 'Nobody has booked a table yet.'),
    ...section('Confirmed for events', confirmations.map(confirmationRow), 'None yet.'),
    ...section('Orders at a table', orders.map(orderRow), 'None yet.'),
  );
  const again = [...live.querySelectorAll('label')].find((one) => one.textContent === focused);
  again?.querySelector('input').focus({ preventScroll: true });
}

export const title = 'Tables';
export const content = h(
  'div',
  { className: 'stack desk' },
  h('p', { className: 'hint' }, 'Tavola, which has an app of its own:'),
  ...Object.entries(LINKS).map(linkRow),
  live,
);

export async function refresh() {
  show(await ask('restaurant'));
}

setInterval(() => content.isConnected && content.offsetParent && refresh(), REFRESH_MS);
