/*
 * Checks how basket lines are counted towards a coupon's free dishes, and how the JSON that comes
 * with such a dish is read.
 */
import { constructCombinedBasketItemForCoupon, constructFreeCouponItems } from './coupons';

test('a free dish is looked for among the lines that are paid for', () => {
  const bread = { item_id: 5, offer: 'BOGOF', menu_price: '4.00' };
  const cheese = { item_addon_id: 8, name: 'Cheese' };
  const combined = constructCombinedBasketItemForCoupon([
    { ...bread, quantity: 1, price: '4.00', addons: [cheese] },
    { ...bread, quantity: 1, price: '0.00', addons: [cheese] },
    { item_id: 7, quantity: '2', addons: [cheese] },
    { item_id: 7, quantity: 1 },
  ]);
  // The bread at 0.00 differs from its menu price of 4.00, so neither it nor its cheese counts;
  // item 7 adds up to 2 + 1 = 3, with cheese on only 2.
  const counts = Object.entries(combined).map(([key, one]) => [key, one?.combinedQty]);
  expect(Object.fromEntries(counts)).toEqual({ 5: 1, '5-8': 1, 7: 3, '7-8': 2 });
});

test('what a free dish asks for comes as JSON', () => {
  const free = [
    { item: { id: 5 }, addons: '{"next_moves":[3]}' },
    { item: { id: 6 }, addons: '{' },
  ];
  expect(constructFreeCouponItems(free)).toMatchObject([
    { id: 5, next_moves: [3] },
    { id: 6, next_moves: [] },
  ]);
});
