/*
 * Writes an entry into the phone's calendar, and opens the calendar app at a given time. Adding
 * asks for access first, then picks a calendar and creates the event in it; an error at one of
 * these steps rejects the promise.
 */
import {
  EntityTypes,
  getCalendarPermissions,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Linking, Platform } from 'react-native';
import type { DeviceCalendar } from './types';

const IS_IOS = Platform.OS === 'ios';
/** From here iOS counts the seconds. */
const START_OF_2001 = Date.UTC(2001, 0, 1);

/** Android has no calendar of its own to begin with, only those of the accounts. */
async function defaultCalendar() {
  if (IS_IOS) return getDefaultCalendarSync();
  const open = (await getCalendars(EntityTypes.EVENT)).filter(
    ({ allowsModifications }) => allowsModifications,
  );
  // Among the writable calendars the primary one wins, or else the first.
  const calendar = open.find(({ isPrimary }) => isPrimary) ?? open[0];
  if (!calendar) throw new Error('The device has no calendar to write to');
  return calendar;
}

export const deviceCalendar: DeviceCalendar = {
  async add({ title, start, end, location, description }) {
    await requestCalendarPermissions(true);
    await getCalendarPermissions(true);
    const calendar = await defaultCalendar();
    await calendar.createEvent({
      title,
      startDate: start,
      endDate: end,
      location,
      notes: description,
    });
  },
  async show(at) {
    // iOS takes whole seconds since 2001, Android milliseconds since 1970: 19:30 UTC on 31 January
    // 2025 is 760044600 for the one and 1738351800000 for the other.
    await Linking.openURL(
      IS_IOS
        ? `calshow:${Math.floor((at.getTime() - START_OF_2001) / 1000)}`
        : `content://com.android.calendar/time/${at.getTime()}`,
    );
  },
};
