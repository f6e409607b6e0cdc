/*
 * Runs the phone's calendar code as on Android against a mocked expo-calendar, from the choice of
 * a calendar to the event written and the address opened.
 */
import { getCalendars, requestCalendarPermissions } from 'expo-calendar';
import { Linking } from 'react-native';
import { deviceCalendar } from './index';

jest.mock('expo-calendar', () => ({
  EntityTypes: { EVENT: 'event' },
  getCalendars: jest.fn(),
  getCalendarPermissions: jest.fn(),
  requestCalendarPermissions: jest.fn(),
}));

it('writes into a calendar of Android that can be written to', async () => {
  const createEvent = jest.fn();
  // Only a calendar that is both writable and primary gets the watched `createEvent`, so choosing
  // another fails the test.
  const calendar = (allowsModifications: boolean, isPrimary: boolean) => ({
    allowsModifications,
    isPrimary,
    createEvent: allowsModifications && isPrimary ? createEvent : jest.fn(),
  });
  // The first is primary but read-only, the second writable but not primary; the third must win
  // although it comes last.
  const calendars = [calendar(false, true), calendar(true, false), calendar(true, true)];
  jest.mocked(getCalendars).mockResolvedValue(calendars as never);
  const start = new Date('2025-01-31T19:30:00Z');
  const end = new Date('2025-01-31T21:00:00Z');
  await deviceCalendar.add({ title: 'Dinner', start, end, location: 'York', description: 'For 4' });
  expect(requestCalendarPermissions).toHaveBeenCalledWith(true);
  expect(createEvent).toHaveBeenCalledWith({
    title: 'Dinner',
    startDate: start,
    endDate: end,
    location: 'York',
    notes: 'For 4',
  });

  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await deviceCalendar.show(start);
  // The start, 19:30 UTC on 31 January 2025, in milliseconds since 1970.
  expect(open).toHaveBeenCalledWith('content://com.android.calendar/time/1738351800000');
});
