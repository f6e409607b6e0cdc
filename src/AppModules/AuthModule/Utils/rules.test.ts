/*
 * Checks by example which passwords the two patterns accept and what the name functions keep of a
 * typed text.
 */
import { checkRegexPatternTest } from '#/K3VBaseModule/Utils/Guards';
import { formatDynamicField, formatName, validName } from './nameRules';
import { PASSWORD_NEW_PATTERN, PASSWORD_PATTERN } from './passwordRules';

// The failing rows in turn: seven characters, no sign at all, two signs outside the list, and
// letters that only count with their accents.
it.each([
  ['aA1!aaaa', true],
  ['aA1!aaa', false],
  ['aA1aaaaa', false],
  ['aA1~*aaa', false],
  ['áÁ1!áááá', false],
  ['aA1]aaaa', true],
  ['aA1-aaaa', true],
])('the password %s passes: %s', (password, passes) => {
  expect(checkRegexPatternTest(PASSWORD_PATTERN, password)).toBe(passes);
});

it('takes the lengths of the country, where it has any', () => {
  // 'aA1!' already holds all four classes, so the length alone decides.
  const passes = (length: number, min?: number | string, max?: number | string) =>
    checkRegexPatternTest(PASSWORD_NEW_PATTERN(min, max), 'aA1!'.padEnd(length, 'a'));
  expect([6, 7, 100, 101].map((length) => passes(length, '7', 100))).toEqual([
    false,
    true,
    true,
    false,
  ]);
  // Without bounds the pattern ends in `.{0,}`: four characters are enough and 300 not too many.
  expect([passes(4), passes(300)]).toEqual([true, true]);
});

it.each([
  ["Zoë  O'Neil-3!", "Zoë O'Neil-"],
  ['Łukasz Nguyễn', 'Lukasz Nguyen'],
  // As a Mac's clipboard has it.
  ['Jose\u0301 O’Brien', 'José O’Brien'],
  ['李雷 😀', ' '],
  [null, ''],
])('takes the name %j as %j', (typed, name) => {
  expect(formatName(typed)).toBe(name);
});

it('knows a name, and cleans the fields of a takeaway', () => {
  expect([validName('A'), validName('Al'), validName(undefined)]).toEqual([false, true, false]);
  expect(formatDynamicField('a1  b2', '[0-9]')).toBe('a b');
  // '[0-9' doesn't compile, so the digits stay and only the double blank shrinks.
  expect(formatDynamicField('a1  b2', '[0-9')).toBe('a1 b2');
});
