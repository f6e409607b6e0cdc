/*
 * Pins down when a saved card counts as expired, and how the list helpers sort and choose cards.
 * The expiry check reads the current date, so each test first sets a fake clock, and the real one
 * returns afterwards.
 */
import {
  getPrimaryCardDetails,
  getPrimaryCardId,
  isCardExpired,
  moveExpiredCardsToBottom,
} from './savedCards';

afterEach(() => void jest.useRealTimers());

/**
 * Noon without a zone is read as local time, like the dates that isCardExpired builds.
 */
const on = (date: string) => jest.useFakeTimers({ now: new Date(`${date}T12:00:00`) });

test.each([
  ['0124', '2024-01-31', false],
  [' 0124 ', '2024-02-01', true],
  ['01/24', '2030-01-01', false],
  [null, '2030-01-01', false],
])('a card until %s has expired on %s: %s', (expiry, date, isExpired) => {
  on(date);
  expect(isCardExpired(expiry)).toBe(isExpired);
});

it('prefers good cards, in the order in which they came', () => {
  on('2026-06-05');
  // On 5 June, 0526 is past and 0626 still good. The undated card sorts as good, yet
  // getPrimaryCardId passes over it and gives 3.
  const [old, undated, good, primary] = [
    { id: 1, expiry_date: '0526' },
    { id: 2 },
    { id: 3, expiry_date: '0626' },
    { id: 4, expiry_date: '1299', is_primary: 'YES' },
  ];
  const cards = [old, undated, good, primary];
  expect(moveExpiredCardsToBottom(cards)).toEqual([undated, good, primary, old]);
  expect(getPrimaryCardId(cards)).toBe(3);
  expect(getPrimaryCardId([old])).toBeNull();
  expect([getPrimaryCardDetails(cards), getPrimaryCardDetails([old, good])]).toEqual([
    primary,
    old,
  ]);
});
