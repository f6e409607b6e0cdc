/*
 * Checks that a mark counts only in the address that was reached, not in one that its query
 * carries, whether plain or encoded.
 */
import { hasMarker } from './addressMarkers';

const page = 'https://cards.test/page/7';
/**
 * Holds both marks, so searching it by mistake would make the cases that expect false fail.
 */
const target = 'https://app.test/orders/do=cancel?retry=yes&x=1';

it.each([
  ['in the path', 'https://app.test/do=cancel', true],
  ['in the query', 'https://app.test/back?do=cancel&x=1', true],
  ['in an address that the page will lead to', `${page}?cancelUrl=${target}`, false],
  ['encoded', `${page}?a=1&cancelUrl=${encodeURIComponent(target)}`, false],
  ['encoded twice', `${page}?cancelUrl=${encodeURIComponent(encodeURIComponent(target))}`, false],
  ['beside such an address', `${page}?next=${encodeURIComponent(target)}&do=cancel`, true],
])('a mark %s: %s', (_, address, expected) => {
  expect(hasMarker(address, 'do=cancel', 'retry=yes')).toBe(expected);
});
