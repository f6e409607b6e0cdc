/*
 * Checks what is left to pay: a balance above the total, or none at all, leaves the total whole.
 */
import { getTotalAmount } from './sheetAmount';

it.each([
  ['10.00', true, '3.50', '6.50'],
  ['9.50', true, 9.5, '0.00'],
  ['9.50', true, '10.00', '9.50'],
  ['10.00', false, '3.50', '10.00'],
  ['10.00', true, null, '10.00'],
])('leaves of %s with the wallet %s, which holds %s: %s', (total, option, balance, left) => {
  expect(getTotalAmount(total, option, balance)).toBe(left);
});
