/*
 * Checks how missing items are marked, told to the chat, put into a claim and read back from an
 * earlier claim. The first test feeds each result of `updateMissingItems` into the next step; the
 * second lays claims over fresh lines. Pizza has two add-ons and cola none, which covers both
 * kinds of line.
 */
import { UPDATE_MISSING_ITEMS as MODE } from '#/AppModules/SupportModule/SupportConstants';
import { getMissingItemsName } from '../Components/Refunds/getMissingItemsName';
import {
  filterMissingItems,
  getMissingItems,
  isAllSelectedItems,
  isMissingItemsAvailable,
  setRefundData,
  updateMissingItems,
} from './missingItems';

/**
 * `id` is what a tap is matched by, `item_addon_id` what an earlier claim is matched by.
 */
const cheese = { id: 11, item_addon_id: 100, name: 'Cheese', menu_price: '1.00' };
const pizza = {
  id: 1,
  item_id: 10,
  name: 'Pizza',
  menu_price: '9.00',
  addons: [cheese, { id: 12, item_addon_id: 101, name: 'Ham', menu_price: '2.00' }],
};
const cola = { id: 2, item_id: 20, name: 'Cola', menu_price: '1.50' };

it('marks lines and add-ons for the chat and for the claim alike', () => {
  const none = updateMissingItems([pizza, cola]);
  expect(isMissingItemsAvailable(none)).toBe(false);
  const all = updateMissingItems(none, MODE.SELECTED_ALL_ITEMS, true);
  expect(isAllSelectedItems(all)).toBe(true);
  expect(filterMissingItems(all).item).toHaveLength(2);

  // The item mode toggles, so tapping the selected cola clears it and leaves the pizza marked.
  const allButCola = updateMissingItems(all, MODE.SELECTED_ITEM, cola);
  expect(isAllSelectedItems(allButCola)).toBe(false);
  expect(allButCola?.[1]).toMatchObject({ isSelected: false, type: '' });

  const onlyCheese = updateMissingItems(none, MODE.SELECTED_ADDON_ITEMS, pizza, pizza.id, cheese);
  // The pizza goes into the claim for its cheese alone, and its own `type` stays null.
  expect(filterMissingItems(onlyCheese).item).toMatchObject([{ name: 'Pizza', type: null }]);
  // Add-ons count from 2 under their line while lines count by themselves, so "2." stands here
  // twice.
  expect(getMissingItems(onlyCheese)).toBe(
    '1. Pizza - 9.00 \n2. Cheese - 1.00 - (Missing)\n3. Ham - 2.00 \n2. Cola - 1.50 \n',
  );
});

it('shows an earlier claim in the lines that it was made for', () => {
  const log = [
    { item_addon_id: 100, type: 'MISSING', name: 'Cheese' },
    { item_addon_id: 101, type: null, name: 'Ham' },
  ];
  // Same dish as `pizza` but without add-ons: the log has two entries, so the claim can't belong
  // to this line.
  const plainPizza = { ...pizza, id: 3, addons: [] };
  const marks = (claim: Parameters<typeof setRefundData>[1]) =>
    setRefundData([plainPizza, pizza, cola], claim).map(({ isSelected, addons }) => [
      isSelected,
      ...(addons ?? []).map((addOn) => addOn.isSelected),
    ]);
  const claimed = { item_id: 10, type: null, name: 'Pizza', order_item_addon_refund_log: log };
  expect(marks([claimed])).toEqual([[false], [false, true, false], [false]]);
  // A claim for the line itself marks all its add-ons, even the ham, whose log entry has no type.
  expect(marks([{ ...claimed, type: 'MISSING' }])).toEqual([[false], [true, true, true], [false]]);

  const missing = (item_addon_id: number, name: string) => ({
    item_addon_id,
    name,
    type: 'MISSING',
  });
  const both = [missing(100, 'Cheese'), missing(101, 'Ham')];
  const claims = [
    { ...claimed, order_item_addon_refund_log: both },
    { item_id: 20, type: 'MISSING', name: 'Cola', order_item_addon_refund_log: both },
  ];
  expect(getMissingItemsName(claims)).toBe('Pizza -(Cheese , Ham ), Cola ');
  expect(getMissingItemsName([null, ...claims.slice(1)])).toBe('Cola ');
});
