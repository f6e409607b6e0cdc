import { formatTipValue } from './tips';

test.each([
  ['123.456', '12.45'],
  ['.5', '0.5'],
  ['5.', '5.'],
  ['1.2.3', '1.2'],
  ['£7', '7'],
  ['2,50 €', '2.50'],
  ['2.505', '2.50'],
  // In "2.50" the pounds were replaced: a zero had taken their place.
  ['035.50', '35.50'],
  ['abc', ''],
  [null, ''],
])('the typed tip %s', (typed, kept) => expect(formatTipValue(typed)).toBe(kept));
