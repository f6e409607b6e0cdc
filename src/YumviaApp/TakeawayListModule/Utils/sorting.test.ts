/*
 * Checks the orders of the takeaway list together with what they rest on: distances, best-match
 * scores, discounts and their wording. The sort cases are reversed before they are sorted, so a
 * sort that did nothing would fail. The clock is stopped on a Friday because advanced discounts
 * hold only on certain weekdays.
 */
import type { TakeawayListItem } from '../TakeawayListModels';
import { getMaxAdvaceTakeList, getMinimumOrderDiscountText, portalDiscount } from './discounts';
import { distanceBestMatch, patchDistanceOfTakeaway } from './distances';
import { filterTakeawayData } from './sorting';

/**
 * Open for both order types, with two spellings of the status because its case mustn't matter.
 * Cases without these fields count as closed and sink in the orders that look at opening first.
 */
const OPEN = {
  show_delivery: 1,
  show_collection: 1,
  store_status: { delivery: 'open', collection: 'OPEN' },
};
const at = (distanceInMiles: number) => ({ distanceInMiles });
/**
 * One more than the 5 that JavaScript's getDay gives for a Friday.
 */
const FRIDAY = '6';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 5, 12) }));
afterEach(() => jest.useRealTimers());

// Each list stands in the expected order.
it.each<[string, TakeawayListItem[]]>([
  ['Nearby', [{ name: 'z' }, { ...at(1), name: ' a' }, { ...at(1), name: 'B' }, at(-2)]],
  [
    'Rating',
    [
      { rating: '4.36', total_reviews: 6, ...at(1) },
      { rating: 4.44, total_reviews: 90, ...at(2) },
      { rating: 3, total_reviews: 6 },
      { rating: 4.8, total_reviews: 5 },
    ],
  ],
  [
    'Delivery_time',
    [
      { ...OPEN, delivery_time: '45.5', ...at(1) },
      { ...OPEN, delivery_time: '45', ...at(2) },
      { ...OPEN, delivery_time: '100' },
      { ...OPEN, delivery_time: 'soon' },
      { delivery_time: '5' },
    ],
  ],
  [
    'Minimum_order',
    [
      { name: 'a', delivery: { minimum_order: 0 }, ...at(9) },
      { name: 'b' },
      { delivery: { minimum_order: '9.5' } },
      { delivery: { minimum_order: '10' } },
    ],
  ],
  [
    'Delivery_fee',
    [
      { ...OPEN, name: 'a', delivery: { charge: '2.00' }, ...at(9) },
      { ...OPEN, name: 'b', delivery: { charge: 2 } },
      { delivery: { charge: 0 } },
    ],
  ],
  [
    'Discount',
    [
      { discount: 15, delivery_time: '45', ...at(9) },
      { discount: 15, delivery_time: '45.5' },
      { discount: 50, advanced_discounts: [{ value: '10', days: FRIDAY }] },
      { advanced_discounts: [{ value: 90, days: '1' }] },
    ],
  ],
  [
    'Collection_time',
    [{ ...OPEN, collection_time: '9' }, { ...OPEN, collection_time: '10' }, { collection_time: 1 }],
  ],
  [
    'BestMatch',
    [
      { best_match: 12.5, ...at(3) },
      { best_match: 9.75, ...at(1) },
      { best_match: Number.NaN },
      { best_match: 99, ...at(3.01) },
    ],
  ],
])('sorts by %s', (key, expected) => {
  // The list is frozen, so a sort that worked in place would throw.
  expect(filterTakeawayData(key, Object.freeze([...expected].reverse()))).toEqual(expected);
});

it('keeps the order of equal takeaways, and under a key that orders nothing', () => {
  const list = [{ id: 2 }, { id: 1 }];
  expect(filterTakeawayData('Rating', list)).toEqual(list);
  // Here toBe asks for the very same array: a key without an order hands back its input, not a
  // copy.
  expect(filterTakeawayData('Minimum order', list)).toBe(list);
  expect(filterTakeawayData('Rating', null)).toEqual([]);
});

const WEIGHTS = { distance: { min_value: 0, max_value: 10, value_split: 5, weightage: 20 } };

// The range of 10 is split into five steps of 2, whose shares start at 2, 1.6, 1.2, 0.8 and 0.4.
// Within a step the share falls by 0.1 for each unit: 3.5 lies 1.5 into the second step and gives
// 1.6 - 0.15 = 1.45. At the maximum of 10 nothing is left.
it.each([
  [0, 2],
  [1, 1.9],
  [2, 1.6],
  [3.5, 1.45],
  [8, 0.4],
  [9.9, 0.21],
  [10, 0],
])('a distance of %d adds %d to the best-match score', (away, share) => {
  expect(distanceBestMatch(WEIGHTS, away)).toBeCloseTo(share);
  expect(distanceBestMatch({ distance: {} }, away)).toBe(0);
});

it('measures copies in the country’s unit, and nothing without a whole point', () => {
  const data = [Object.freeze({ lat: '54.1', lng: -1, best_match: 5 }), { lat: 54 }];
  const answer = { data, value: { location: { lat: 54, long: -1 } } };
  const [near, unplaced] = patchDistanceOfTakeaway(answer, 'miles', [{}, {}, {}, {}, WEIGHTS]);
  expect(near?.distanceInMiles).toBeCloseTo(6.909);
  // The takeaway's own 5 plus the share of its distance: 6.909 lies 0.909 into the step that
  // starts with 0.8, which gives about 0.71.
  expect(near?.best_match).toBeCloseTo(5.71);
  expect(unplaced).toBe(data[1]);
  expect(patchDistanceOfTakeaway(answer, 'kms', null)[0]).toMatchObject({
    distanceInMiles: expect.closeTo(11.12),
    best_match: 5,
  });
  const halfPoint = { data, value: { location: { lat: 54 } } };
  expect(patchDistanceOfTakeaway(halfPoint, 'miles', null)).toEqual(data);
});

it('counts the discounts of today and of this platform, with days as a text or a list', () => {
  const best = { value: '20', days: [5, 6], service_type: 3, platform: 'MOBILE' };
  // Two of the four count, those of 9 and 20. The 40 falls on other days and the 50 is for the
  // web, so 20 is the best one left.
  expect(
    getMaxAdvaceTakeList([
      { value: 9, days: '1,6', service_type: 3 },
      best,
      { value: 40, days: '1,5', service_type: 3 },
      { value: 50, days: FRIDAY, service_type: 3, platform: 'web' },
    ]),
  ).toEqual({ maxAdvanceDiscountItem: best, listCount: 2 });
});

// The larger discount is expected, except in the last case: with a gift type the portal's '10' is
// shown as it came, although 20 is more.
it.each<[TakeawayListItem, unknown]>([
  [{}, undefined],
  [{ discount: 5 }, 5],
  [{ discount: 9, portal_discount: '10' }, 10],
  [{ discount: 20, setting: { discount: 10 } }, 20],
  [{ discount: 20, portal_discount: '10', gifttype: 'item' }, '10'],
])('the discount to show of %j is %p', (takeaway, shown) => {
  expect(portalDiscount(takeaway)).toBe(shown);
});

it.each([
  [true, '10', false, 'Min: £10 '],
  [false, '10.5', true, '(over £10.50)'],
  [false, '10', false, '(min. order £10)'],
  [undefined, '10', false, ''],
])('words a minimum order: %p, %p, %p', (isOnline, amount, isFree, text) => {
  expect(getMinimumOrderDiscountText(isOnline, amount, '£', isFree)).toBe(text);
});
