/*
 * Checks the lowest add-on price for both catalogue forms, built from the same lists: grouped for
 * versions 2 and 3, split for version 3.5.
 */
import { splitCatalogue, transformAddonDataForV3 } from './addOnCatalogue';
import { getAddonPriceForItemV3_5, getUpdatedData } from './fromPrices';

/**
 * Group 1 is optional and leads to 2, which demands a choice; 3 and 4 lead to each other; 5
 * demands one through its radio add-on. Add-on 99 doesn't exist.
 */
const lists = {
  categories: [
    { id: 1, maximum: '0', next_move: 2, next_moves: [10] },
    { id: 2, minimum: 1, maximum: '3', next_moves: [21, 99, 20, 22] },
    { id: 3, next_move: 4 },
    { id: 4, next_move: 3 },
    { id: 5, next_moves: [50] },
  ],
  addons: [
    { id: 10, type: 'multi', price: '0.10' },
    { id: 20, type: 'multi', price: 1.5 },
    { id: 21, type: 'multi', price: '0.99' },
    { id: 22, type: 'multi', price: 'ask' },
    { id: 50, type: 'radio', price: '4' },
  ],
};
const groups = transformAddonDataForV3(lists);

it('gives each group of version 3 its add-ons in its own order, and a maximum', () => {
  expect(groups[2]?.addon.map(({ id }) => id)).toEqual([21, 20, 22]);
  // A maximum of 0 and a missing one both become 255.
  expect([1, 2, 3].map((id) => groups[id]?.category.maximum)).toEqual([255, 3, 255]);
});

// In the first row `ask` isn't a price, so 0.99 is the lowest. In the third, 99 is unknown and 1
// optional, so 5 wins over 2 by its place in the list.
it.each([
  ['past an optional group', 1, null, '0.99'],
  ['a chain that comes back', 3, null, null],
  ['the first listed group that demands a choice', null, [99, 1, 5, 2], '4.00'],
  ['only optional groups', 0, [1], null],
])('the lowest price of %s', (_, start, nextMoves, expected) => {
  expect(getUpdatedData(start, groups, nextMoves)).toBe(expected);
});

// With minimum 0 the first selection is passed over and the radio add-on of the second gives 2.50.
// With minimum 1 the first counts, and its entry without a price is ignored.
it.each([
  [0, '2.50'],
  [1, '1.00'],
])('version 3.5 goes by the item’s own prices and minimum %i', (minimum, expected) => {
  const selections = [
    {
      minimum,
      modifiers: [
        { item_addon_id: 10, price: '2.00' },
        { item_addon_id: 20, price: 1 },
        { item_addon_id: 21 },
      ],
    },
    { modifiers: [{ item_addon_id: 50, price: '2.5' }] },
  ];
  expect(getAddonPriceForItemV3_5(selections, splitCatalogue(lists))).toBe(expected);
});
