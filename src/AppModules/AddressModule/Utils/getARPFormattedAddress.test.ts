/*
 * Pins that the first usable line names the place, that the text 'null' is passed over, and that a
 * postcode of zeros is left out.
 */
import { getARPFormattedAddress } from './getARPFormattedAddress';

test.each([
  [{ address_line1: 'Lendal', address_line2: 'York', postCode: 'YO1 8AA' }, 'Lendal, YO1 8AA'],
  [{ address_line1: 'null', city: 'York', postCode: '00000' }, 'York'],
  [{ postCode: 'YO1 8AA' }, 'YO1 8AA'],
])('%j', (address, text) => {
  expect(getARPFormattedAddress(address)).toBe(text);
});
