import type { TextFieldProps } from './types';

/** Around copied numbers and names: they show which way to read, or where a line may break. */
const UNSEEN = /[\u00AD\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF]/g;
const OTHER_BLANKS = /[\u00A0\u2000-\u200A\u202F\u205F\u3000]/g;
/** Zeros of the Arabic, Persian, Indian, Thai and full-width keyboards; the other digits follow each. */
const ZEROS = [0x660, 0x6f0, 0x966, 0x9e6, 0xa66, 0xae6, 0xe50, 0xff10];
const OTHER_DIGITS = new RegExp(
  `[${ZEROS.map((zero) => String.fromCharCode(zero, 0x2d, zero + 9)).join('')}]`,
  'g',
);

function plainDigit(digit: string) {
  const code = digit.charCodeAt(0);
  return String(code - (ZEROS.findLast((zero) => zero <= code) ?? code));
}

/** What a keyboard or the clipboard writes, with the blanks and digits that the app reads. */
export const plainText = (text: string): string =>
  text.replace(UNSEEN, '').replace(OTHER_BLANKS, ' ').replace(OTHER_DIGITS, plainDigit);

/** As much of what was put into the held text as fits; what stood there before stays. */
function withinLimit(before: string, after: string, fits: (text: string) => boolean): string {
  if (fits(after)) return after;
  // Sign by sign, as an emoji has two halves.
  const [held, typed] = [[...before], [...after]];
  const shorter = Math.min(held.length, typed.length);
  let start = 0;
  while (start < shorter && held[start] === typed[start]) start++;
  let end = 0;
  while (end < shorter - start && held.at(-1 - end) === typed.at(-1 - end)) end++;

  const behind = typed.length - end;
  const upTo = (place: number) => [...typed.slice(0, place), ...typed.slice(behind)].join('');
  let [fitting, tooLong] = [start, behind];
  while (tooLong - fitting > 1) {
    const middle = Math.floor((fitting + tooLong) / 2);
    if (fits(upTo(middle))) fitting = middle;
    else tooLong = middle;
  }
  return upTo(fitting);
}

type Rules = Pick<TextFieldProps, 'value' | 'maxLength' | 'lengthOf' | 'isPassword'>;

/** What a field hands on of the text that is now in it; nothing when there was no room for more. */
export function typedText(text: string, field: Rules): string | undefined {
  const { value: held = '', maxLength = Infinity, lengthOf, isPassword } = field;
  const plain = isPassword ? text : plainText(text);
  if (!lengthOf) return plain;
  const fitting = withinLimit(held, plain, (part) => lengthOf(part) <= maxLength);
  return fitting === held && fitting !== plain ? undefined : fitting;
}
