/*
 * Feeds busyTimes with orders for one day and compares the busy windows as text.
 */
import { busyTimes, type OrderVolume } from './orderVolume';

const date = '2026-06-05';
const due = (time: string, order_count: number) => ({
  delivery_time: `${date} ${time}`,
  order_count,
});
const range = (min: number, max: number, prep_time: number) => ({ min, max, prep_time });

const volume: OrderVolume = {
  min_to: 3,
  min_collection: 5,
  delivery_wait: 30,
  collection_wait: 30,
  order_volume_range: { to: [range(3, 5, 20), range(6, 10, 40)], collection: [range(5, 9, 15)] },
};
const withDue = (...to: ReturnType<typeof due>[]): OrderVolume => ({
  ...volume,
  orders: { pre_order: { [date]: { to } } },
});
/**
 * A null answer comes out as undefined, which keeps "no limit or nothing due" apart from an empty
 * list, where the limit isn't reached.
 */
const busy = (answer: OrderVolume, isCollection = false, isSplit = true) =>
  busyTimes({ volume: answer, date, isCollection, isSplit })?.map(
    ({ startTime, endTime }) => `${startTime}-${endTime}`,
  );

// Counts start at 1, so two orders at 18:00 make 3, reach min_to and take the 20 minutes of the
// lower range; the one at 18:15 makes 2 and blocks nothing.
it.each([
  [
    'only the time that reaches the limit',
    [due('18:00:00', 2), due('18:15:00', 1)],
    ['18:00:00-18:20:00'],
  ],
  ['the higher range takes longer', [due('18:00:00', 6)], ['18:00:00-18:40:00']],
  ['above every range: the last', [due('18:00:00', 40)], ['18:00:00-18:40:00']],
  ['nothing runs past midnight', [due('23:50:00', 3)], ['23:50:00-23:59:00']],
  ['soon after midnight', [due('00:10:00', 3)], ['00:10:00-00:30:00']],
  [
    'entries of one time are added up',
    [due('18:00:00', 1), due('18:00:00', 1)],
    ['18:00:00-18:20:00'],
  ],
  ['all below the limit', [due('18:00:00', 1)], []],
])('%s', (_, orders, expected) => {
  expect(busy(withDue(...orders))).toEqual(expected);
});

it('a shared kitchen counts both kinds of orders, a split one only its own', () => {
  const answer = withDue(due('18:00:00', 6));
  // Six deliveries make 7, which passes the collection limit of 5 and takes the 15 minutes of the
  // collection range.
  expect(busy(answer, true, false)).toEqual(['18:00:00-18:15:00']);
  expect(busy(answer, true, true)).toBeUndefined();
});

it('no limit and no orders block nothing', () => {
  expect(busy({ ...withDue(due('18:00:00', 9)), min_to: 0 })).toBeUndefined();
  expect(busy(volume)).toBeUndefined();
});
