import {
  type ProfileFormContext,
  validateProfileStates,
} from '#/AppModules/ProfileModule/Utils/profileForm';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { firstCharacterUpperCased, trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { removePhoneSpecialCharacters } from '#/K3VBaseModule/Utils/InputText';
import { removePrefixFromNumber } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { formatName, validName } from '../../Utils/nameRules';
import { checkConfirmPassword, passwordErrorOf } from '../../Utils/passwordRules';

export interface SignUpValues {
  readonly firstName: string;
  readonly lastName: string;
  readonly phone: string;
  readonly email: string;
  readonly password: string;
  readonly confirmation: string;
}

export type SignUpField = keyof SignUpValues;

/** For each field that is wrong, the name of the text that tells how. */
export type SignUpErrors = { readonly [Field in SignUpField]?: StringKey | undefined };

/** What the country and its settings ask for. */
export interface SignUpRules {
  readonly profile: ProfileFormContext;
  /** Off where people sign in by e-mail link. */
  readonly hasPassword: boolean;
  readonly shortestPassword: LooseNumber | null;
  readonly longestPassword: LooseNumber | null;
}

export const EMPTY: SignUpValues = {
  firstName: '',
  lastName: '',
  phone: '',
  email: '',
  password: '',
  confirmation: '',
};

/** What a field makes of the text that is typed into it. */
export function cleaned(field: SignUpField, text: string, { profile }: SignUpRules): string {
  switch (field) {
    case 'firstName':
    case 'lastName':
      return firstCharacterUpperCased(formatName(text));
    case 'email':
      return trimBlankSpacesInText(text);
    case 'phone': {
      if (profile.phoneNumberV2) return text;
      const countryId = profile.s3ConfigResponse?.country?.id;
      const typed = removePhoneSpecialCharacters(text);
      // Two zeros begin a calling code.
      return removePrefixFromNumber(typed, countryId, /^0(0|$)/.test(typed));
    }
    default:
      return text;
  }
}

const mismatch = ({ password, confirmation }: SignUpValues) =>
  checkConfirmPassword(password, confirmation) ? undefined : 'ERROR_MESSAGE_PASSWORD_MISMATCH';

function passwordErrors(values: SignUpValues, rules: SignUpRules): SignUpErrors {
  const { password, confirmation } = values;
  return {
    password: passwordErrorOf(password, rules.shortestPassword, rules.longestPassword),
    confirmation: confirmation ? mismatch(values) : 'ERROR_MESSAGE_PASSWORD_MISMATCH',
  };
}

/** Everything that keeps the form from being sent. */
export function errorsOf(values: SignUpValues, rules: SignUpRules): SignUpErrors {
  const wrong = validateProfileStates({ ...values, emailId: values.email }, rules.profile);
  const phoneError = values.phone ? 'INVALID_PHONE' : 'ERROR_MESSAGE_MOBILE_NUMBER';
  return {
    firstName:
      (wrong.showEmptyFirstNameError && 'ERROR_MESSAGE_FIRST_NAME') ||
      (wrong.inValidFirstName && 'PLEASE_ENTER_VALID_FIRST_NAME') ||
      undefined,
    lastName:
      (wrong.showEmptyLastNameError && 'ERROR_MESSAGE_LAST_NAME') ||
      (wrong.inValidLastName && 'PLEASE_ENTER_VALID_LAST_NAME') ||
      undefined,
    phone: wrong.showValidPhoneError ? phoneError : undefined,
    email: wrong.showValidEmailIdError ? 'ERROR_MESSAGE_EMAIL' : undefined,
    ...(rules.hasPassword && passwordErrors(values, rules)),
  };
}

/** What a field shows once it is left; whether a password is good enough, only the submit tells. */
export function errorOnLeaving(field: SignUpField, values: SignUpValues, rules: SignUpRules) {
  if (field === 'confirmation') return mismatch(values);
  if (field === 'password' && values.password) return undefined;
  return errorsOf(values, rules)[field];
}

/** Whether the form looks ready to be sent. */
export function isFilledIn(values: SignUpValues, rules: SignUpRules): boolean {
  const { firstName, lastName, email, password } = values;
  return (
    [firstName, lastName].every(validName) &&
    email !== '' &&
    errorsOf(values, rules).phone === undefined &&
    (!rules.hasPassword || (password !== '' && mismatch(values) === undefined))
  );
}
