/*
 * Checks how a language's name becomes the description under it, with and without brackets, and
 * when empty.
 */
import { getDescriptionText } from './languageTexts';

const britain = { name: 'English (UK)', code: 'en-gb' };

test.each([
  ['English (UK)', 'UK (Default)'],
  ['English (US)', 'US'],
  ['繁體中文 (Traditional Chinese)', 'Traditional Chinese'],
  ['A (B) C', 'B C'],
  ['भारत', 'भारत'],
  ['', null],
])('%s is described as %s', (name, description) => {
  // The code 'x' differs from Britain's on purpose of the case: the default mark depends on the
  // name alone.
  expect(getDescriptionText({ name, code: 'x' }, britain)).toBe(description);
});
