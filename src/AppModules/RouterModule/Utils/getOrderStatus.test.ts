/*
 * Sets the clock to a chosen moment and checks whether an order can then be paid by link.
 */
import { getOrderStatus } from './getOrderStatus';

const TIME_ZONE = 'Australia/Sydney';

afterEach(() => jest.useRealTimers());

// The first rows hold the edge: 18:44:59 is 44 whole minutes after 18:00 and still payable,
// 18:45:00 is 45 and expired. A paid order stays paid even eight days later.
it.each([
  ['2026-05-01 18:00:00', { payment: 1, status: '0' }, '2026-05-01T18:44:59+10:00', 'READY_TO_PAY'],
  [
    '2026-05-01 18:00:00',
    { payment: 1, status: '0' },
    '2026-05-01T18:45:00+10:00',
    'EXPIRED_ORDER',
  ],
  [
    '2026-05-01 18:00:00',
    { payment: '3', status: '0' },
    '2026-05-09T18:00:00+10:00',
    'ALREADY_PAID',
  ],
  [
    '2026-05-01 18:00:00',
    { payment: 1, status: '1' },
    '2026-05-01T18:10:00+10:00',
    'INVAILD_ORDER',
  ],
  // A clock that runs late, and an order of the night.
  ['2026-05-01 18:00:00', { payment: 1, status: '0' }, '2026-05-01T17:00:00+10:00', 'READY_TO_PAY'],
  ['2026-05-02 00:10:00', { payment: 1, status: '0' }, '2026-05-02T00:20:00+10:00', 'READY_TO_PAY'],
  [undefined, { payment: 3, status: '0' }, '2026-05-01T18:00:00+10:00', 'INVAILD_ORDER'],
])('an order placed at %s with %j is at %s %s', (order_placed_on, order, now, status) => {
  // The offset makes `now` an exact moment, whatever zone the test runs in.
  jest.useFakeTimers({ now: Date.parse(now) });
  expect(getOrderStatus({ data: { ...order, order_placed_on, time_zone: TIME_ZONE } })).toBe(
    status,
  );
});
