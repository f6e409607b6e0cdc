/*
 * Books a table in New York and checks the calendar entry's times, phone and text.
 */
import { formEventData } from './TableBookingEvent';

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
  // New York is four hours behind UTC in July, so 19:30 becomes 23:30, and 90 minutes more cross
  // midnight.
  expect(event.startTime.toISOString()).toBe('2026-07-05T23:30:00.000Z');
  expect(event.endTime.toISOString()).toBe('2026-07-06T01:00:00.000Z');
  expect(event.phone).toBe('12025550123');
  expect(event.description).toContain('on 05 Jul 2026 at 07:30 PM');
});
