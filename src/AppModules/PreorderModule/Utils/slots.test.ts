/*
 * Checks which times a day offers, with the clock held at noon on Friday 5 June 2026 in London
 * unless a test moves it. `question` builds a takeaway that is open on Friday and Saturday, and a
 * test replaces only the part it is about. The answer then goes through the public functions, so
 * the clock, the lead time, the opening hours and the exclusions are tested together.
 */
import type { PreorderData } from '../PreorderModels';
import { patchTheEndDateBasedOnFiveToFive } from './openHours';
import {
  firstBookableDay,
  getNextAvailableSlot,
  isPreOrderTimeInSlotsAvailable,
  isSelectedSlotValid,
} from './slotChecks';
import { checkAvailabilityAndGenerateSlots } from './slots';

const FRIDAY = '2026-06-05';
const SATURDAY = '2026-06-06';

/**
 * Each span is cut by position, so both times need two-digit hours: "17:00-18:00" gives 17:00 and
 * 18:00. Without spans both lists are empty, which makes a closed day.
 */
const hours = (...spans: string[]) => {
  const ranges = spans.map((span) => ({ open_at: span.slice(0, 5), close_at: span.slice(6) }));
  return { openhoursDelivery: ranges, openhoursCollection: ranges };
};

interface Day {
  readonly data?: PreorderData;
  readonly leadTime?: number;
  readonly basket?: { preparationTime: number; deliveryTime: number };
}

/**
 * `data` is spread last and shallowly: a `storeOpenHourDetails` in it replaces both weekdays
 * rather than adding to them.
 */
const question = (spans: string[], { data, leadTime = 0, basket }: Day = {}) => ({
  orderType: 'delivery',
  timeZone: 'Europe/London',
  storeConfig: { delivery_time: leadTime, collection_time: leadTime },
  orderWaitingTime: basket,
  preorderData: {
    preorder: true,
    timeInterval: 15,
    endDate: '2026-06-12',
    storeOpenHourDetails: { friday: hours(...spans), saturday: hours(...spans) },
    ...data,
  },
});

/**
 * The offset is London's summer time, so a time in June is read as it stands there.
 */
const at = (time: string) => jest.useFakeTimers({ now: new Date(`${time}+01:00`) });
// `void` drops what `at` returns, since a Jest hook may return only a promise or nothing.
beforeEach(() => void at('2026-06-05T12:00:00'));
afterEach(() => void jest.useRealTimers());

it.each<[string, string, string[], Day, string, string]>([
  [
    'a grid from the opening on',
    SATURDAY,
    ['17:00-18:00'],
    {},
    '12:00',
    '17:00 17:15 17:30 17:45 18:00',
  ],
  [
    'a grid that begins after the lead time',
    SATURDAY,
    ['17:00-18:00'],
    { leadTime: 20 },
    '12:00',
    '17:20 17:35 17:50',
  ],
  [
    'the closing time where nothing else fits',
    SATURDAY,
    ['17:00-17:30'],
    { leadTime: 45 },
    '12:00',
    '17:30',
  ],
  [
    'what a slow basket can still make',
    SATURDAY,
    ['17:00-18:00'],
    { basket: { preparationTime: 30, deliveryTime: 10 } },
    '12:00',
    '17:45 18:00',
  ],
  ['nothing after closing', FRIDAY, ['17:00-22:00'], { leadTime: 30 }, '23:00', ''],
  [
    'nothing once the order would be ready after midnight',
    FRIDAY,
    ['17:00-23:59'],
    { leadTime: 45 },
    '23:20',
    '',
  ],
  ['the rest of tonight', FRIDAY, ['17:00-23:59'], {}, '23:20', '23:30 23:45'],
  [
    'tonight after midnight, by the next date',
    FRIDAY,
    ['00:00-02:00', '17:00-17:15'],
    {},
    '01:20',
    '01:30 01:45 02:00 17:00 17:15',
  ],
  [
    'each time once',
    SATURDAY,
    ['08:00-08:30', '08:15-08:45'],
    {},
    '12:00',
    '08:00 08:15 08:30 08:45',
  ],
])('offers %s', (_, date, spans, day, time, offered) => {
  // Friday rows are for today and pass the cut-off in `getTodaySlots`; Saturday rows skip it. At
  // 23:00 the fallback adds the closing time of 22:00, and that cut-off of 23:30 takes it out
  // again.
  at(`${FRIDAY}T${time}:00`);
  const slots = checkAvailabilityAndGenerateSlots({ ...question(spans, day), date });
  expect(slots.join(' ')).toBe(offered);
});

it('lets the rush at the opening hold up no order of the afternoon', () => {
  // With the usual 15 minutes the cut-off is 16:15, and a slot must come after it, so 16:30 is the
  // first. The rush's 60 minutes would move the cut-off to 17:00 and leave nothing.
  at(`${FRIDAY}T16:00:00`);
  const asked = question(['12:00-17:00'], { leadTime: 15 });
  const friday = [{ start_at: '12:00:00', end_at: '14:00:00', fulfillment_time: 60 }];
  const storeConfig = { ...asked.storeConfig, order_time: { delivery: { friday } } };
  const slots = checkAvailabilityAndGenerateSlots({ ...asked, storeConfig, date: FRIDAY });
  expect(slots).toEqual(['16:30', '16:45', '17:00']);
});

