/*
 * Tests the rules that turn an order's times, status and payment into what the customer sees. The
 * clock is frozen ten minutes before midnight in London, so many cases cross into the next day,
 * and the expected values hold only for that moment. Most tests build a small order from defaults
 * and override the fields that matter to the case.
 */
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { OrderRecord } from '../OrderManagementModels';
import { dueText, progressText } from '../Widgets/Experience/orderProgress';
import {
  CountDownTimerHelper,
  getFormattedDeliveryTimeInMinutes,
  isOrderPlacedInLast24Hours,
} from './deliveryCountdown';
import { getOrderStatusText } from './getOrderStatusText';
import { isCashOrder, isRequestedUpdatedDeliveryTime } from './helpRules';
import { getLiveOrdersForPushNotification } from './liveOrders';
import { fetchIntervalBasedOnDistanceInDelivery } from './liveTracking';
import {
  appendOrdinals,
  getDeliveryTimeDelayText,
  isOrderPlacedOneMonthBefore,
} from './orderDates';
import { getPaymentTypeBasedTotalPaidBy } from './paymentTexts';
import { plannedText } from './plannedText';
import { modifiedOrderHistoryList } from './recommendations';
import { getRefundDestinationMessage } from './refundTexts';
import { getSubstitutedItemsRefundAmount } from './substitutions';
import { bearingBetweenLocations, getLatLngInterpolatePos } from './trackingGeometry';
import { getOrderStatusData } from './whereIsOrder';

const LONDON = 'Europe/London';
const SECOND = 1000;
const HOUR = 3600 * SECOND;

// 23:50 in London.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-06-05T22:50:00Z') }));
// Gives the real clock back, so that the frozen one doesn't outlive a test.
afterEach(() => void jest.useRealTimers());

// Each row has the milliseconds left, the status, the pre-order time, two settings and the
// expected text. 3600 + 309 seconds make 01:05:09, and under an hour the hours are left out. From
// a day on, only whole days count, so 26 hours read as 01 Day. Time that has run out stops at
// 00:00, and status 3.5 shows 00:00 even with an hour left.
it.each([
  [90 * SECOND, '2', '', false, 1, '01:30'],
  [HOUR + 309 * SECOND, '2', '', false, 1, '01:05:09'],
  [26 * HOUR, '2', '', false, 1, '01 Day'],
  [50 * HOUR, '2', '0000-00-00 00:00:00', false, 1, '02 Days'],
  [25 * HOUR, '2', '2026-06-06 18:00:00', true, 1, 'Sat 06 Jun 6 PM'],
  [25 * HOUR, '2', '2026-06-06 18:30:00', true, 7, '06-06-2026 6:30 PM'],
  [5 * HOUR, '2', '2026-06-06 05:00:00', false, 1, texts.PREORDER],
  [HOUR, '2', '2026-06-06 01:00:00', false, 1, '01:00:00'],
  [12 * HOUR, '2', '2026-06-06 11:50:00', true, 1, 'Sat 06 Jun 11:50 AM'],
  [HOUR / 2, '1', '2026-06-06 00:20:00', true, 1, 'Sat 06 Jun 12:20 AM'],
  [-HOUR, '1', '2026-06-05 22:50:00', true, 1, 'Fri 05 Jun 10:50 PM'],
  [HOUR / 2, '1', '', true, 1, '30:00'],
  [HOUR, '3.5', '', true, 1, '00:00'],
  [-SECOND, '2', '', true, 1, '00:00'],
])('%i ms before its time, an order at %s shows its countdown', (left, status, slot, ...rest) => {
  // The order of these three must follow the columns of the table above.
  const [showsPreOrder, countryId, shown] = rest;
  expect(CountDownTimerHelper(Date.now() + left, status, slot, showsPreOrder, countryId)).toBe(
    shown,
  );
});

