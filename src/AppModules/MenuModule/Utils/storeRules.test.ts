/*
 * Pins the edges of the store rules: the fewest reviews shown, the default comment length, the
 * count limit found through an item's nutrition text, and the moment that a slot stands for.
 */
import {
  getDynamicBusinessMoment,
  getItemTageDetails,
  getItemTages,
  getMenuItemInstructionCharLength,
  showReviews,
} from './storeRules';

it('shows reviews from five on', () => {
  expect(['5', 4, undefined].map(showReviews)).toEqual([true, false, false]);
});

it.each([
  ['120', 120],
  [0, 256],
  ['many', 256],
])('with a limit of %p a comment has %i characters', (order_item_comment_count, length) => {
  expect(getMenuItemInstructionCharLength({ order_item_comment_count })).toBe(length);
});

// The tag "constructor" names something that plain objects inherit; it isn't a list of rules, so
// no limit comes of it.
it.each([
  ['{"restriction_tag":"pills"}', 2],
  ['{"restriction_tag":"constructor"}', undefined],
  ['{"restriction_tag"', undefined],
  ['null', undefined],
])('an item with the nutrition %s is limited to %p', (nutrition, limit) => {
  const pills = [
    { type: 'AGE', limit: 18 },
    { type: 'COUNT', limit: 2 },
  ];
  expect(getItemTageDetails(getItemTages({ nutrition }), { pills })?.limit).toBe(limit);
});

it.each([
  ['2026-03-07 00:30:00', '2026-03-07T00:30:00+11:00'],
  ['0000-00-00 00:00:00', '2026-03-03T23:00:00+11:00'],
  ['ASAP', '2026-03-03T23:00:00+11:00'],
  [null, '2026-03-03T23:00:00+11:00'],
])('in Sydney the slot %p shows the menu of %s', (slot, moment) => {
  // Noon UTC on 3 March (months count from 0) is 23:00 in Sydney, the moment expected for slots
  // that can't be read.
  jest.useFakeTimers({ now: Date.UTC(2026, 2, 3, 12) });
  const shown = getDynamicBusinessMoment(slot, 'Australia/Sydney').format();
  jest.useRealTimers();
  expect(shown).toBe(moment);
});
