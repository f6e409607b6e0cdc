import { getNearestBusinessHours } from '#/K3VBaseModule/Utils/openStatus';
import { getTakeAwayCloseAndPreOrderStatus } from './getTakeAwayCloseAndPreOrderStatus';
import {
  checkIfTimeExceedsCloseTime,
  formatTimeToAMPM,
  preorderTakeawayOpenTime,
  sortByTodayForPVY,
  sortServiceSlotsByTimeAndMerge,
} from './openingTimes';
import {
  getCollectionWaitingTime,
  getDeliveryWaitingTime,
  type WaitingTimeRequest,
} from './waitingTimes';

const ZONE = 'Australia/Sydney';

// Saturday 08:00 in Sydney, while it is still Friday in UTC.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-05T22:00:00Z') }));
afterEach(() => jest.useRealTimers());

const SHUT = { show_delivery: 1, show_collection: 1, delivery_time: '45', collection_time: '1' };
const OPEN = { ...SHUT, store_status: { delivery: 'open', collection: 'open' } };
const BUSY = { saturday: [{ start_at: '08:00:00', end_at: '09:00:00', fulfillment_time: 200 }] };

it.each<[WaitingTimeRequest, string, string]>([
  [{ item: OPEN }, '45 mins', '1 min'],
  [{ item: { ...OPEN, delivery_time: '1500', collection_time: '' } }, '1 day', ''],
  [{ item: { ...OPEN, order_time: { delivery: BUSY } }, timeZone: ZONE }, '3 hours', '1 min'],
  [
    { item: { ...OPEN, order_time: { delivery: BUSY } }, timeZone: ZONE, customDate: '2026-06-07' },
    '45 mins',
    '1 min',
  ],
  [{ item: OPEN, timeZone: 'Nowhere/Land' }, '45 mins', '1 min'],
  [
    { item: OPEN, orderWaitingTime: { preparationTime: '20', deliveryTime: 15 } },
    '35 mins',
    '20 mins',
  ],
  [{ item: OPEN, orderWaitingTime: { preparationTime: 0 } }, '45 mins', '1 min'],
  [{ item: SHUT }, 'Closed', 'Closed'],
  [
    { item: { ...SHUT, preorder: 'ENABLED', next_open: '2026-06-06 17:00:00' } },
    'Pre-order',
    'Pre-order',
  ],
  [{ item: { ...SHUT, show_delivery: 0 }, preOrderStatus: true }, 'Closed', 'Pre-order'],
])('waiting times of %j: %s and %s', (request, delivery, collection) => {
  expect(getDeliveryWaitingTime(request)).toBe(delivery);
  expect(getCollectionWaitingTime(request)).toBe(collection);
});

it.each([
  ['2026-06-06 23:00:00', { openTime: '11:00 PM', tomorrow: false }, 'Opens at '],
  ['2026-06-07 00:30:00', { openTime: '12:30 AM', tomorrow: true }, 'Opens tomorrow at '],
  ['2026-06-08 09:00:00', { openTime: '2026-06-08 9:00 AM' }, 'Opens at '],
  ['0000-00-00 00:00:00', undefined, 'Opens at '],
  ['', undefined, undefined],
])('words an opening at %j on the takeaway’s clock', (nextOpen, time, prefix) => {
  expect(preorderTakeawayOpenTime(nextOpen, ZONE, 'opening_time_text')).toEqual(time);
  expect(preorderTakeawayOpenTime(nextOpen, ZONE, 'close_message')).toBe(prefix);
});

