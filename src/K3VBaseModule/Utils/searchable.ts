import { plainText } from '#/platform/ui/textField/typedText';
import { plainly } from './writePlainly';

const withoutAccents = (text: string) =>
  plainText(text)
    .replace(/[®™]/g, '')
    .replace(/[^ -~]/gu, plainly);

const formOf = (text: string) =>
  // Few texts have other signs than these.
  (/^[ -~]*$/.test(text) ? text : withoutAccents(text))
    .replace(/['`]/g, '')
    .replaceAll('&', ' and ')
    // Phones write "Dr." and "Coca-Cola", and a full stop for two blanks. "+44" keeps its sign.
    .replace(/[!-*,-/:-@[-`{-~]/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .trim()
    .toLowerCase();

/** Each letter that is typed searches the same long list again. */
const known = new Map<string, string>();
const MOST_KNOWN = 10_000;

/**
 * For comparing names with what is typed, both in this form: phones leave out accents, write their
 * own apostrophes, and put a blank behind a chosen word.
 */
export function searchable(text: string): string {
  const held = known.get(text);
  if (held !== undefined) return held;
  if (known.size === MOST_KNOWN) known.clear();
  // Signs alone find nothing, and not everything.
  const form = formOf(text) || text.trim();
  known.set(text, form);
  return form;
}
