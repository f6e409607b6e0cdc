/*
 * Checks lead times, and the opening ranges they rest on, against a clock that stands still on a
 * Friday, because today's ranges are treated differently from another day's.
 */
import { getScheduledWaitingTime } from './leadTime';
import { getOpenHoursForADate } from './openHours';

/**
 * The cut goes by position, so a span must be written as "HH:mm-HH:mm".
 */
const ranges = (...spans: string[]) => ({
  openhoursDelivery: spans.map((span) => ({ open_at: span.slice(0, 5), close_at: span.slice(6) })),
});
const WINDOWS = [
  { start_at: '11:00:00', end_at: '14:59:59', fulfillment_time: 30 },
  { start_at: '15:00:00', end_at: '23:59:59', fulfillment_time: 60 },
];
/**
 * The later range stands first, so Saturday gets its 30 minutes only if the ranges are sorted:
 * 11:00 lies in the first window, 17:00 in the second.
 */
const DAY = ranges('17:00-23:00', '11:00-14:00');
const ASKED = {
  orderType: 'delivery',
  timeZone: 'Europe/London',
  storeConfig: {
    delivery_time: 45,
    order_time: { delivery: { friday: WINDOWS, saturday: WINDOWS } },
  },
};
const preorderData = { storeOpenHourDetails: { friday: DAY, saturday: DAY } };

// Friday 14:30 in London.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-05T13:30:00Z') }));
afterEach(() => jest.useRealTimers());

it.each([
  ['the window of this minute', {}, 30],
  ['today’s next opening', { customDate: '2026-06-05', preorderData }, 60],
  ['another day’s first opening', { customDate: '2026-06-06', preorderData }, 30],
  ['the usual time on a day without windows', { customDate: '2026-06-07' }, 45],
  ['nothing where the takeaway names none', { orderType: 'collection' }, null],
])('the lead time goes by %s', (_, question, minutes) => {
  expect(getScheduledWaitingTime({ ...ASKED, ...question })).toBe(minutes);
});

it('refuses a zone that it doesn’t know', () => {
  expect(() => getScheduledWaitingTime({ ...ASKED, timeZone: 'Mars' })).toThrow(
    'Invalid or unsupported timeZone: Mars',
  );
});

it.each([
  [{ excludedDates: ['2026-06-05'] }, ['04:55', '23:59']],
  [{ endDate: '2026-06-06', isEndFDatePatched: true }, ['02:00']],
  [
    {
      excludedDates: ['2026-06-05'],
      holidayOpenHourDetails: { '2026-06-06': ranges('00:00-01:00') },
    },
    ['01:00'],
  ],
])('with %j a Saturday keeps the ranges until %j', (data, closings) => {
  // After an excluded day, 00:00-02:00 and 01:00-04:30 drop out as that day's night, while 04:55
  // is late enough to stay. An added last day keeps only what starts at midnight and ends by
  // 04:59. Holiday hours skip both filters.
  const saturday = ranges('00:00-23:59', '00:00-02:00', '01:00-04:30', '01:00-04:55');
  const kept = getOpenHoursForADate({
    date: '2026-06-06',
    orderType: 'delivery',
    preorderData: { storeOpenHourDetails: { saturday }, ...data },
  });
  expect(kept.map(({ close_at }) => close_at)).toEqual(closings);
});
