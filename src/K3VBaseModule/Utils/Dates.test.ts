/*
 * Checks the reading, shifting, comparing and labelling of times with a fixed clock. Most tests
 * first call setDevice, which sets both the present moment and the device's offset from UTC, and
 * then ask for a result in a named zone. Device and zone often differ on purpose, so that a
 * function which uses the wrong one of them gives a wrong hour or date. The clock and the mocks
 * are put back after each test.
 */
import { getTexts, LOCALIZATION_STRINGS } from '../Localization/LocalizationStrings';
import { DATE_FORMAT } from './DateFormats';
import * as Dates from './Dates';
import { readTime, toTime } from './TimeValue';

/**
 * London and New York change their clocks on different dates, and Sydney has summer time in
 * January.
 */
const LONDON = 'Europe/London';
const NEW_YORK = 'America/New_York';
const SYDNEY = 'Australia/Sydney';
/**
 * Shows the offset too, so that equal clock times before and after a change can be told apart.
 */
const FULL = 'YYYY-MM-DD HH:mm:ss Z';

/** Sets the clock, and how many minutes the device is ahead of UTC. */
function setDevice(time: string, ahead = 0) {
  jest.useFakeTimers({ now: new Date(time) });
  // getTimezoneOffset counts the minutes behind UTC, so the sign is turned: 120 ahead is returned
  // as -120.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-ahead);
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('reading by a pattern', () => {
  // Patterns without a date take the day from the clock, so '12:15 AM' is expected on 5 January
  // 2026.
  beforeEach(() => setDevice('2026-01-05T12:00:00Z'));

  // The pattern guides the reading but doesn't bind it: 18:30 is accepted where hh stands, and a
  // slash where a dash does. An offset in the text wins over the zone, so 10:30 at +0200 is 08:30
  // in UTC.
  it.each([
    [
      'a 24-hour time by a 12-hour pattern',
      '2026-01-05 18:30',
      'YYYY-MM-DD hh:mm A',
      '2026-01-05 18:30:00',
    ],
    ['the afternoon', '2026-01-05 6:05 pm', 'YYYY-MM-DD HH:mm A', '2026-01-05 18:05:00'],
    ['midnight in 12 hours', '12:15 AM', 'hh:mm A', '2026-01-05 00:15:00'],
    ['noon in 12 hours', '12:15 PM', 'h:mm A', '2026-01-05 12:15:00'],
    ['other separators', '05/01/2026', 'DD-MM-YYYY', '2026-01-05 00:00:00'],
    ['a text that ends early', '2026-03-09', 'YYYY-MM-DD HH:mm:ss', '2026-03-09 00:00:00'],
    ['names', 'Tue 3 March 2026, 09:07', 'ddd DD MMM YYYY, HH:mm', '2026-03-03 09:07:00'],
    ['the end of a day', '2026-12-31 24:00', 'YYYY-MM-DD HH:mm', '2027-01-01 00:00:00'],
    ['an offset', '20260105T103000+0200', 'YYYYMMDDTHHmmssZ', '2026-01-05 08:30:00'],
  ])('reads %s', (_, text, pattern, expected) => {
    expect(readTime(text, pattern, 'UTC').format('YYYY-MM-DD HH:mm:ss')).toBe(expected);
  });

  // Values out of range make the time invalid and don't roll over; 30 February must not become 2
  // March.
  it.each([
    ['2026-02-30', 'YYYY-MM-DD'],
    ['2026-13-01', 'YYYY-MM-DD'],
    ['10:75', 'HH:mm'],
    ['soon', 'YYYY-MM-DD'],
    ['', 'HH:mm'],
  ])('refuses "%s"', (text, pattern) => {
    expect(readTime(text, pattern, 'UTC').isValid()).toBe(false);
  });
});

describe('zones and summer time', () => {
  // In New York 02:30 on 8 March doesn't exist and is read with the winter offset, which gives
  // 07:30 UTC, or 03:30 in summer time. On 1 November 01:30 comes twice, and 05:30 UTC is the
  // first of the two.
  it.each([
    ['winter', '2026-01-05 18:30', LONDON, '2026-01-05T18:30:00.000Z'],
    ['summer', '2026-07-05 18:30', LONDON, '2026-07-05T17:30:00.000Z'],
    ['the southern summer', '2026-01-05 18:30', SYDNEY, '2026-01-05T07:30:00.000Z'],
    ['an hour that is skipped', '2026-03-08 02:30', NEW_YORK, '2026-03-08T07:30:00.000Z'],
    ['an hour that comes twice', '2026-11-01 01:30', NEW_YORK, '2026-11-01T05:30:00.000Z'],
    ['an unknown zone, on the device', '2026-01-05 18:30', 'Mars/Base', '2026-01-05T16:30:00.000Z'],
  ])('reads %s', (_, text, zone, expected) => {
    // The device is two hours ahead, which matches none of the named zones here; only the unknown
    // one may use it, turning 18:30 into 16:30 UTC.
    setDevice('2026-01-05T12:00:00Z', 120);
    expect(readTime(text, DATE_FORMAT.YYYY_MM_DD_HH_mm, zone).toISOString()).toBe(expected);
  });

  // London loses an hour in the night to 29 March. A day later it is 18:00 again after 23 real
  // hours, while 24 hours lead to 19:00.
  it('keeps the clock when days are added over a change of time, and counts real hours', () => {
    const evening = readTime('2026-03-28 18:00', DATE_FORMAT.YYYY_MM_DD_HH_mm, LONDON);
    expect(evening.add(1, 'day').format(FULL)).toBe('2026-03-29 18:00:00 +01:00');
    expect(evening.add(24, 'hours').format(FULL)).toBe('2026-03-29 19:00:00 +01:00');
    expect(evening.add(1, 'day').diff(evening, 'days')).toBe(1);
    expect(evening.add(1, 'day').diff(evening, 'hours')).toBe(23);
  });

  // 02:00 UTC is still 21:00 of the day before in New York, and 22:00 UTC is already 09:00 of the
  // next day in Sydney.
  it.each([
    ['in the evening of a US takeaway', '2026-01-06T02:00:00Z', NEW_YORK, '2026-01-05'],
    ['in the morning of an Australian one', '2026-01-05T22:00:00Z', SYDNEY, '2026-01-06'],
    ['in UTC without a zone', '2026-01-06T02:00:00Z', undefined, '2026-01-06'],
  ])('knows today %s', (_, time, zone, today) => {
    // With the device five hours behind UTC, the case without a zone would give 5 January if the
    // device's date were used.
    setDevice(time, -300);
    expect(Dates.isToday(today, zone)).toBe(true);
  });
});

describe('the business day', () => {
  // The hour is judged on the takeaway's clock: 08:30 UTC is 03:30 in New York, so the moment
  // moves back a day. At 02:30 UTC on 29 March London shows 03:30, and this clock time is kept on
  // the 28th.
  it.each([
    ['04:59 belongs to the day before', '2026-01-06T04:59:00Z', LONDON, '2026-01-05 04:59'],
    ['05:00 begins the day', '2026-01-06T05:00:00Z', LONDON, '2026-01-06 05:00'],
    ['the clock of the takeaway counts', '2026-01-06T08:30:00Z', NEW_YORK, '2026-01-05 03:30'],
    ['the clock is kept over a change of time', '2026-03-29T02:30:00Z', LONDON, '2026-03-28 03:30'],
    ['the device is not shifted', '2026-01-06T03:00:00Z', undefined, '2026-01-06 03:00'],
  ])('%s', (_, time, zone, expected) => {
    setDevice(time);
    const moment = Dates.getCurrentBusinessMoment(zone);
    expect(moment.format(DATE_FORMAT.YYYY_MM_DD_HH_mm)).toBe(expected);
  });

  // getCurrentBusinessDay doesn't shift by itself. At 02:00 on Tuesday it says tuesday, and monday
  // only when handed the business moment. getBusinessDayForDate does shift.
  it('names the weekday of the moment it is given', () => {
    setDevice('2026-01-06T02:00:00Z');
    expect(Dates.getCurrentBusinessDay(LONDON)).toBe('tuesday');
    const moment = Dates.getCurrentBusinessMoment(LONDON);
    expect(Dates.getCurrentBusinessDay(LONDON, moment)).toBe('monday');
    expect(Dates.getBusinessDayForDate('2024-03-05 03:10:00', SYDNEY)).toBe('monday');
    expect(Dates.getBusinessDayForDate('2024-03-05 03:10:00', '')).toBeUndefined();
  });
});

describe('windows', () => {
  const lunch = { startTime: '11:00', endTime: '15:00' };
  const week = { startDate: '2026-01-05', endDate: '2026-01-11' };

  // Times include the start but not the end, whereas the last date counts up to 23:59. A start
  // time of 'null' leaves no readable bound, so the window doesn't hold, unlike a window without
  // bounds.
  it.each([
    ['at its start', lunch, '2026-01-05 11:00', true],
    ['at its end', lunch, '2026-01-05 15:00', false],
    ['on the first date', week, '2026-01-05 00:00', true],
    ['on the last date', week, '2026-01-11 23:59', true],
    ['after the last date', week, '2026-01-12 00:00', false],
    ['from a time on', { startTime: '18:00' }, '2026-01-05 18:00', true],
    ['without any bound', undefined, '2026-01-05 18:00', true],
    ['with a time that is none', { startTime: 'null' }, '2026-01-05 18:00', false],
  ])('holds or not %s', (_, window, time, expected) => {
    // The device is ten hours ahead, so bounds read on its clock and not on New York's would give
    // other results.
    setDevice('2026-01-05T00:00:00Z', 600);
    expect(Dates.isCurrentTimeBetween(window, time, NEW_YORK)).toBe(expected);
  });

  // 17:00 UTC is noon in New York, within lunch, but 17:00 in London, after it.
  it('takes the present time of the takeaway when no other is given', () => {
    setDevice('2026-01-05T17:00:00Z');
    expect(Dates.isCurrentTimeBetween(lunch, undefined, NEW_YORK)).toBe(true);
    expect(Dates.isCurrentTimeBetween(lunch, undefined, LONDON)).toBe(false);
  });

  // It is 12:08 in New York. An order of 12:00:01 is 7 minutes and 59 seconds old. At exactly 8
  // minutes neither check holds, and at exactly 15 the second no longer does.
  it('counts the minutes since an order in the zone of the takeaway', () => {
    setDevice('2026-01-05T17:08:00Z', 60);
    expect(Dates.isLessThen8Min('2026-01-05 12:00:01', NEW_YORK)).toBe(true);
    expect(Dates.isLessThen8Min('2026-01-05 12:00:00', NEW_YORK)).toBe(false);
    expect(Dates.isMOreThen8MinsAndLessThen15Mins('2026-01-05 12:00:00', NEW_YORK)).toBe(false);
    expect(Dates.isMOreThen8MinsAndLessThen15Mins('2026-01-05 11:59:00', NEW_YORK)).toBe(true);
    expect(Dates.isMOreThen8MinsAndLessThen15Mins('2026-01-05 11:53:00', NEW_YORK)).toBe(false);
  });
});

describe('texts', () => {
  // The device shows 09:00 on Monday 5 January. The dates give in turn today, yesterday, a day
  // within the last seven, an older one, and a text without a time, which gets no label.
  it.each([
    ['en-gb', ['00:10', 'Yesterday 23:50', 'Tue 10:00', '08 Dec', '']],
    ['fr', ['00:10', 'Hier 23:50', 'mar. 10:00', '8 déc.', '']],
    ['zh-hant', ['00:10', '昨天 23:50', '週二 10:00', '12月8日', '']],
    // A language's name that no device can read.
    ['pt_br', ['00:10', 'Yesterday 23:50', 'Tue 10:00', '08 Dec', '']],
  ])('labels past times in the language %s', async (language, labels) => {
    LOCALIZATION_STRINGS.setLanguage(language);
    // The language's texts must have loaded before getTexts is called for the labels.
    await LOCALIZATION_STRINGS.loadLanguage(language);
    setDevice('2026-01-05T07:00:00Z', 120);
    const dates = [
      '2026-01-05 00:10:00',
      '2026-01-04 23:50:00',
      '2025-12-30 10:00:00',
      '2025-12-08 10:00:00',
      '2026-01-05',
    ];
    expect(dates.map((date) => Dates.getDateString(date, getTexts()))).toEqual(labels);
    // The weekday stays English in every language tried here, so it can serve as a key.
    expect(Dates.getCurrentBusinessDay()).toBe('monday');
  });

  // London skips 01:30 on 29 March, yet the clock time is kept when a text is rewritten. Words in
  // square brackets are copied as they are.
  it.each([
    ['2026-03-29 01:30', 'YYYY-MM-DD HH:mm', 'D MMM, h:mm A', '29 Mar, 1:30 AM'],
    ['2026-01-22', 'YYYY-MM-DD', 'Do MMMM [at] dddd', '22nd January at Thursday'],
    ['', 'YYYY-MM-DD', 'DD MMM', 'NA'],
    ['0000-00-00', 'YYYY-MM-DD', 'DD MMM', 'Invalid date'],
  ])('rewrites "%s"', (text, from, to, expected) => {
    expect(Dates.formatDateString(text, from, to)).toBe(expected);
  });

  it('adds minutes past midnight, and lifetimes that come as text', () => {
    setDevice('2026-01-05T00:00:00Z');
    expect(Dates.addMinutesToTime('23:50', 20)).toBe('00:10');
    // The lifetime must be added as a number; a plus sign with text would join the digits. One
    // hour after midnight is expected, in seconds.
    expect(Dates.addTimeDeviceMoment('3600')).toBe(Date.UTC(2026, 0, 5, 1) / 1000);
  });

  // Placeholders are refused by how they begin, 'tomorrow' because it can't be read.
  it('tells placeholders from dates', () => {
    const values = ['0001-11-30', '000-00-00', '', null, 'tomorrow', '2026-01-05 10:00:00'];
    expect(values.map((value) => Dates.isValidDate(value))).toEqual([
      ...[false, false, false, false, false],
      true,
    ]);
    // Milliseconds and the offset are both kept: 10:00:00.250 at +01:00 is 09:00:00.250 in UTC.
    expect(toTime('2026-01-05T10:00:00.250+01:00').toISOString()).toBe('2026-01-05T09:00:00.250Z');
  });
});
