/*
 * Checks the rules for money, store status, texts, running orders, the menu's information bar and
 * table bookings, mostly as tables of input and expected output. The lock screen is replaced by
 * mock functions; the other helpers run for real. Several expectations depend on the order of
 * object keys or of arguments, so reordering those in the code breaks tests here.
 */
import { liveActivities } from '#/platform/liveActivities';
import * as Business from './BusinessUtils';
import { getOrderStatusWithText } from './OrderStatusDisplay';
import * as Orders from './OrderUtils';
import { formEventData } from './TableBookingEvent';

// Jest lifts this above the imports, so the code under test gets the mock. `activities` is made
// once and handed out at each call, which lets the test read the same mock functions that the code
// has called.
jest.mock('#/platform/liveActivities', () => {
  const activities = { startLiveOrderTracking: jest.fn(), removeLiveActivity: jest.fn() };
  return { liveActivities: () => activities };
});

// 0 is a real code and not a missing one. The text '0' matches no numeric key and ends at pounds,
// while undefined takes the fallback.
it.each([
  [0, '€'],
  [7, '$'],
  [10, 'Q'],
  ['0', '£'],
  [undefined, 'fallback'],
])('turns the currency code %p into %s', (code, symbol) => {
  expect(Business.getCurrencyFromBasketResponse(code, 'fallback')).toBe(symbol);
});

it.each([
  ['both open', { deliveryAvailable: true, collectionAvailable: true }, 'closed'],
  ['delivery', { deliveryAvailable: true }, 'delivery only'],
  ['collection', { collectionAvailable: true }, 'collection only'],
  ['a grocery', { collectionAvailable: true, isGrocery: true }, 'delivery only'],
  [
    'delivery without a menu',
    { deliveryAvailable: true, isDeliveryMenuAvailable: false },
    'closed',
  ],
])('names the status of a store: %s', (_, flags, expected) => {
  // Both menus are there unless a case says otherwise: `flags` is spread last, so its
  // `isDeliveryMenuAvailable: false` wins.
  const menus = { isDeliveryMenuAvailable: true, isCollectionMenuAvailable: true };
  expect(Business.getStoreStatus({ ...menus, ...flags }).value).toBe(expected);
});

it.each([
  ['Pre-order now for 9:30 PM', 'Preorder now for later'],
  ['Pre-order for Sat, 9:30 PM', 'Pre-order for Sat'],
  ['Opens on Monday at 10:00 AM', 'Opens on Monday'],
])('leaves the time out of "%s"', (message, expected) => {
  // The first case loses its time and would end in "for", hence the different wording; the other
  // two just get shorter.
  expect(Business.getDateSpecificMessage(true, message)).toBe(expected);
  expect(Business.getDateSpecificMessage(false, message)).toBe(message);
});

it('unescapes banners and keeps their ids apart', () => {
  // Passed twice below, so that the index added to `resp-offer` is what tells the two results
  // apart.
  const banner = '&lt;a id=&quot;resp-offer&quot; href=&quot;/ordernow&quot;&gt;';
  expect(Business.getOfferBannerHtml([banner, banner])).toEqual([
    '<a id="resp-offer0" href="/order-now">',
    '<a id="resp-offer1" href="/order-now">',
  ]);
});

it('shows running orders on the lock screen, and takes finished ones away', () => {
  // The first order has 20 left and is started. The second has 0 and is taken away; it has no id,
  // so -1 stands in for it.
  Business.startLiveActivityIOS([
    { id: 5, duration: 20, status: 2 },
    { duration: 0, orderType: 'delivery' },
  ]);
  const activities = liveActivities();
  expect(activities?.startLiveOrderTracking).toHaveBeenCalledTimes(1);
  // All eleven arguments are passed even where the order lacks the field, because the call goes by
  // position.
  expect(jest.mocked(activities?.startLiveOrderTracking)?.mock.calls[0]).toHaveLength(11);
  expect(jest.mocked(activities?.removeLiveActivity)?.mock.calls[0]?.slice(0, 3)).toEqual([
    -1,
    'delivery',
    0,
  ]);
});

describe('the menu’s information bar', () => {
  const US = 7;
  const UK = 1;
  it.each([
    [US, false, false, [true, true, false]],
    [US, true, false, [true, false, true]],
    [US, false, true, [true, true, false]],
    [US, true, true, [false, true, true]],
    [UK, false, false, [true, false, true]],
    [UK, true, false, [true, false, true]],
    [UK, false, true, [true, true, false]],
    [UK, true, true, [false, true, true]],
  ])('in country %i, group %p, slot %p shows %p', (country, group, slot, expected) => {
    // `Object.values` follows the order in which the options are written, so the three flags are
    // compared by position and not by name.
    expect(Object.values(Orders.getOrderDisplayOptions(group, slot, country))).toEqual(expected);
    const withStatus = Orders.getOrderDisplayOptions(group, slot, country, true);
    // With the last argument set, the first flag stays as it was and the other two are true in
    // every case.
    expect(Object.values(withStatus)).toEqual([expected[0], true, true]);
  });
});

it('words the stages of an order', () => {
  const texts = [
    getOrderStatusWithText(2, 'delivery', 'Restaurant'),
    getOrderStatusWithText(2, 'delivery', 'grocery'),
    getOrderStatusWithText(3, 'delivery', 'grocery'),
    getOrderStatusWithText(3, 'collection', 'grocery'),
    getOrderStatusWithText(3.5, 'collection', 'grocery'),
  ];
  // Null counts as one of the five, so the four wordings before it must all differ.
  expect(new Set(texts).size).toBe(5);
  expect(texts.at(-1)).toBeNull();
  expect(Orders.getOrderTrackingOrdertype('to')).toBe('delivery');
  expect(Orders.formatAddonsItem({ name: 'Cheese', quantity: 2 })).toBe('2x Cheese');
  expect(Orders.formatAddonsItem({ name: 'Cheese', quantity: '1' })).toBe('Cheese');
});

it('puts a table into the calendar by the takeaway’s clock', () => {
  const state = {
    timeZone: 'America/New_York',
    countryId: 7,
    countryIso: 'US',
    storeConfigResponse: { name: 'Luigi', interval_table_booking: '90' },
  };
  const form = {
    selectedTime: '07:30 PM',
    formattedSelectedDate: '2026-07-05',
    mobileNo: '2025550123',
  };
  const event = formEventData(state, form);
  // New York is four hours behind UTC in July, so 19:30 there is 23:30 UTC, whatever the zone of
  // the machine that runs the test.
  expect(event.startTime.toISOString()).toBe('2026-07-05T23:30:00.000Z');
  // The interval comes as the text '90': 23:30 plus 90 minutes is 01:00 on the next day.
  expect(event.endTime.toISOString()).toBe('2026-07-06T01:00:00.000Z');
  // The country's dialling code 1 is put before the ten digits.
  expect(event.phone).toBe('12025550123');
  expect(event.description).toContain('on 05 Jul 2026 at 07:30 PM');
});
