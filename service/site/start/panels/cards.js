/*
 * Shows the demo cards, the wallets and the baskets with a chosen time. `refresh` asks for the
 * cards and wallets first, then for the slots. A slot's button sends its basket and the way its
 * time ends, and the answer redraws the slot list alone.
 */
import { ask, h } from '../tools.js';

const cardList = h('dl', { className: 'codes' });
const walletList = h('dl', { className: 'codes' });
const slotList = h('ul', { className: 'slots' });
const noSlots = h('p', { className: 'hint', role: 'status' });

const ENDS = { full: 'is full', past: 'has passed' };

function slotRow({ cart, takeaway, slot, end }) {
  // Returns a handler for one kind, so nothing is sent until the click.
  const close = (kind) => async () => showSlots(await ask('slots', 'PUT', { cart, end: kind }));
  // Cuts the text after 16 characters: `2030-01-02 18:30:00` would lose its seconds.
  const name = `${slot.slice(0, 16)}, ${takeaway}`;
  const button = (text, kind) =>
    h(
      'button',
      { className: 'outlined', ariaLabel: `${text}: ${name}`, onclick: close(kind) },
      text,
    );
  return h(
    'li',
    { className: 'slot' },
    h('span', {}, h('b', {}, slot.slice(0, 16)), ` ${takeaway}`, end ? ` ${ENDS[end]}` : ''),
    button('Fill', 'full'),
    button('Expire', 'past'),
  );
}

/**
 * The default stands in for the undefined that a failed `ask` gives.
 */
function showSlots(slots = []) {
  noSlots.textContent = slots.length ? '' : 'No basket is for later.';
  slotList.replaceChildren(...slots.map(slotRow));
}

export const title = 'Payment';
export const content = h(
  'div',
  { className: 'stack' },
  h('h3', {}, 'Cards'),
  h(
    'p',
    { className: 'hint' },
    'The demo account has them all. The code is asked for at the checkout:',
  ),
  cardList,
  h('h3', {}, 'Wallets'),
  walletList,
  h('h3', {}, 'Chosen times'),
  h('p', { className: 'hint' }, 'Take a basket’s time away just before it is paid:'),
  noSlots,
  slotList,
);

/**
 * Two siblings in an array, a term and its description, so callers flatten them with `flatMap`
 * before they go into the `dl`.
 */
const pair = (name, text) => [h('dt', {}, name), h('dd', {}, text)];

export async function refresh() {
  const { cards = [], wallets = [] } = (await ask('cards')) ?? {};
  cardList.replaceChildren(
    ...cards.flatMap(({ brand, last4, cvv, about }) =>
      pair(`${brand} ${last4}`, `${about}; CVV ${cvv}`),
    ),
  );
  walletList.replaceChildren(...wallets.flatMap(({ email, balance }) => pair(email, balance)));
  showSlots(await ask('slots'));
}
