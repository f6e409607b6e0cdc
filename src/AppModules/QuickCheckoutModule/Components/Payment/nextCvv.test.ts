/*
 * Runs nextCvv through a table of edits, each with the code before, the field's text and the code
 * expected after.
 */
import { nextCvv } from './nextCvv';

// For '13' and '*2*', the star in front keeps the 1 and the star behind keeps the 3, which gives
// '123'.
it.each([
  ['typed behind stars', '12', '**3', '123'],
  ['deleted at the end', '123', '**', '12'],
  ['typed in the middle', '13', '*2*', '123'],
  ['pasted into an empty field', '', '456', '456'],
  ['pasted over everything', '123', '789', '789'],
  ['pasted with blanks', '', ' 123 ', '123'],
  ['too long', '', '12345', '1234'],
  ['cleared', '123', '', ''],
  ['shown as it is, on phones', '12', '123', '123'],
  ['with a letter, for the page to refuse', '12', '**a', '12a'],
])('%s', (_, current, text, expected) => {
  expect(nextCvv(current, text)).toBe(expected);
});
