import { placeInText } from './placeInText';
import { typedText } from './typedText';

test.each([
  ['a number copied from the contacts', '\u202D07400 123456\u202C', '07400 123456'],
  ['a no-break space', 'YO1\u00A09TA', 'YO1 9TA'],
  ['Arabic, Persian, Bengali and full-width digits', '٠٩ ۰۹ ০৯ ０９', '09 09 09 09'],
  ['the joints of an emoji', '👨\u200D👩', '👨\u200D👩'],
])('%s is written plainly', (_, typed, plain) => {
  expect(typedText(typed, {})).toBe(plain);
  expect(typedText(typed, { isPassword: true })).toBe(typed);
});

const code = (text: string) => text.replace(/[^\w\uD800-\uDFFF]/g, '').length;

test.each([
  ['blanks of a pasted code don’t count', '', '12 34 56', '12 34 56'],
  ['of a long text comes what fits', '', '12 34 56 78', '12 34 56 '],
  ['nothing is pushed out at the end', '123456', '1239456', undefined],
  ['a selected part makes room', '123456', '12xyz56', '12xy56'],
  ['no half of an emoji stays', '12345', '12345😀', undefined],
  ['what was too long before can be shortened', '123456789', '12345678', '12345678'],
])('%s', (_, value, typed, taken) => {
  expect(typedText(typed, { value, maxLength: 6, lengthOf: code })).toBe(taken);
});

// The bar is the cursor.
test.each([
  ['sk1| 9TA', 'SK1| 9TA'],
  ['YO19|TA', 'YO1 9|TA'],
  ['YV05X|-GIFT', 'YV05-X|GIF-T'],
  ['740|9 123456', '740|9123456'],
  ['Ann5|a', 'Ann|a'],
  ['YO19TA|', 'YO1 9TA|'],
  ['|.50', '0|.50'],
  ['No e|nuts', 'No |nuts'],
  ['2.5|00', '2.5|0'],
  ['2.0|00', '2.0|0'],
  ['2|22.00', '2|2.00'],
  ['YO10 5EF|DD', 'YO10 5EF|D'],
])('after typing "%s" the field shows "%s"', (typed, shown) => {
  const place = placeInText(shown.replace('|', ''), typed.replace('|', ''), typed.indexOf('|'));
  expect(place).toBe(shown.indexOf('|'));
});

test('the cursor passes a blank that comes back', () => {
  expect(placeInText('YO1 9TA', 'YO19TA', 3)).toBe(4);
  expect(placeInText('YO1 9TA', 'YO19TA', 3, true)).toBe(3);
});
