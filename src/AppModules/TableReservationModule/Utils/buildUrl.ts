/*
 * Builds what a calendar needs to take a booked table: a web address, an app address or the text
 * of a calendar file. buildUrl chooses by calendar and platform, and the helpers above it fill in
 * the fields. Times leave here in UTC, so the calendar can show them in its own zone.
 */
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { TableBookingEvent } from '#/K3VBaseModule/Utils/TableBookingEvent';
import type { TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import { settings } from '#/platform/build/settings';
import { calendarFile, calendarTime } from '#/platform/device/calendar/calendarFile';
import { browserPage } from '#/platform/page/browserPage';
import { CALENDAR_TYPES, type CalendarType } from '../TableReservationConstants';

export const formatTime = (time: TimeValue): string => calendarTime(time.toDate());

/** Tells two entries of one booking apart. */
export const getRandomKey = (): string =>
  `${Date.now()}_${Math.floor(Math.random() * 999_999_999_999)}`;

/**
 * Mac is included, so desktop browsers on a Mac count too; iPads may also report themselves as
 * one.
 */
export const isIOSBrowser = (): boolean =>
  isWeb() && /iPad|iPhone|iPod|Mac/.test(browserPage.userAgent());

/** An entry's description with real line breaks left out. */
export const withoutBreaks = (description: string): string => description.replaceAll('<br>', '');

type Entry = Pick<
  TableBookingEvent,
  'title' | 'description' | 'location' | 'startTime' | 'endTime'
>;

/**
 * Joins the values as they are, so free text must be encoded beforehand. A raw "Salt & Pepper"
 * would end its field at the "&"; encoded it reads "Salt%20%26%20Pepper".
 */
const query = (values: Readonly<Record<string, string>>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${value}`)
    .join('&');

/**
 * Start and end share one field, divided by a slash, as in 20250131T193000Z/20250131T210000Z.
 */
const googleAddress = ({ startTime, endTime, location, title, description }: Entry) =>
  `${settings.links.calendars.google}/calendar/render?${query({
    action: 'TEMPLATE',
    dates: `${formatTime(startTime)}/${formatTime(endTime)}`,
    location: encodeURIComponent(location),
    text: encodeURIComponent(title),
    details: encodeURIComponent(description),
  })}`;

/**
 * The app and the web page name two fields differently: title and description for the app, subject
 * and body for the page. The rest of the query is the same for both.
 */
function outlookAddress({ startTime, endTime, ...entry }: Entry, isOfApp: boolean) {
  const page = isOfApp
    ? 'ms-outlook://events/new'
    : `${settings.links.calendars.outlook}/calendar/0/deeplink/compose`;
  return `${page}?${query({
    rru: 'addevent',
    startdt: startTime.toISOString(),
    enddt: endTime.toISOString(),
    [isOfApp ? 'title' : 'subject']: encodeURIComponent(entry.title),
    location: encodeURIComponent(entry.location),
    [isOfApp ? 'description' : 'body']: encodeURIComponent(entry.description),
    allday: 'false',
    uid: getRandomKey(),
    path: '/calendar/view/Month',
  })}`;
}

/**
 * Where a calendar takes the entry: an address of its page or, if asked for, of its app. On a site
 * all but one take a file, whose text this is; a phone's own calendar needs nothing.
 */
export function buildUrl(entry: Entry, key: CalendarType, isOfApp = false): string {
  // Comes before the platform check, because Google gets an address on a site as well as on a
  // phone. isOfApp makes no difference to it.
  if (key === CALENDAR_TYPES.GOOGLE) return googleAddress(entry);
  if (isWeb()) {
    const { title, location, startTime, endTime } = entry;
    // Browsers on Apple devices get the description without its "<br>" marks; the others keep
    // them.
    const description = isIOSBrowser() ? withoutBreaks(entry.description) : entry.description;
    const times = { start: startTime.toDate(), end: endTime.toDate() };
    return calendarFile({ title, location, description, ...times }, browserPage.address());
  }
  // The empty text stands for Apple on a phone, where the entry can go straight into the device's
  // calendar.
  return key === CALENDAR_TYPES.OUTLOOK ? outlookAddress(entry, isOfApp) : '';
}