// At status 1 the pre-order time is shown even if a delivery time is given; at the default status
// 2 a real delivery time replaces it, but an all-zero one does not. The day is named only if it
// isn't today on the takeaway's own clock: in New York it is still 18:50 on the 5th, in Sydney
// already 08:50 on the 6th.
it.each<[string, string, OrderRecord, isDateOnly?: boolean]>([
  ['Planned for Sat 06 Jun 11:35 AM', '2026-06-06 11:35:00', { status: '1' }],
  ['Planned for Sat 06 Jun', '2026-06-06 21:00:00', { status: '1' }, true],
  ['Planned for Sat 06 Jun 12 PM', '2026-06-06 11:35:00', { delivery_time: '2026-06-06 12:00:00' }],
  [
    'Planned for 11:35 PM',
    '2026-06-05 23:35:00',
    { status: '1', delivery_time: '2026-06-05 23:59:00' },
  ],
  ['Planned for 11:35 PM', '2026-06-05 23:35:00', { delivery_time: '0000-00-00 00:00:00' }],
  [
    'Planned for 7 PM',
    '2026-06-05 18:00:00',
    { isEventOrder: true, asap_order_time: '2026-06-05 19:00:00' },
  ],
  ['Planned for 8 PM', '2026-06-05 20:00:00', { time_zone: 'America/New_York' }],
  ['Planned for 12:20 PM', '2026-06-06 12:20:00', { time_zone: 'Australia/Sydney' }],
  ['Planned for 12:10 AM', '2026-06-05 00:10:00', { status: '3', sending: 'to' }],
  ['', '2026-06-05 23:40:00', { status: '3', sending: 'collection' }],
  ['', '2026-06-05 23:40:00', { status: '3.5' }],
  ['', '2026-06-06 11:35:00', { status: '4.1' }],
  ['', '0000-00-00 00:00:00', { delivery_time: '2026-06-06 00:20:00' }],
])('says "%s" of an order for later', (said, pre_order_time, order, isDateOnly = false) => {
  // The row's fields are spread last, so they override these defaults.
  const later = { status: '2', sending: 'to', time_zone: LONDON, pre_order_time, ...order };
  expect(plannedText(later, texts, isDateOnly)).toBe(said);
});

it('takes times as the takeaway’s clock shows them, across midnight too', () => {
  const left = (time: string, ...flags: boolean[]) =>
    getFormattedDeliveryTimeInMinutes(LONDON, time, ...flags);
  // From 23:50 to 00:30 are 40 minutes, as a number; a time that has passed gives the text '0'
  // instead.
  expect([left('2026-06-06 00:30:00'), left('2026-06-05 23:00:00')]).toEqual([40, '0']);
  // The first flag asks for seconds and the second lets them go below zero: 23:49:30 was 30
  // seconds ago.
  expect(left('2026-06-05 23:49:30', true, true)).toBe(-30);
  // A time equal to the present minute already counts as due.
  const isDue = (time: string) => isRequestedUpdatedDeliveryTime(time, LONDON, 0);
  expect([isDue('2026-06-06 00:30:00'), isDue('2026-06-05 23:50:00')]).toEqual([false, true]);
  // Since noon on 6 May no whole month has gone by; since noon on 5 May one has, and nearly twelve
  // hours more.
  expect(isOrderPlacedOneMonthBefore('2026-05-06 12:00:00', LONDON)).toBe(true);
  expect(isOrderPlacedOneMonthBefore('2026-05-05 12:00:00', LONDON)).toBe(false);

  const details = { data: { id: 7, time_zone: LONDON } };
  // The request names its order as the text '7' while the details hold the number 7; they must
  // still be matched.
  const wait = (requestedTime: string) =>
    getDeliveryTimeDelayText(details, [{ orderId: '7', requestedTime }]);
  // These lie 15, 40 and 120 seconds back, one on each side of the limits at 30 and 60 seconds.
  expect(['2026-06-05 23:49:45', '2026-06-05 23:49:20', '2026-06-05 23:48:00'].map(wait)).toEqual([
    texts.DELIVERY_DELAY_LOADING_MESSAGE,
    texts.DELIVERY_DELAY_MESSAGE_LESS_A_MINIS,
    texts.DELIVERY_DELAY_MESSAGE_MORE_A_MINIS,
  ]);
});

