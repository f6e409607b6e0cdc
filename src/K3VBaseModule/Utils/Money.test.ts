/*
 * Checks that listed codes give their symbol, unlisted or empty ones pounds, and missing ones the
 * fallback.
 */
import { getCurrencyFromBasketResponse } from './Money';

it.each([
  [0, '€'],
  [7, '$'],
  [10, 'Q'],
  ['0', '€'],
  ['3', '$'],
  ['', '£'],
  [2, '£'],
  [undefined, 'fallback'],
])('turns the currency code %p into %s', (code, symbol) => {
  expect(getCurrencyFromBasketResponse(code, 'fallback')).toBe(symbol);
});
