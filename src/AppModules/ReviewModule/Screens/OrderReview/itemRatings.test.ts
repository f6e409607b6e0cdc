/*
 * Follows one small receipt from its loaded rows, through the customer's choices, to the part of
 * the review that is sent.
 */
import { areAllRated, hasNewRating, itemReviewOf, itemRowsOf, withRatings } from './itemRatings';

const receipt = {
  item: [
    { id: 1, item_id: 11, name: 'Cola', price: '4.99' },
    { id: 2, item_id: 12, name: 'Pasta', price: '5' },
    { id: 3, item_id: 13, name: 'Pizza', price: 9.5 },
    { id: 4, item_id: 14, name: 'Note', price: 'abc' },
  ],
  item_review: [{ id: 91, cart_id: '2', value: '5' }],
};

it('offers what costs enough, and sends only what is rated', () => {
  const loaded = itemRowsOf(receipt, '5');
  expect(loaded.map(({ name, rating }) => [name, rating])).toEqual([
    ['Pasta', 5],
    ['Pizza', null],
  ]);
  // Giving Pasta the 5 it already had is nothing new, and Pizza is still unrated.
  expect([areAllRated(loaded), hasNewRating(loaded, withRatings(loaded, { 2: 5 }))]).toEqual([
    false,
    false,
  ]);

  // Pasta keeps its 5 and its rating's id 91; Pizza is new and has no id.
  const rated = withRatings(loaded, { 3: 1 });
  expect([areAllRated(rated), hasNewRating(loaded, rated)]).toEqual([true, true]);
  expect(itemReviewOf(rated)).toEqual({
    item_review: [
      { id: 91, cart_id: 2, item_id: 12, rating: 5 },
      { id: undefined, cart_id: 3, item_id: 13, rating: 1 },
    ],
  });
  expect(itemReviewOf(itemRowsOf({}, 0))).toEqual({});
});
