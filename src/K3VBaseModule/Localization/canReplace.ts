import type { StringLayer } from './LocalizationModels';

/** The numbers of the values that a text shows: days, a name, a price. */
const valuesIn = (text: string) => [...new Set(text.match(/\{\d+}/g))].sort().join();

/**
 * Whether a text from outside can stand for the built-in one: it isn't empty and shows the same values. A
 * group of texts needs all of its own.
 */
export function canReplace(builtIn: unknown, text: unknown): boolean {
  // A start hands the built-in texts back too.
  if (text === builtIn) return true;
  return typeof builtIn === 'string'
    ? typeof text === 'string' && text !== '' && valuesIn(text) === valuesIn(builtIn)
    : Object.entries(builtIn as StringLayer).every(([key, part]) =>
        canReplace(part, (text as StringLayer | null)?.[key]),
      );
}