it('shows the orders of a day outside of the app, pre-orders when their time has come', () => {
  const order = (id: number, delivery_time: string, more?: OrderRecord): OrderRecord => ({
    id,
    delivery_time,
    time_zone: LONDON,
    order_placed_on: '2026-06-05 23:10:00',
    sending: 'to',
    status: '2',
    ...more,
  });
  // Orders 5 and 6 share this slot, so their delivery times alone decide: the one due in 30
  // minutes is shown, the one due in over two hours isn't yet.
  const slot = { pre_order_time: '2026-06-06 02:00:00', wait: '45' };
  const live = getLiveOrdersForPushNotification([
    order(9, '2026-06-06 00:10:00', { store: { id: 4, name: 'Curry Hut' } }),
    order(8, '2026-06-04 23:51:00', { status: '4.1', cancel_reason_message: 'Closed' }),
    order(7, '2026-06-04 23:49:00'),
    order(6, '2026-06-06 02:00:00', slot),
    order(5, '2026-06-06 00:20:00', slot),
  ]);
  // Order 8 was due 23 hours and 59 minutes ago and stays; order 7, two minutes older, falls out.
  // The ids went in descending and come out ascending.
  expect(live.map(({ id }) => id)).toEqual(['5', '8', '9']);
  // Without a store its id becomes -1, and the cancel reason replaces the usual status text.
  expect(live[1]).toMatchObject({ storeId: -1, statusText: 'Closed', duration: '0' });
  expect(live[2]).toMatchObject({
    storeName: 'Curry Hut',
    orderType: 'delivery',
    duration: '1200',
    totalDuration: 3600,
    statusText: texts.LA_PREPARING_YOUR_ORDER,
  });
  expect(isOrderPlacedInLast24Hours({ delivery_time: '2026-06-06 00:10:00' })).toBe(false);
});

it('finds the driver’s way, and asks more often once he is near', () => {
  const at = (latitude: number, longitude: number) => ({ latitude, longitude });
  const bearings = [at(1, 0), at(0, 1), at(-1, 0), at(0, -1)].map((place) =>
    Math.round(bearingBetweenLocations(at(0, 0), place)),
  );
  // North, east, south and west in turn; west has to be 270 and not -90.
  expect(bearings).toEqual([0, 90, 180, 270]);
  expect(getLatLngInterpolatePos(0.5, at(0, 0), at(0, 10)).longitude).toBeCloseTo(5);
  // Equal points need care, because the usual interpolation on a sphere divides by the sine of the
  // angle between them, which is zero here.
  expect(getLatLngInterpolatePos(0.5, at(3, 4), at(3, 4))).toEqual(at(3, 4));

  const every = (latitude?: unknown, locations?: { lat: number; lng: number }[]) =>
    fetchIntervalBasedOnDistanceInDelivery({
      data: { delivery: { latitude: latitude as string, longitude: '0' }, driver: { locations } },
    });
  expect(every('0.004', [{ lat: 0, lng: 0 }])).toBe(10_000);
  expect(every('0.005', [{ lat: 0, lng: 0 }])).toBe(30_000);
  // No latitude and no driver location both lead to the slow interval of 30 seconds.
  expect([every(undefined, [{ lat: 0, lng: 0 }]), every('0', [])]).toEqual([30_000, 30_000]);
});

