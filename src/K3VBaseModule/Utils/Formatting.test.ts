/*
 * Feeds the text, number and date helpers sample values and compares the exact output, mostly
 * through tables of input and result. Two things outlive a single test: the clock, which some
 * tests freeze, and the language of the shared `LOCALIZATION_STRINGS`. The clock is restored after
 * each test, while the language is set back by the test that changes it.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import * as Formatting from './Formatting';

afterEach(() => jest.useRealTimers());

it.each([
  [99, 99],
  [100, 100],
  [150, '100+'],
  [1200, '1.2k'],
  [1234, '1.2k+'],
  [2000, '2k'],
  [-150, '100+'],
  [undefined, 0],
])('shortens the count %p', (count, expected) => {
  // 1234 has 12 full hundreds, giving "1.2k", and the 34 left over add the plus. The sign is
  // dropped, so -150 reads like 150.
  expect(Formatting.kFormatter(count)).toBe(expected);
});

it.each([
  ['12.5', '£12.50'],
  ['12.00', '£12'],
  [0, '£0'],
])('prices %p', (amount, expected) => {
  expect(Formatting.currencyValue(amount, '£', 2)).toBe(expected);
});

it.each([
  [9.5, '9.50', 9.5],
  ['9.500', '9.50', 9.5],
  ['20.00', '20.00', 20],
  [0, '0.00', 0],
  ['Free', 'Free', 'Free'],
  ['5-10', '5-10', '5-10'],
  [undefined, '', undefined],
])('writes %p as a price and as a plain figure', (value, price, figure) => {
  // The price is text in every case, while the figure becomes a number where it can. A range such
  // as "5-10" is not a number, so both leave it alone.
  expect([Formatting.getRoundedAmount(value), Formatting.plainFigure(value)]).toEqual([
    price,
    figure,
  ]);
});

it('keeps a tip to two digits on each side of the point', () => {
  // "5." keeps its point, or nobody could type on to the decimals. Surplus digits are cut from the
  // end: "123" becomes "12".
  expect(['123.456', '7', '5.', '123'].map(Formatting.ConTwoDecDigit)).toEqual([
    '12.45',
    '7',
    '5.',
    '12',
  ]);
});

it('makes names of slugs and slugs of names', () => {
  expect(Formatting.slugToReadableName("king's-lynn")).toBe("King's Lynn");
  expect(Formatting.firstLetterUppercase('FISH & chips', true)).toBe('Fish & Chips');
  expect(Formatting.firstLetterUppercase('comment ça marche')).toBe('Comment Ça Marche');
  expect(Formatting.seoFriendlyUrl('')).toBe('null');
  expect(Formatting.seoFriendlyUrl(' Fish  Bar ')).toBe('fish--bar');
  expect(Formatting.trimBlankSpacesInText('  a b \n  c ')).toBe('a b\nc');
  // Blanks go first, leaving "my-first-screen", and then the first hyphen changes.
  expect(Formatting.addUnderscoreToScreenName('my - first-screen')).toBe('my_first-screen');
});

it('gives a failed sign-in a code to quote, but not a cancelled one', () => {
  // The four characters come from a hash of the message shown, not of the sign-in code, so only
  // their form is checked here.
  expect(Formatting.getErrorMessage('auth/popup-blocked')).toMatch(/ \[Error Code : [0-9a-f]{4}]$/);
  expect(Formatting.getErrorMessage('auth/popup-closed-by-user')).not.toContain('Error Code');
});

it.each([
  ['2026-01-05 00:05:00', 'at 12:05 AM'],
  ['2026-01-05 12:00:00', 'at 12:00 PM'],
  ['2026-01-06 09:30:00', 'tomorrow at 9:30 AM'],
  ['2026-03-05 21:30:00', 'on March 5, 2026 at 9:30 PM'],
  ['', ''],
])('says when ordering resumes: %s', (time, expected) => {
  // Months count from 0, so this is January 5 at 8 AM local time. 12:05 AM has already passed, yet
  // it still counts as today because only the day is compared.
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 8) });
  expect(Formatting.convertTo12HourFormat(time)).toBe(expected);
});

it.each([
  [7, { long_format: { date: 'DD/MM/YYYY' } }, '31/01/2026'],
  [7, null, '01-31-2026'],
  ['7', null, '01-31-2026'],
  [1, undefined, '31-01-2026'],
  [undefined, undefined, '31-01-2026'],
])('writes a date for country %p', (country, format, expected) => {
  expect(Formatting.formatDateBasedOnCountry('2026-01-31', country, format)).toBe(expected);
});

it('names days and months in the user’s language', () => {
  LOCALIZATION_STRINGS.setLanguage('es');
  const write = (pattern: string) => Formatting.getDateStr('2026-12-25 18:30:00', pattern);
  // The pattern has no comma; the Spanish texts add it.
  expect(write('ddd DD MMM')).toBe('vie, 25 dic');
  // The calendar's columns.
  expect(write('dd')).toBe('V');
  expect(write('YYYY-MM-DD HH:mm:ss a')).toBe('2026-12-25 18:30:00 pm');
  // The language is shared, so the tests that follow would otherwise run in Spanish.
  LOCALIZATION_STRINGS.setLanguage('en');
});

it('knows when stored data is too old, also when its age can’t be read', () => {
  // With the default of 24 hours, data from 11:59 yesterday ran out a minute ago and data from
  // 12:01 has a minute left.
  jest.useFakeTimers({ now: new Date('2026-01-06T12:00:00Z') });
  expect(Formatting.isDataExpired('2026-01-05T11:59:00Z')).toBe(true);
  expect(Formatting.isDataExpired('2026-01-05T12:01:00Z')).toBe(false);
  expect(Formatting.isDataExpired('2026-01-06T11:00:00Z', 30, 'minutes')).toBe(true);
  expect(Formatting.isDataExpired('long ago')).toBe(true);
});
