/*
 * Runs the pre-order rules against one record with the clock held at 18:00 in London on a Friday.
 * The cases vary the wait, the closed days and the end date, and check which date comes first,
 * which slots are left and which slot is proposed.
 */
import {
  appendTodayAndTomorrow,
  type CustomPreOrder,
  getCalendarIntialDate,
  getCoustomPreorderDate,
  getSoltsBasedOnDate,
  setCustomPreOrderDate,
} from './customPreOrder';

const ZONE = 'Europe/London';
const DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];
const everyDay = (...slots: string[]) =>
  Object.fromEntries(DAYS.map((day) => [day, { deliverySlots: slots, collectionSlots: slots }]));
/**
 * The slots lie on both sides of the limit at five in the morning, and the last one tests the
 * twelve-hour notation.
 */
const week = everyDay('00:30', '04:59', '05:00', '12:00', '06:30 PM');

/** A Friday. */
const record = (more: Partial<CustomPreOrder> = {}): CustomPreOrder => ({
  preorder: true,
  currentDate: '2024-03-01',
  startDate: '2024-03-01',
  endDate: '2024-03-05',
  storeOpenHours: week,
  deliveryWaitTime: '30',
  ...more,
});

// London is on UTC in early March, so this is 18:00 there too.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-01T18:00:00Z') }));
afterEach(() => jest.useRealTimers());

// With a wait of 30 minutes the threshold is 18:30, and the last slot must come after it, so today
// is closed. With 10 minutes the threshold is 18:10 and 18:30 can still be reached.
it.each<[string, Partial<CustomPreOrder>, string | undefined]>([
  ['today is over once its last slot can’t be reached', {}, '2024-03-02'],
  ['a shorter wait keeps it open', { deliveryWaitTime: 10 }, '2024-03-01'],
  [
    'excluded dates and weekdays are closed',
    { excludedDates: ['2024-03-02'], excludedDeliveryDays: ['sunday'] },
    '2024-03-04',
  ],
  ['a list of holidays closes them', { holidayOpenHours: ['2024-03-02'] }, '2024-03-03'],
  [
    'a holiday with hours is open on an excluded weekday',
    {
      excludedDeliveryDays: DAYS,
      holidayOpenHours: { '2024-03-04': { deliverySlots: ['13:00'] } },
    },
    '2024-03-04',
  ],
  ['no date is left', { startDate: '2024-03-09' }, undefined],
])('%s', (_, more, expected) => {
  const data = record(more);
  const { startDate, endDate } = data;
  expect(getCalendarIntialDate(startDate, endDate, 'delivery', data, ZONE)).toBe(expected);
  const first = getCoustomPreorderDate(week, data, 'delivery', ZONE);
  // The proposed slot must fall on the same date as the one on which the calendar opens.
  expect(first?.value.slice(0, 10)).toBe(expected);
});

it('gives tomorrow’s early hours to the last day', () => {
  const times = (more: Partial<CustomPreOrder>) =>
    appendTodayAndTomorrow({}, week, record({ deliveryWaitTime: 10, ...more }), ZONE, 'delivery')[
      '2024-03-02'
    ]?.map(({ time }) => time);
  expect(times({})).toHaveLength(5);
  // When today is the last day, only slots before 05:00 are added from tomorrow; 05:00 itself is
  // left out.
  expect(times({ endDate: '2024-03-01' })).toEqual(['00:30', '04:59']);
  // With today itself closed there is no trading day for those early hours to belong to.
  expect(times({ endDate: '2024-03-01', excludedDates: ['2024-03-01'] })).toBeUndefined();
});

it('offers what is still to come, and proposes tomorrow', () => {
  const data = record({ deliveryWaitTime: 10 });
  expect(getSoltsBasedOnDate(week, '2024-03-01', 'delivery', data, ZONE)).toEqual({
    '2024-03-01': [{ value: '2024-03-01 18:30' }],
  });
  expect(getSoltsBasedOnDate(week, '2024-03-01', 'delivery', record(), ZONE)).toEqual({});
  expect(setCustomPreOrderDate(week, data, 'delivery', ZONE)).toEqual({
    value: '2024-03-02 00:30',
    time: '00:30',
  });
});
