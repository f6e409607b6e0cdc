/*
 * Checks which widgets show for orders in different stages. Each row's order and driver locations
 * become a screen, every name in `WIDGETS` goes through `getDynamicOrderScreenProps`, and the
 * names still shown are joined into one string. The clock is frozen, as the pre-order rows depend
 * on the present time.
 */
import { orderScreen } from '#/testing/orderScreen';
import type { OrderRecord } from '../OrderManagementModels';
import { getDynamicOrderScreenProps, type WidgetName } from './orderScreenProps';

// 23:50 in London.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-06-05T22:50:00Z') }));
afterEach(() => void jest.useRealTimers());

/**
 * The expected strings must name widgets in this sequence, since filtering keeps it.
 */
const WIDGETS: readonly WidgetName[] = [
  'OrderTrackingWidget',
  'OrderStatusAnimation',
  'LiveTrackingMap',
  'DriverPinComponent',
  'MapTracker',
  'CouponPromotion',
  'FootballBanner',
];
const SENT: OrderRecord = { status: '3', sending: 'TO', deliveryPin: '0042' };
/**
 * The slot is 70 minutes after the frozen 23:50. A `wait` of 30 leaves the map hidden, and one of
 * 70 brings it out.
 */
const PRE_ORDER = { pre_order_time: '2026-06-06 01:00:00', time_zone: 'Europe/London' };
const HERE = [{ lat: 1, lng: 1 }];

test.each<[string, OrderRecord, typeof HERE, string]>([
  [
    'just placed',
    { status: '1' },
    [],
    'OrderStatusAnimation MapTracker CouponPromotion FootballBanner',
  ],
  ['followed on its way', SENT, HERE, 'OrderTrackingWidget LiveTrackingMap DriverPinComponent'],
  [
    'on its way with nobody knows whom',
    SENT,
    [],
    'OrderStatusAnimation DriverPinComponent MapTracker CouponPromotion FootballBanner',
  ],
  [
    'cancelled on its way',
    { ...SENT, status: '4.1' },
    HERE,
    'OrderStatusAnimation MapTracker CouponPromotion FootballBanner',
  ],
  ['for later', { ...PRE_ORDER, wait: 30 }, [], 'OrderTrackingWidget CouponPromotion'],
  ['for soon', { ...PRE_ORDER, wait: 70 }, [], 'OrderTrackingWidget MapTracker CouponPromotion'],
])('the page of an order %s', (_, order, locations, expected) => {
  const screen = orderScreen(order, { orderTrackingDetails: { data: { driver: { locations } } } });
  const shown = WIDGETS.filter((name) => getDynamicOrderScreenProps(screen, name).showComponent);
  expect(shown.join(' ')).toBe(expected);
});
