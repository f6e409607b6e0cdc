/*
 * Checks which changes to a basket leave the text of dishesIn as it is and which alter it. Each
 * case is compared with the same reference, one line of two pizzas with two add-ons: the first
 * table expects equal texts, the second different ones.
 */
import type { BasketAddOn, BasketLine } from '#/AppModules/BasketModule/BasketModels';
import { dishesIn } from './selectShownOrder';

const onion: BasketAddOn = { id: 1, item_addon_id: 31, modifier: 'NO', quantity: 1 };
/**
 * Has no quantity on purpose: a missing one counts as 1.
 */
const ham: BasketAddOn = { id: 2, item_addon_id: 32, modifier: 'NONE', position: 'LEFT' };
const pizza: BasketLine = { id: 7, item_id: 5, quantity: 2, addons: [onion, ham] };
const one = { ...pizza, quantity: 1 };

// In the first case two lines of one pizza add up to the reference's 2. In the last, the line
// being deleted is left out, so the sum is 2 and not 4.
it.each<[string, readonly BasketLine[]]>([
  [
    'divided among lines, with new ids',
    [one, { ...one, id: 8, addons: [{ ...onion, id: 9 }, ham] }],
  ],
  ['with its add-ons in another order', [{ ...pizza, addons: [ham, onion] }]],
  [
    'with numbers as texts',
    [{ ...pizza, quantity: '2', addons: [{ ...onion, quantity: '1' }, ham] }],
  ],
  ['beside a line that goes away', [pizza, { ...pizza, id: 8, isDeleting: true }]],
])('a dish is the same %s', (_, item) => {
  expect(dishesIn({ item })).toBe(dishesIn({ item: [pizza] }));
});

it.each<[string, BasketLine]>([
  ['number', one],
  ['comments', { ...pizza, comments: 'Well done' }],
  ['modifier', { ...pizza, addons: [{ ...onion, modifier: 'NONE' }, ham] }],
  ['half', { ...pizza, addons: [onion, { ...ham, position: 'RIGHT' }] }],
  ['number of an add-on', { ...pizza, addons: [onion, { ...ham, quantity: 2 }] }],
  ['add-on', { ...pizza, addons: [onion, { ...ham, item_addon_id: 33 }] }],
])('a dish is another with another %s', (_, line) => {
  expect(dishesIn({ item: [line] })).not.toBe(dishesIn({ item: [pizza] }));
});