it('finds the next opening in the best source that there is', () => {
  const hours = [
    { service_type: 'Delivery', open_at: '2026-06-06 17:00:00' },
    { service_type: 'Collection', open_at: '2026-06-06 11:00:00' },
    { service_type: 'Delivery', open_at: '2026-06-06 07:00:00' },
  ];
  const preorder = { collection: { next_open: 'noon' } };
  expect(getNearestBusinessHours(hours, 'delivery', preorder, ZONE, 'told')).toBe('told');
  expect(getNearestBusinessHours(hours, 'delivery', preorder, ZONE, '', true)).toBe('noon');
  expect(getNearestBusinessHours(hours, 'delivery', preorder, ZONE)).toBe('');
  expect(getNearestBusinessHours(hours, 'delivery', null, ZONE)).toBe('2026-06-06 17:00:00');
  expect(getNearestBusinessHours(hours, null, null, ZONE)).toBe('2026-06-06 11:00:00');
});

it.each([
  ['2026-06-06 09:00:00', '2026-06-06 12:00', 'Order before 08:15 AM to get it today'],
  ['2026-06-06 08:44:00', '2026-06-06 12:00', 'Order now to get it tomorrow'],
  [undefined, '2026-06-06 12:00', 'Pre-order for later'],
  ['2026-06-06 09:00:00', '2026-06-05 12:00', undefined],
  ['2026-06-06 09:00:00', null, undefined],
])('closing at %s with the slot %s says %j', (closeAt, slot, text) => {
  expect(checkIfTimeExceedsCloseTime(closeAt, '45', slot, ZONE).displayText).toBe(text);
});

it('puts first the open takeaways that deliver before they close', () => {
  const closing = (id: number, time: string) => ({
    id,
    delivery_time: '30',
    business_hours: [{ close_at: `2026-06-06 ${time}` }],
  });
  const onlineTakeaways = [closing(1, '08:29:59'), closing(2, '08:30:00'), closing(3, '22:00:00')];
  const [first, second, third] = onlineTakeaways;
  const sorted = sortByTodayForPVY({ onlineTakeaways }, ZONE).onlineTakeaways;
  expect(sorted).toEqual([second, third, first]);
});

it.each([
  [['05:00:00-23:00:00', '00:00:00-04:59:59'], ['00:00:00-23:00:00']],
  [
    ['11:00:00-23:00:00', '00:00:00-04:59:59'],
    ['00:00:00-04:59:59', '11:00:00-23:00:00'],
  ],
  [['17:00:00-04:59:59'], ['17:00:00-04:59:59']],
])('joins the hours %j only across the end of the business day', (given, merged) => {
  const hours = given.map((slot) => {
    const [open_at, close_at] = slot.split('-').map((time) => `2026-06-06 ${time}`);
    return { service_type: 'Delivery', open_at, close_at };
  });
  const { mergedDeliveryTimes, mergedCollectionTimes } = sortServiceSlotsByTimeAndMerge(hours);
  expect(mergedDeliveryTimes.map((slot) => `${slot.open_at}-${slot.close_at}`)).toEqual(merged);
  expect(mergedCollectionTimes).toEqual([]);
});

it.each([
  ['17:30:00', '5:30 PM'],
  ['00:15', '12:15 AM'],
  ['12:00', '12:00 PM'],
  ['24:00', '12:00 AM'],
  ['25:00', ''],
  ['ab:cd', ''],
])('%s reads %j', (time, text) => expect(formatTimeToAMPM(time)).toBe(text));

it.each([
  ['takeaway_list', '', 'delivery', false, false],
  ['takeaway_list', '', 'collection', true, false],
  ['takeaway_list', '', 'both', false, true],
  ['takeaway_list', 'piz', 'collection', false, false],
  ['favourite_takeaway_list', '', 'collection', false, false],
])('a card that delivers now and is collected from later, in %s %j %s', (...row) => {
  const [view, text, orderType, canPreOrder, isTakeAwayClosed] = row;
  expect(
    getTakeAwayCloseAndPreOrderStatus(
      view,
      true,
      text,
      orderType,
      1,
      'open',
      1,
      'closed',
      'no',
      'yes',
    ),
  ).toEqual({ canPreOrder, isTakeAwayClosed });
});
