import type { WeekHours } from '#/K3VBaseModule/AppState/StoreModels';
import { getOpenHoursFormattedDate, timeConvertTo12HrFormat } from './openHours';

const SUNDAY_EVENING_IN_YORK = Date.UTC(2026, 0, 4, 22, 30);

beforeEach(() => jest.useFakeTimers({ now: SUNDAY_EVENING_IN_YORK }));

const week = (hours: readonly string[], others: WeekHours = {}): WeekHours => ({
  ...Object.fromEntries(['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'].map((d) => [d, hours])),
  ...others,
});

const HOURS = {
  advanced: {
    Collection: week(['11:00 - 14:00', '17:00 - 23:30'], { TUE: ['CLOSED'], WED: [] }),
    Delivery: week(['18:00 - 23:00'], { MON: ['MON 23:00 - TUE 02:00'], THU: undefined }),
  },
};

type Rows = ReturnType<typeof getOpenHoursFormattedDate>;

/** The table as it reads; today's row is marked. */
const read = (rows: Rows) =>
  rows?.map(({ columnData }) =>
    columnData
      .map(({ titleText, isToday, timings }) => {
        const times = timings.map(
          (time) => `${time.startTime} ${time.startTimeAmPm}-${time.endTime} ${time.endTimeAmPm}`,
        );
        return `${isToday ? '*' : ''}${titleText}${times.join(', ')}`;
      })
      .join(' | '),
  );

it('makes a table of the week, with the closed days and today', () => {
  expect(read(getOpenHoursFormattedDate(HOURS, 'Europe/London', false, true, true))).toEqual([
    'Day | Collection | Delivery',
    'Mon | 11:00 AM-2:00 PM, 5:00 PM-11:30 PM | 11:00 PM-2:00 AM',
    'Tue | Closed | 6:00 PM-11:00 PM',
    'Wed | Closed | 6:00 PM-11:00 PM',
    'Thu | 11:00 AM-2:00 PM, 5:00 PM-11:30 PM | Closed',
    'Fri | 11:00 AM-2:00 PM, 5:00 PM-11:30 PM | 6:00 PM-11:00 PM',
    'Sat | 11:00 AM-2:00 PM, 5:00 PM-11:30 PM | 6:00 PM-11:00 PM',
    '*Sun | 11:00 AM-2:00 PM, 5:00 PM-11:30 PM | 6:00 PM-11:00 PM',
  ]);
});

it.each<[string, string, boolean, boolean, WeekHours, string[]]>([
  ['only today', 'Europe/London', true, true, week(['10:00 - 12:00']), ['*Sun', '10:00', '6:00']],
  ['what isn’t offered', 'Europe/London', true, false, week(['10:00 - 12:00']), ['*Sun', '6:00']],
  ['what never opens', 'Europe/London', true, true, week(['CLOSED']), ['*Sun', '6:00']],
  ['neither', 'Europe/London', false, false, week([]), ['*Sun']],
  // There it is Monday already.
  ['the takeaway’s day', 'Australia/Sydney', true, false, {}, ['*Mon', '11:00']],
])('leaves out columns and days: %s', (_, zone, delivers, collects, Collection, cells) => {
  const hours = { advanced: { ...HOURS.advanced, Collection } };
  const rows = read(getOpenHoursFormattedDate(hours, zone, true, delivers, collects));
  expect(rows).toHaveLength(2);
  const shown = rows?.[1]?.split(' | ') ?? [];
  expect(shown.map((cell, at) => cell.startsWith(cells[at] ?? '-'))).toEqual(cells.map(() => true));
});

it.each([
  ['Europe/London', '2026-01-04', '*Sun'],
  ['Europe/London', '2026-01-05', 'Mon'],
  ['Europe/London', '2026-01-10', 'Sat'],
  ['Europe/London', '2026-01-11', undefined],
  // The morning there belongs to the day before by UTC, the evening here to the day after.
  ['Australia/Sydney', '2026-01-05', '*Mon'],
  ['Australia/Sydney', '2026-01-04', undefined],
])('in %s a holiday on %s closes %s', (zone, date, day) => {
  const holidays = [
    { date, status: 'CLOSED' },
    { date: '2026-01-07', status: 'OPEN' },
  ];
  const hours = { advanced: { Collection: week(['10:00 - 12:00']), Delivery: week(['CLOSED']) } };
  const rows = read(getOpenHoursFormattedDate(hours, zone, false, true, true, holidays));
  expect(rows?.filter((row) => row.endsWith('Closed'))).toEqual(day ? [`${day} | Closed`] : []);
});

it('has no table without weekly hours', () => {
  expect(getOpenHoursFormattedDate({}, 'Europe/London', false, true, true)).toBeNull();
});

it.each([
  ['00:00', '12:00', 'AM'],
  ['09:05', '9:05', 'AM'],
  ['12:00', '12:00', 'PM'],
  ['13:30:15', '1:30:15', 'PM'],
  ['24:00', '24:00', undefined],
  ['9:00', '9:00', undefined],
  ['', '', ''],
])('reads %j as %j %s', (text, convertedTime, amPmStr) => {
  expect(timeConvertTo12HrFormat(text)).toEqual({ convertedTime, amPmStr });
});
