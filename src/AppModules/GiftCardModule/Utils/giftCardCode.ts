import { validAlphaNumericRegex } from '#/K3VBaseModule/Utils/InputText';

export const CODE_LENGTH = 16;

/** Its letters and digits; dashes and blanks don't count. */
const signsOf = (text: string) => validAlphaNumericRegex(text.toUpperCase());

export const lengthOfCode = (text: string): number => signsOf(text).length;

/** The code as its field shows it, in groups of four. */
export const typedCode = (text: string): string => (signsOf(text).match(/.{1,4}/g) ?? []).join('-');

export const isWholeCode = (code: string): boolean => lengthOfCode(code) === CODE_LENGTH;
