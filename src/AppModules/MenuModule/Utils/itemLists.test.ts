/*
 * Covers the grid filler, the clean-up of past items and the lookups by deal, each with a case
 * where nothing is to be added or found.
 */
import {
  getAvailableDealItems,
  getKeyValueFromDeal,
  getUpdatedMenuItemObj,
  padArrayToMultiple,
} from './itemLists';

it('fills only a last row that is short', () => {
  // Four items in three columns leave one in the last row, so two fillers follow.
  expect(padArrayToMultiple([1, 2, 3, 4], 3, 0)).toEqual([1, 2, 3, 4, 0, 0]);
  expect(padArrayToMultiple([1, 2, 3, 4], 2, 0)).toEqual([1, 2, 3, 4]);
});

it('keeps the first of each past item that is still sold', () => {
  const items = [{ id: 1, name: 'first' }, { id: 2 }, { id: 1 }, { id: 3 }];
  // The second item 1 goes as a repeat, and 3 as no longer sold.
  expect(getUpdatedMenuItemObj(items, new Set([3]))).toEqual(items.slice(0, 2));
});

it('finds the items of a deal, and an item among the deals', () => {
  const deals = { 7: [{ id: 1, name: 'in 7' }], 8: [{ id: 1, name: 'in 8' }] };
  expect(getAvailableDealItems(deals, 8)).toEqual([{ type: 'itemRow', props: deals[8][0] }]);
  expect(getAvailableDealItems(deals, 9)).toEqual([]);
  // The text '1' finds the id 1, and deal 7 comes before 8.
  expect(getKeyValueFromDeal(deals, '1', 'name')).toBe('in 7');
  expect(getKeyValueFromDeal(deals, 2, 'name')).toBeNull();
});
