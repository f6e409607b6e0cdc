import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { checkRegexPatternTest, isValidString } from '#/K3VBaseModule/Utils/Guards';

/** A small and a capital letter, a digit, and one of these signs, in any order. */
const CLASSES = String.raw`(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[!@#$%^&._()\-+=;:,?{}\[\]|])`;

/** For `checkRegexPatternTest`. */
export const PASSWORD_PATTERN = `^${CLASSES}.{8,}$`;

/** The same classes with the country's own lengths; one that is not set doesn't count. */
export const PASSWORD_NEW_PATTERN = (min: LooseNumber | Missing, max: LooseNumber | Missing) =>
  `^${CLASSES}.{${min ?? 0},${max ?? ''}}$`;

export const checkConfirmPassword = (password: string, confirmation: string): boolean =>
  password === confirmation;

/** What is wrong with a new password, by the name of its text. A length that is not set doesn't count. */
export function passwordErrorOf(
  password: string,
  min: LooseNumber | Missing,
  max: LooseNumber | Missing,
) {
  if (isValidString(max) && password.length > Number(max)) return 'ERROR_MESSAGE_PASSWORD_LENGTH';
  const isLongEnough = !isValidString(min) || password.length >= Number(min);
  const isAccepted = isLongEnough && checkRegexPatternTest(PASSWORD_PATTERN, password);
  return isAccepted ? undefined : 'ERROR_MESSAGE_PASSWORD_PATTERN';
}
