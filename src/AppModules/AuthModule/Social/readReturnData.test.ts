/*
 * Checks that plain, percent-encoded and entity-quoted text give the same data, and that unusable
 * text gives an empty record.
 */
import { readReturnData } from './readReturnData';

const data = { name: { firstName: 'Zoë', lastName: '100%' } };
const text = JSON.stringify(data);

it.each([
  [text, data],
  [encodeURIComponent(text), data],
  [text.replaceAll('"', '&quot;'), data],
  ['{"name"', {}],
  ['%', {}],
  ['"text"', {}],
  [undefined, {}],
])('reads %s', (given, wanted) => {
  expect(readReturnData(given)).toEqual(wanted);
});