it('says what paid an order, and where a refund goes', () => {
  const paidBy = (card: string, wallet: string, code: string, isMode = false) =>
    getPaymentTypeBasedTotalPaidBy(card, wallet, code, '£', isMode);
  expect(paidBy('12.5', '3', '12')).toBe('(Yumvia Wallet: £3.00, Card: £12.50)');
  expect(paidBy('12.5', '3', '12', true)).toBe('CARD_&_WALLET');
  // With nothing paid by card or wallet, the payment code decides the answer.
  expect(paidBy('0.00', '0.00', '7', true)).toBe(texts.APPLE_PAY);
  // Cash is the number 0 here, so a check for a truthy payment would miss it.
  expect([isCashOrder({ payment: 0 }), isCashOrder({ payment: '3' })]).toEqual([true, false]);

  const guest = { refundOptions: null, currencySymbol: '£', totalAmount: '20.00' };
  const toCard = `${texts.REFUND_OF} £20.00 ${texts.REFUND_TO_CARD_TEXT}`;
  expect(getRefundDestinationMessage({ ...guest, isUserLoggedIn: false })).toBe(toCard);
  // A guest's refund is known to go to the card, but for a logged-in customer without refund
  // options nothing is said.
  expect(getRefundDestinationMessage({ ...guest, isUserLoggedIn: true })).toBe('');
  const refundOptions = { data: [{ destination: { CARD: '5.00', WALLET: '3.00' } }] };
  const split = { refundOptions, isUserLoggedIn: true, isWalletToCardRefundEnabled: true };
  // The `$` requires the message to end with this text.
  expect(getRefundDestinationMessage(split)).toMatch(RegExp(`${texts.CREDITED_TO_WALLET}$`));
  expect(getRefundDestinationMessage({ ...split, totalPaidByWallet: '3.00' })).toContain(
    texts.CREDITED_TO_WALLET_IN_PART,
  );
  expect(getRefundDestinationMessage({ ...split, isFromViewOrder: true })).toContain(
    texts.USE_FROM_WALLET,
  );
  const item = ['1.25', 0, 2.1].map((refund_amount) => ({ misc: { refund_amount } }));
  // The amounts mix text and numbers and must be added as numbers: 1.25 + 0 + 2.1 = 3.35.
  expect(getSubstitutedItemsRefundAmount({ item })).toBe(3.35);
  expect([0, '2', 12, 21].map(appendOrdinals)).toEqual(['', '2nd', '12th', '21th']);
});

it.each(['1', '2', '3'])('nobody at a table is told to phone, at status %s', (status) => {
  const order = {
    ...{ id: 1, status, sending: 'restaurant', time_zone: LONDON },
    ...{ pre_order_time: '2026-06-05 23:00:00', delivery_time: '2026-06-05 23:00:00' },
  };
  const { additional, message } = getOrderStatusData(order, [], LONDON, texts) ?? {};
  const live = ['3', '4'].map((next) => getOrderStatusText(next, order.sending));
  expect([additional, ...live]).toEqual([undefined, texts.ORDER_IS_READY_ORDER_STATUS, 'Enjoy!']);
  // Joined into one text, so that the two patterns below cover all three sources at once.
  const said = [message, progressText(order, texts), dueText(order, texts)].join(' ');
  expect(said).not.toMatch(/call|driver|collect|on its way/i);
  expect(said).toMatch(/staff|ready/);
});

it('puts the recommended takeaways among the previous orders, or else the pending ones', () => {
  const section = (key: string, ...data: string[]) => ({ title: '', key, data });
  // Turns each section into a short string in which `*` stands for the row that isn't an order id.
  const rows = (...sections: ReturnType<typeof section>[]) =>
    modifiedOrderHistoryList(sections, 3)?.map(({ data }) =>
      data.map((row) => (typeof row === 'string' ? row : '*')).join(''),
    );
  const pending = section('pending orders', 'p', 'q');
  // The recommendations come after the second previous order; a shorter section, as in the next
  // case, gets them at its end.
  expect(rows(pending, section('previous orders', 'a', 'b', 'c'))).toEqual(['pq', 'ab*c']);
  expect(rows(section('previous orders', 'a'))).toEqual(['a*']);
  expect(rows(pending)).toEqual(['pq*']);
});
