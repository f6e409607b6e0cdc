/*
 * Fixes the rules for opening hours: the tolerance at both ends, windows that run past midnight,
 * the step from Sunday to Monday and the takeaway's time zone. The first two tests pass day and
 * minute directly, the last one sets the clock.
 */
import { checkIfStoreOpenForOrderType, checkIsStoreClosed, convertSlotToInt } from './openingHours';

const MONDAY = 1;
const TUESDAY = 2;
const SUNDAY = 7;

const at = (time: string) => convertSlotToInt(time);

test.each([
  // A few minutes on either side count too.
  ['11:00 - 14:00', MONDAY, '10:55', true],
  ['11:00 - 14:00', MONDAY, '10:54', false],
  ['11:00 - 14:00', MONDAY, '14:04', true],
  ['11:00 - 14:00', MONDAY, '14:05', false],
  ['18:00 - 24:00', MONDAY, '23:30', true],
  ['00:00 - 00:00', MONDAY, '13:00', true],
  // The hours after midnight belong to the day before.
  ['18:00 - 02:00', TUESDAY, '01:30', true],
  ['18:00 - 02:00', TUESDAY, '02:30', false],
  ['18:00 - 02:00', MONDAY, '01:30', false],
  ['by arrangement', MONDAY, '12:00', false],
])('"%s" on Monday, on day %i at %s: open is %s', (window, day, time, isOpen) => {
  // The tolerance of 5 is given outright, since the default is 2. For 11:00 - 14:00, or 660 to
  // 840, minute 655 is open and 654 isn't; 844 is open and 845 isn't.
  expect(checkIfStoreOpenForOrderType({ MON: [window] }, day, at(time), 5)).toBe(isOpen);
});

test('Sunday night lasts into Monday', () => {
  const hours = { SUN: ['18:00 - 02:00'] };
  expect(checkIfStoreOpenForOrderType(hours, MONDAY, at('01:00'))).toBe(true);
  expect(checkIfStoreOpenForOrderType(hours, SUNDAY, at('20:00'))).toBe(true);
});

test('the hours are read on the takeaway’s clock', () => {
  // Monday 08:00 in Sydney, while it is still Sunday in UTC.
  jest.useFakeTimers({ now: new Date('2026-06-07T22:00:00Z') });
  const hours = { Delivery: { MON: ['07:00 - 09:00'] }, Collection: {} };
  expect(checkIsStoreClosed(hours, 'Australia/Sydney', 'delivery')).toBe(false);
  expect(checkIsStoreClosed(hours, 'UTC', 'delivery')).toBe(true);
  // With no order type one closed side is enough, and Collection has no hours at all.
  expect(checkIsStoreClosed(hours, 'Australia/Sydney')).toBe(true);
  expect(checkIsStoreClosed(hours, undefined)).toBe(false);
  jest.useRealTimers();
});
