/** Letters and signs that aren't a plain one with an accent. */
const PLAIN: Readonly<Record<string, string>> = {
  ...{ ł: 'l', Ł: 'L', ø: 'o', Ø: 'O', đ: 'd', Đ: 'D', ð: 'd', Ð: 'D', ı: 'i' },
  ...{ ß: 'ss', ẞ: 'SS', æ: 'ae', Æ: 'AE', œ: 'oe', Œ: 'OE', þ: 'th', Þ: 'Th' },
  ...{ '‘': "'", '’': "'", '‚': "'", ʼ: "'", '´': "'", '`': "'", '′': "'" },
  ...{ '“': '"', '”': '"', '„': '"', '«': '"', '»': '"', '″': '"' },
  // "Flat 3/2" must not become another flat.
  ...{ '‐': '-', '‑': '-', '–': '-', '—': '-', '−': '-', '/': '-', '⁄': '-', '\\': '-', '|': '-' },
  ...{ _: '-', '•': '-', '·': '-', '×': 'x', '£': 'GBP', '€': 'EUR', '\n': ' ', '\t': ' ' },
  // After a number too: "2½".
  ...{ '½': ' 1-2', '¼': ' 1-4', '¾': ' 3-4' },
  // The sign at the end of the sentence is enough.
  ...{ '¡': '', '¿': '' },
};

export const plainly = (sign: string) =>
  PLAIN[sign] ??
  sign
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/./gu, (part) => PLAIN[part] ?? part);

/** What is plain already is refused for its place in the text, as a digit too many. */
const plainOf = (sign: string, refused: RegExp) =>
  plainly(sign) === sign ? '' : plainly(sign).replace(refused, '');

/** Without what a field doesn't take. What can be written plainly stays: "maní" as "mani". */
export const writePlainly = (text: string, refused: RegExp): string =>
  text
    .normalize('NFC')
    // Bold and other letters of which a pattern sees two halves.
    .replace(/[\u{10000}-\u{10FFFF}]/gu, plainly)
    .replace(refused, (signs) => [...signs].map((sign) => plainOf(sign, refused)).join(''));

/** The signs of which nothing stays, such as those of other scripts; plain ones are seen to go. */
export const leftOut = (text: string, refused: RegExp): string =>
  [...new Set(text.normalize('NFC'))]
    .filter((sign) => /[^\p{ASCII}\p{M}\p{Cf}\p{Z}]/u.test(plainly(sign)))
    .filter((sign) => writePlainly(sign, refused) === '')
    .join('');
