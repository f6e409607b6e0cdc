/*
 * Checks both functions on the same texts: what writePlainly makes of them, and which signs
 * leftOut names as lost.
 */
import { leftOut, writePlainly } from './writePlainly';

const NOT_PLAIN = /[^A-Za-z0-9 .,!?'"-]/g;

test.each([
  ['¡Soy alérgico al maní!', 'Soy alergico al mani!', ''],
  ['Don’t ring – “baby” sleeps…', 'Don\'t ring - "baby" sleeps...', ''],
  ['Łukasz Weiß, Flat 3/2', 'Lukasz Weiss, Flat 3-2', ''],
  ['one\ntwo, 2½ spoons', 'one two, 2 1-2 spoons', ''],
  ['No nuts 🥜❤️, 不要花生', 'No nuts , ', '🥜❤不要花生'],
  ['𝐍𝐨 nuts', 'No nuts', ''],
  // As a Mac's clipboard has it.
  ['Jose\u0301', 'Jose', ''],
])('%j is written as %j', (typed, written, lost) => {
  expect(writePlainly(typed, NOT_PLAIN)).toBe(written);
  expect(leftOut(typed, NOT_PLAIN)).toBe(lost);
});

it('takes away what is refused for its place', () => {
  // Only the 5 has four digits before it; being plain already, it is dropped instead of rewritten.
  expect(writePlainly('12345', /(?<=\d{4})\d+/g)).toBe('1234');
});

it('names no sign that the plain one would not be named for', () => {
  // The curly apostrophe and the dash are refused even in their plain form, but that form is
  // ASCII, which leftOut passes over.
  expect(leftOut('St John’s Court – 2', /[^A-Za-z0-9 ]/g)).toBe('');
  expect(writePlainly('José', /[À-ÿ]/g)).toBe('Jose');
});
