import { useState } from 'react';

interface Typed {
  readonly text: string;
  readonly isComposing?: boolean;
}

const withPlainBlanks = (text = '') => text.replace(/\s+/g, ' ');

/**
 * The text of a field: the app's `value`, but what was typed
 * - while a keyboard puts a word or an accented letter together. Another text in its place would end
 *   that: accents get lost, and Android's keyboards double letters.
 * - where the app holds one blank of two: a word was taken out there, and the next one may follow.
 * - where it holds a plain blank for one by which an iPhone parts the syllables of a Chinese word.
 */
export function useShownText(value: string | undefined) {
  const [typed, setTyped] = useState<Typed>();
  const isKept =
    typed && (typed.isComposing || withPlainBlanks(typed.text) === withPlainBlanks(value));
  return [value === undefined || !isKept ? value : typed.text, setTyped] as const;
}
