import { isValidString } from './Guards';

type Replacement = readonly [pattern: RegExp, by: string];

/** Takes from a typed text what its field doesn't accept; any other value passes unchanged. */
const filter =
  (...replacements: readonly Replacement[]) =>
  <Value>(value: Value): Value | string =>
    isValidString(value)
      ? replacements.reduce((text, [pattern, by]) => text.replace(pattern, by), String(value))
      : value;

/** Keeps letters, blanks, hyphens and apostrophes: names. */
export const removeSpecialCharacters = filter([/[^-a-zA-Z '‘’]/g, '']);
/** Keeps digits, and a plus sign before them, also of "Tel: +44 …" and "(+44) …". */
export const removePhoneSpecialCharacters = filter([/^[^\d+]*(\+)|\D/g, '$1']);
export const validAlphaNumericWithHyphenFixRegex = filter([/[^a-zA-Z 0-9-]/g, '']);
/** Keeps letters and digits, of "Ñ" the "N": codes. */
export const validAlphaNumericRegex = <Value>(value: Value): Value | string =>
  isValidString(value)
    ? String(value)
        .normalize('NFKD')
        .replace(/[^a-zA-Z0-9]/g, '')
    : value;
export const removePrefixZeroFixRegex = filter([/^0+/, '']);
/** Applied after each keystroke, it keeps one decimal point. */
export const priceValidationFormatter = filter([/[^0-9.]/g, ''], [/(\..*)\./g, '$1']);
export const postcodeValidationFormatter = filter([/[^a-zA-Z0-9\s]/g, '']);
export const validNumberFixRegex = filter([/^0+/, ''], [/[^0-9]/g, '']);
/** Keeps two digits before the point and one after it. */
export const distanceValidationFormatter = filter(
  [/[^\d.]/g, ''],
  [/(^[\d]{2})[\d]/g, '$1'],
  [/(\..*)\./g, '$1'],
  [/(\.[\d])./g, '$1'],
);
export const AtoZFormatter = filter([/[^A-Za-z\s]/g, '']);
export const removeEmptySpaceFormStart = filter([/^\s+/, '']);