it.each<[string, PreorderData]>([
  ['an excluded date', { excludedDates: [SATURDAY] }],
  ['an excluded weekday', { excludedDeliveryDays: ['saturday'] }],
  ['a day after the last one', { endDate: FRIDAY }],
  ['a holiday without hours', { holidayOpenHourDetails: { [SATURDAY]: hours() } }],
  ['a day without a step', { timeInterval: 0 }],
])('offers nothing on %s', (_, data) => {
  // The same Saturday without the row's `data` offers 17:00 to 18:00, so an empty list can only
  // come from that one change. The step of 0 also guards against a loop that would never end.
  const asked = { ...question(['17:00-18:00'], { data }), date: SATURDAY };
  expect(checkAvailabilityAndGenerateSlots(asked)).toEqual([]);
});

it('adds the night of the last day, and no more of the day after it', () => {
  const spans = ['00:00-00:30', '17:00-23:59'];
  const asked = question(spans, { data: { endDate: FRIDAY } });
  const preorderData = patchTheEndDateBasedOnFiveToFive(asked);
  expect(preorderData?.endDate).toBe(SATURDAY);
  // The patched data has to be used here: with the original end date of Friday, Saturday would be
  // refused outright. Its opening at 17:00 stays out although `spans` has it.
  const night = { ...asked, preorderData, date: SATURDAY };
  expect(checkAvailabilityAndGenerateSlots(night)).toEqual(['00:00', '00:15', '00:30']);
});

it('takes a list that the slot file leaves null for an empty one', () => {
  const storeOpenHourDetails = {
    friday: hours('17:00-17:30'),
    saturday: { openhoursDelivery: null, openhoursCollection: null },
  };
  // Saturday has no hours after midnight to add, so the end date must stay on Friday.
  const data = { endDate: FRIDAY, excludedDates: null, storeOpenHourDetails };
  const asked = question([], { data });
  const preorderData = patchTheEndDateBasedOnFiveToFive(asked);
  expect(preorderData?.endDate).toBe(FRIDAY);
  const slots = checkAvailabilityAndGenerateSlots({ ...asked, preorderData, date: FRIDAY });
  expect(slots.join(' ')).toBe('17:00 17:15 17:30');
});

it('leaves out the hour that the night of summer time skips', () => {
  // London is still on winter time that evening, so its clock shows 19:00. At 01:00 that night it
  // jumps to 02:00, which is why 01:00 and 01:30 are missing below.
  at('2027-03-27T20:00:00');
  const storeOpenHourDetails = { sunday: hours('00:00-02:30') };
  const data = { endDate: '2027-03-28', timeInterval: 30, storeOpenHourDetails };
  const asked = { ...question([], { data }), date: data.endDate };
  const slots = checkAvailabilityAndGenerateSlots(asked);
  expect(slots).toEqual(['00:00', '00:30', '02:00', '02:30']);
});

it('finds the first day with times, and keeps every time that it offers valid', () => {
  // 23:50 and 45 minutes make 00:35 on Saturday, so Friday can't be the first day.
  at(`${FRIDAY}T23:50:00`);
  // Too late for a lead time of 45 minutes, but the closing time is on offer.
  const asked = question(['17:00-17:30'], { leadTime: 45 });
  const next = getNextAvailableSlot(asked);
  expect(next).toMatchObject({ delivery: { date: SATURDAY, slots: ['17:30'] } });
  // 17:30 is only 30 minutes after the opening, less than the lead time. It must be valid all the
  // same, or a user would be offered a time and then refused it.
  const isValid = (selectedSlot: string) => isSelectedSlotValid({ ...asked, selectedSlot });
  expect(isValid(`${SATURDAY} 17:30`)).toBe(true);
  expect(isValid(`${FRIDAY} 17:30`)).toBe(false);
  expect(isValid(`${SATURDAY} 18:30`)).toBe(false);
});

it('offers no day once the takeaway takes no orders for later', () => {
  // Hours and end date would allow Friday, so the null comes from the flag alone.
  const asked = question(['17:00-22:00'], { data: { preorder: false } });
  expect(firstBookableDay(asked, FRIDAY)).toBeNull();
  expect(getNextAvailableSlot(asked)).toBeNull();
});

it('blocks busy times at both ends', () => {
  const busy = [{ startTime: '18:00:00', endTime: '19:00:00' }];
  // Hours come with and without a leading zero, and 6:30 AM shows that the half of the day counts.
  const times = ['5:59 PM', '6:00 PM', '07:00 PM', '7:01 PM', '6:30 AM'];
  expect(times.map((time) => isPreOrderTimeInSlotsAvailable(time, busy))).toEqual([
    true,
    false,
    false,
    true,
    true,
  ]);
});
