/*
 * Checks the way of the basket between carts by playing lists of events through `next` and
 * comparing the end as a short text. The builders make answers and events for a cart 'A' that was
 * remembered as delivery, with 'B' as the cart the service offers. A second table checks what
 * `answerIn` and `statusIn` tell about the move that results.
 */
import type { OrderChangeAnswer } from '../BasketModels';
import { answerIn, type Move, type MoveEvent, next, statusIn } from './orderTypeMove';

const line = { name: 'Fries' };
const all = (resource_id: string): OrderChangeAnswer => ({ resource_id, added_items: [line] });
/**
 * Each of the three builds on the one before: `all` has only added lines, `some` also has a
 * missing one, and `none` empties the added lines again.
 */
const some = (id: string): OrderChangeAnswer => ({ ...all(id), missing_items: [line] });
const none = (id: string): OrderChangeAnswer => ({ ...some(id), added_items: [] });

/**
 * The remembered type stays 'delivery' whatever is pressed. Pressing 'delivery' at rest thus makes
 * `next` assume that the cart was for collection.
 */
const press = (to: string, cartID: string | null = 'A'): MoveEvent => ({
  type: 'pressed',
  cartID,
  remembered: 'delivery',
  to,
});
const answered = (cartID: string, answer: OrderChangeAnswer): MoveEvent => ({
  type: 'answered',
  cartID,
  answer,
});
/**
 * The held cart is 'A' in every such event, so passing 'L' gives an answer that belongs to another
 * order.
 */
const soldOut = (cartID: string, answer: OrderChangeAnswer): MoveEvent => ({
  type: 'soldOut',
  cartID,
  held: { id: 'A', orderType: 'delivery' },
  answer,
});
/**
 * Without an order type, a cart that arrives for the first dish keeps the type assumed at the
 * press.
 */
const held = (cartID: string, orderType?: string): MoveEvent => ({
  type: 'held',
  cartID,
  orderType,
});
/**
 * Null stands for the first dish's cart, which failed before it had an id.
 */
const failed = (cartID: string | null): MoveEvent => ({ type: 'failed', cartID });
/**
 * This event and the next name no cart, so only the state of the move decides whether they matter.
 */
const FILLED: MoveEvent = { type: 'filled' };
const REFUSED: MoveEvent = { type: 'refused' };
const COLLECT = press('collection');

/** "asked: A delivery > collection", or "question about orderType: A delivery > B collection". */
function tell(move: Move): string {
  if (move.at === 'rest') return move.at;
  // While asked, `to` is a bare order type, since the new cart has no id yet; in a question or
  // while filling it is a cart.
  const from = `${move.from.id} ${move.from.orderType}`;
  return move.at === 'asked'
    ? `asked: ${from} > ${move.to}`
    : `${move.at} about ${move.cause}: ${from} > ${move.to.id} ${move.to.orderType}`;
}

/**
 * `reduce` feeds each resulting move into the next event. An empty list would give the resting
 * move.
 */
const after = (events: readonly MoveEvent[]) => events.reduce(next, { at: 'rest' });

const CHOSEN = 'A delivery > B collection';

// Each row has a name, the events and the expected text. In 'a press meanwhile that fails once the
// cart is full', B is being filled when delivery is pressed, so the move is asked from B and
// remembers the filling. FILLED drops that memory, and the failure of B therefore ends at rest
// instead of at the filling.
it.each<[string, readonly MoveEvent[], string]>([
  ['a press', [COLLECT], 'asked: A delivery > collection'],
  ['a failure', [COLLECT, failed('A')], 'rest'],
  ['two presses', [COLLECT, press('delivery')], 'asked: A delivery > delivery'],
  ['all lines', [COLLECT, answered('A', all('B'))], `filling about orderType: ${CHOSEN}`],
  ['a full cart', [COLLECT, answered('A', all('B')), FILLED], 'rest'],
  ['a cart that stays unfilled', [COLLECT, answered('A', all('B')), failed('B')], 'rest'],

  ['some lines', [COLLECT, answered('A', some('B'))], `question about orderType: ${CHOSEN}`],
  ['no lines', [COLLECT, answered('A', none('B'))], `question about orderType: ${CHOSEN}`],
  ['no', [COLLECT, answered('A', some('B')), REFUSED], 'rest'],
  ['yes', [COLLECT, answered('A', some('B')), held('B')], `filling about orderType: ${CHOSEN}`],
  [
    'yes, but the new cart can’t be had',
    [COLLECT, answered('A', some('B')), held('B'), failed('B')],
    `question about orderType: ${CHOSEN}`,
  ],
  [
    'a press before the answer',
    [COLLECT, answered('A', some('B')), press('delivery', 'B')],
    `question about orderType: ${CHOSEN}`,
  ],

  [
    'a press while the new cart is being filled',
    [COLLECT, answered('A', all('B')), press('delivery', 'B')],
    'asked: B collection > delivery',
  ],
  [
    'a press meanwhile that fails',
    [COLLECT, answered('A', all('B')), press('delivery', 'B'), failed('B')],
    `filling about orderType: ${CHOSEN}`,
  ],
  [
    'a press meanwhile that fails once the cart is full',
    [COLLECT, answered('A', all('B')), press('delivery', 'B'), FILLED, failed('B')],
    'rest',
  ],

  ['a sold-out dish', [soldOut('A', some('B'))], 'question about payment: A delivery > B delivery'],
  ['one of another order', [soldOut('L', some('B'))], 'rest'],
  [
    'one while the type changes',
    [COLLECT, soldOut('A', some('B'))],
    'asked: A delivery > collection',
  ],

  [
    'the first dish’s cart',
    [press('delivery', null), held('A', 'collection')],
    'asked: A collection > delivery',
  ],
  ['a first dish whose cart never came', [press('delivery', null), failed(null)], 'rest'],
  ['another cart', [COLLECT, held('C')], 'rest'],
  ['another cart after the answer', [COLLECT, answered('A', some('B')), held('C')], 'rest'],
  ['a late answer for the old cart', [COLLECT, held('C'), answered('A', some('B'))], 'rest'],
  [
    'an answer for another cart',
    [COLLECT, answered('Z', some('B'))],
    'asked: A delivery > collection',
  ],
  ['a failure of another cart', [COLLECT, failed('Z')], 'asked: A delivery > collection'],
  ['late ends', [FILLED, REFUSED, failed('A'), held('A')], 'rest'],
  ['ends that are another’s', [COLLECT, FILLED, REFUSED], 'asked: A delivery > collection'],
])('after %s', (_, events, expected) => {
  expect(tell(after(events))).toBe(expected);
});

// The last row shows the difference between the two functions: once B is held the answer can still
// be read, but nobody is asked any more, so the status is null.
it.each<[string, readonly MoveEvent[], unknown, string | null]>([
  ['at the question', [COLLECT, answered('A', none('B'))], none('B'), 'all_items_missing'],
  [
    'when an answer doesn’t tell what is left',
    [soldOut('A', { missing_items: [line] })],
    { missing_items: [line] },
    'some_items_missing',
  ],
  ['once it is answered', [COLLECT, answered('A', some('B')), held('B')], some('B'), null],
])('tells what is asked %s', (_, events, answer, status) => {
  const move = after(events);
  // The rows build their expected answers anew, so they have to be compared by content, not by
  // identity.
  expect([answerIn(move), statusIn(move)]).toEqual([answer, status]);
});
