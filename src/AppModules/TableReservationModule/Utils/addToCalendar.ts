import type { TableBookingEvent } from '#/K3VBaseModule/Utils/TableBookingEvent';
import { deviceCalendar } from '#/platform/device/calendar';
import { CALENDAR_FILE, isCalendarFile } from '#/platform/device/calendar/calendarFile';
import { openAddress } from '#/platform/device/openAddress';
import { saveFile } from '#/platform/page/saveFile';
import { withoutBreaks } from './buildUrl';

interface CalendarRequest extends TableBookingEvent {
  /** Of the calendar's page, or the text of a calendar file. */
  readonly link: string;
  /** Of the calendar's app. */
  readonly deeplinkUrl: string;
  /** The device's own calendar takes it. */
  readonly useNative: boolean;
}

async function putIntoDevice({
  title,
  location,
  description,
  startTime,
  endTime,
}: CalendarRequest) {
  const start = startTime.toDate();
  const entry = { title, location, description: withoutBreaks(description) };
  await deviceCalendar.add({ ...entry, start, end: endTime.toDate() });
  await deviceCalendar.show(start);
}

/** Puts a booked table into a calendar. The table stays booked without it, so it fails quietly. */
export async function addToCalendar(request: CalendarRequest): Promise<void> {
  const { link, deeplinkUrl, useNative } = request;
  try {
    if (isCalendarFile(link)) saveFile(CALENDAR_FILE.name, CALENDAR_FILE.type, link);
    else if (useNative) await putIntoDevice(request);
    else if (!(await openAddress(deeplinkUrl)) && link) await openAddress(link);
  } catch {
    // Mostly the user has refused access.
  }
}
