/*
 * Holds the price and text rules for add-ons to worked figures, with plain objects and no running
 * app. The add-on total is tested by itself first, then the price on a row, and then the item's
 * total, which takes an add-on total as a ready string. The last cases turn flat basket records
 * into one line of text and compare a choice with the cart.
 */
import type { BasketAddOn } from '#/AppModules/BasketModule/BasketModels';
import { calculateTotalPriceOfItem } from '../itemPrices';
import { getAddOnPrice, handleAddOnTotal, handleHahCustomPrice } from './addOnPrices';
import {
  areAddOnsEqual,
  constructNestedAddonsForBasketReceipt,
  renderNestedAddons,
  renderParentAddons,
} from './basketAddOns';

/**
 * The modifier is there because an add-on without one isn't counted outside the basket. `more`
 * comes last, so a case can replace any of the defaults.
 */
const one = (id: number, price: string, more?: BasketAddOn) => ({
  id,
  price,
  modifier: 'NONE',
  ...more,
});

// The first case is 0.50 × 2 × 3 = 3.00 and 0.10 × 1 × 2 × 3 = 0.60. A missing parent makes the
// product 0, which is then priced as one. The half of 0.95 becomes 0.48 before it is taken three
// times: 1.44, not 1.43.
it.each<[string, BasketAddOn[], string]>([
  [
    'multiplies along the path',
    [
      one(1, '0', { quantity: 3 }),
      one(2, '0.50', { quantity: 2, nestedId: '1#7-2#' }),
      one(3, '0.10', { parent_path: '1#7-2#8-3#' }),
    ],
    '3.60',
  ],
  [
    'tells apart the places of one add-on',
    [
      one(1, '0'),
      one(2, '0', { item_addon_cat: 7, nestedId: '1#7-2#' }),
      one(3, '1.00', { nestedId: '1#7-2#8-3#' }),
      one(4, '0'),
      one(2, '0', { item_addon_cat: 7, nestedId: '4#7-2#', quantity: 5 }),
    ],
    '1.00',
  ],
  [
    'finds the parent on a basket line',
    [
      one(901, '0', { item_addon_id: 1, quantity: 3 }),
      one(902, '0.50', { item_addon_id: 2, quantity: 2, parent_path: '1#7-2#' }),
    ],
    '3.00',
  ],
  ['counts once without the parent', [one(2, '0.50', { quantity: 4, nestedId: '1#7-2#' })], '0.50'],
  [
    'leaves out "No"',
    [one(1, '1', { modifier: 'NO', menu_price: '1' }), { id: 2, price: '1' }],
    '0.00',
  ],
  [
    'rounds a half first',
    [one(1, '0.95', { isHalfAndHalf: true, position: 'LEFT', quantity: 3 })],
    '1.44',
  ],
])('the add-on total %s', (_, addOns, total) => expect(handleAddOnTotal(addOns)).toBe(total));

it('the add-ons of a basket line cost what the basket says', () => {
  // The first counts by its `menu_price` but is added at its `price`; the second has neither a
  // menu price nor a modifier.
  expect(handleAddOnTotal([{ price: '1.20', menu_price: '2.40' }, { price: '9' }], true)).toBe(
    '1.20',
  );
});

it('a row shows what its add-on costs, and nothing for a free one', () => {
  const ham = one(1, '1.25', { quantity: 2 });
  expect([
    handleHahCustomPrice('LEFT', ham),
    handleHahCustomPrice('RIGHT', ham, true),
    handleHahCustomPrice('WHOLE', ham, true),
    handleHahCustomPrice(null, ham),
    ...[ham, one(2, '0.00'), { ...ham, modifier: 'No' }].map((addOn) => getAddOnPrice(addOn, '£')),
  ]).toEqual(['0.63', '1.26', '2.50', '0.00', '£1.25', '', '']);
});

// With add-ons of 1.50 one item is 6.50. Five under "bogof" pay for three, 19.50. Under "BOGOH"
// the half of 6.25 goes up to 3.13, so a pair is 9.38 and two pairs are 18.76, not 18.75.
it.each([
  ['NONE', '1.50', { qty: 1 }, '13.00'],
  ['', '1.50', { qty: 3, isFromBasketScreen: true }, '19.50'],
  ['NONE', null, { qty: 3 }, '15.00'],
  ['bogof', '1.50', { qty: 5 }, '19.50'],
  ['BOGOH', '1.25', { qty: 2 }, '9.38'],
  ['BOGOH', '1.25', { qty: 4 }, '18.76'],
  ['BOGOH', '1.00', { qty: 0, bogoValue: 0.5 }, '3.00'],
  ['BOGOF', null, { qty: 0, bogoValue: 1 }, '5.00'],
  ['BOGOF', null, { qty: 0 }, '0.00'],
])('5.00 with offer "%s", add-ons of %s for two and %j is %s', (offer, addOnTotal, line, total) => {
  const selectedAddons = addOnTotal ? [{ addOn: [], addOnTotal, itemQuantity: 2 }] : [];
  const itemDetail = { price: '5.00', offer };
  expect(calculateTotalPriceOfItem({ itemDetail, selectedAddons, ...line })).toBe(total);
});

it.each([
  ['without add-ons', []],
  ['with add-ons', [{ addOn: [], addOnTotal: '0.00', itemQuantity: 2 }]],
])('half a penny goes up, as in the basket: %s', (_, selectedAddons) => {
  // Half of 8.95 is 4.475, which goes up to 4.48 before it is added.
  const itemDetail = { price: '8.95', offer: 'BOGOH' };
  expect(calculateTotalPriceOfItem({ itemDetail, selectedAddons, qty: 2 })).toBe('13.43');
});

it('tells a line’s add-ons as one text', () => {
  // Wings has the id 12 to show that "1#" doesn't take in "12#9-5#", and "No Salt" must not become
  // "No No Salt".
  const trees = constructNestedAddonsForBasketReceipt([
    { item_addon_id: 12, name: 'Wings', quantity: 3 },
    { item_addon_id: 1, name: 'Base' },
    { item_addon_id: 2, name: 'Onion', modifier: 'NO' },
    { item_addon_id: 3, name: 'No Salt', modifier: 'NO' },
    { name: 'Cheese', quantity: 2, parent_path: '1#7-2#' },
    { name: 'Dip', parent_path: '12#9-5#' },
    { name: 'Ham', modifier: 'LESS', parent_path: '1#7-3#' },
    { name: 'Smoked', parent_path: '1#7-3#8-4#' },
  ]);
  const text = trees.map((tree, at) => {
    const isLast = at === trees.length - 1;
    return renderParentAddons(tree, isLast) + renderNestedAddons(tree.addons, isLast);
  });
  expect(text.join('')).toBe(
    '3 x Wings - Dip, Base - 2x Cheese, Less Ham - Smoked, No Onion, No Salt',
  );
});

// Order doesn't matter but repeats do, and an item that isn't in the cart differs even from an
// empty choice.
it.each([
  [5, [2, 10, 2], true],
  [5, [2, 10], false],
  [6, [], false],
])('item %s has the add-ons %j in the cart: %s', (itemId, ids, expected) => {
  const entries = [{ item: { id: 5 }, addOns: [{ id: 10 }, { id: 2 }, { id: 2 }] }];
  expect(
    areAddOnsEqual(
      entries,
      ids.map((id) => ({ id })),
      itemId,
    ),
  ).toBe(expected);
});
