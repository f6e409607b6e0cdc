import { saveFile } from '../../page/saveFile';
import { CALENDAR_FILE, calendarFile } from './calendarFile';
import type { DeviceCalendar } from './types';

/** A page can't write into a calendar; opening the file does. */
export const deviceCalendar: DeviceCalendar = {
  add: async (entry) =>
    saveFile(CALENDAR_FILE.name, CALENDAR_FILE.type, calendarFile(entry, location.href)),
  show: async () => {},
};
