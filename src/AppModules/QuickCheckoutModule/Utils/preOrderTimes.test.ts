import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  checkSelectedPreOrderDateLessThanCurrentTime,
  formatPreOrderTime,
  getFutureTimes,
  getIsAfterTomorrow,
  isPreOrderTimeExpired,
} from './preOrderTimes';
import { getMaxReadyTimeMessage } from './readyTime';
import { genrateSlots, getPreOrderSlots } from './slotLists';

const timeZone = 'Australia/Sydney';

// Saturday 00:30 in Sydney, where it is still Friday for the device.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-06-05T14:30:00Z') }));
afterEach(() => void jest.useRealTimers());

it.each<[Partial<Parameters<typeof formatPreOrderTime>[0]>, string]>([
  [{ slot: '2026-06-06 18:30' }, 'Today, 06:30 PM'],
  [{ slot: '2026-06-05 18:30' }, 'Yesterday, 06:30 PM'],
  [{ slot: '2026-06-07 00:15' }, 'Tomorrow, 12:15 AM'],
  [{ slot: '2026-06-09 09:00' }, '09 Jun, 09:00 AM'],
  [{ slot: '2026-06-09 09:00', countryId: 7 }, 'Jun 09, 09:00 AM'],
  [{ slot: '2026-06-06 18:30', isDateOnly: true }, 'Today'],
  [{ slot: '2026-06-06 18:30', description: '6:30 PM - Half time' }, 'Today, 6:30 PM - Half time'],
  [{ slot: null, isDateOnly: true }, 'Today'],
  [{ slot: null }, ''],
  [{ slot: 'soon' }, ''],
])('writes %j by the takeaway’s calendar', (slot, label) => {
  expect(formatPreOrderTime({ slot: null, timeZone, countryId: 1, ...slot }, texts)).toBe(label);
});

it('knows which times are over', () => {
  const isOver = checkSelectedPreOrderDateLessThanCurrentTime;
  expect([30, 20].map((lead) => isOver('2024-05-01 18:30', '2024-05-01 18:00', lead))).toEqual([
    true,
    false,
  ]);
  const isExpired = (minutes: number) =>
    isPreOrderTimeExpired('2026-06-06 01:00:00', timeZone, minutes);
  expect([29, 30].map(isExpired)).toEqual([false, true]);
  const days = ['2026-06-07 23:59', '2026-06-08 00:00'];
  expect(days.map((slot) => getIsAfterTomorrow(slot, timeZone))).toEqual([false, true]);
  const slots = ['9:00 AM', '12:15 PM', '12:30 AM'].map((time) => ({ time }));
  expect(getFutureTimes(slots, '12:00 PM')).toEqual([{ time: '12:15 PM' }]);
  expect(getFutureTimes(slots)).toEqual([]);
});

it('lists the times of openings, and slots by their day', () => {
  const times = (open_at: string, close_at: string) =>
    genrateSlots([{ open_at, close_at }], 15, 20).map(({ time }) => time);
  expect(times('18:00', '19:00')).toEqual(['6:20 PM', '6:35 PM', '6:50 PM', '7:00 PM']);
  expect(times('18:00', '02:00')).toEqual(['2:00 AM']);
  const slots = getPreOrderSlots({
    one: ['2024-05-01 18:00', '2024-05-02 12:00'],
    two: ['2024-05-01 18:30'],
  });
  expect(Object.values(slots).map((day) => day.map(({ time }) => time))).toEqual([
    ['6:00 PM', '6:30 PM'],
    ['12:00 PM'],
  ]);
});

it.each([
  ['order_volume', 'default delivery time', '70 mins'],
  ['default', 'zone specific delivery time', '70 mins'],
  ['item prep time', 'default delivery time', '40 mins'],
  ['default', 'default delivery time', undefined],
  ['prep_time_order_volume', 'default delivery time', undefined],
])('explains a wait for %s, %s', (preparationTimeReason, deliveryTimeReason, words) => {
  const orderWaitingTime = {
    preparationTime: 40,
    deliveryTime: 30,
    preparationTimeReason,
    deliveryTimeReason,
  };
  const explain = (userSelectedPreorderSlot: string | null) =>
    getMaxReadyTimeMessage(
      { orderType: 'delivery', orderWaitingTime, userSelectedPreorderSlot },
      texts,
    );
  if (words) expect(explain(null)).toContain(words);
  else expect(explain(null)).toBeNull();
  expect(explain('2026-06-06 18:30')).toBeNull();
});
