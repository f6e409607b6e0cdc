/*
 * Checks the counting in the cart and the lookups in the menu. Three basket lines are turned into
 * cart entries twice, once for everybody together and once per customer, and the same questions
 * are put to both carts.
 */
import { getCartItemsFromBasketResponse } from '#/AppModules/BasketModule/Utils/cartEntries';
import { getItemImageForBasket, getQuantity, isItemAddedToCartFromCategory } from './menuAndCart';

/**
 * Item 7 stands on two lines, one of them with its quantity as text: 1 + 2 makes the 3 that is
 * expected where customers don't matter.
 */
const lines = [
  { id: 100, item_id: 7, quantity: 1, customer_id: 1 },
  { id: 101, item_id: 7, quantity: '2', customer_id: 2 },
  { id: 102, item_id: 8, quantity: 4, offer: 'bogof' },
];
const cart = getCartItemsFromBasketResponse(lines);
const groupCart = getCartItemsFromBasketResponse(lines, true);

it.each<[string, Parameters<typeof getQuantity>, number]>([
  ['all lines of an item', [{ id: 7 }, cart, false], 3],
  ['an item that is not there', [{ id: 9 }, cart, false], 0],
  ['a line that is edited', [lines[1], cart, true], 2],
  ['the line of a pair', [lines[2], cart, true], 1],
  ['a line, by its item', [lines[1], cart, true, true], 3],
  ['one participant', [{ id: 7 }, groupCart, false, false, 2, true], 2],
  ['a guest, whose id is a text', [{ id: 7 }, groupCart, false, false, '2', true], 2],
  ['a participant who has none', [{ id: 7 }, groupCart, false, false, 3, true], 0],
  ['an entry of nobody', [{ id: 8 }, groupCart, false, false, 3, true], 4],
])('counts %s', (_, given, expected) => {
  expect(getQuantity(...given)).toBe(expected);
});

it('finds a line’s category and picture in the menu', () => {
  const item = [
    { id: 7, image: 'dish.png' },
    { id: 8, image: '' },
  ];
  const menu = [{ id: 1, subcat: [{ id: 10, image: 'sub.png', item }] }, { id: 2 }];
  const line = (item_id: number, subcat = 10) => ({ category_id: 1, subcat, item_id });
  // Item 8 has an empty picture and borrows that of its subcategory; subcategory 11 is not in the
  // menu, which leaves null.
  expect([line(7), line(8), line(7, 11)].map((one) => getItemImageForBasket(menu, one))).toEqual([
    'dish.png',
    'sub.png',
    null,
  ]);
  expect([1, 2, 3].map((id) => isItemAddedToCartFromCategory(id, menu, [line(7)]))).toEqual([
    true,
    false,
    false,
  ]);
});
