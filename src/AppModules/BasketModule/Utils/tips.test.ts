import { formatTipValue } from './tips';

test.each([
  ['123.456', '12.45'],
  ['.5', '0.5'],
  ['5.', '5.'],
  ['1.2.3', '1.2'],
  ['£7', '7'],
  ['abc', ''],
  [null, ''],
])('the typed tip %s', (typed, kept) => expect(formatTipValue(typed)).toBe(kept));
