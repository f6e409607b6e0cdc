import type { CalendarEntry } from './types';

/** As "20250131T193000Z". */
export const calendarTime = (time: Date): string => time.toISOString().replace(/[-:]|\.\d+/g, '');

/** A line break would begin another field, and a comma or semicolon another value. */
const escaped = (text: string) => text.replace(/[\\,;]/g, '\\$&').replace(/\r\n|\r|\n/g, '\\n');

const BEGINNING = 'BEGIN:VCALENDAR';

export const isCalendarFile = (text: string): boolean => text.startsWith(BEGINNING);

/** The entry as a file that every calendar reads; `page` is where it comes from. */
export const calendarFile = (entry: CalendarEntry, page: string): string =>
  [
    BEGINNING,
    'VERSION:2.0',
    'BEGIN:VEVENT',
    `URL:${page}`,
    `DTSTART:${calendarTime(entry.start)}`,
    `DTEND:${calendarTime(entry.end)}`,
    `SUMMARY:${escaped(entry.title)}`,
    `DESCRIPTION:${escaped(entry.description)}`,
    `LOCATION:${escaped(entry.location)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ].join('\n');

export const CALENDAR_FILE = { name: 'booking.ics', type: 'text/calendar;charset=utf-8' } as const;
