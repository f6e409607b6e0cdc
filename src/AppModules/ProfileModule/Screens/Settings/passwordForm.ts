/*
 * Keeps the state of the change-password form and its rules as plain functions that take a form
 * and return a new one. Typing, leaving a field and saving all end in checkAcross, because a
 * change to one password can make another right or wrong. Errors are stored in the form as text
 * keys. A save needs checkAll first and isAccepted after it, on the form that checkAll returned.
 */
import { PASSWORD_NEW_PATTERN } from '#/AppModules/AuthModule/Utils/passwordRules';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { checkRegexPatternTest, isValidString } from '#/K3VBaseModule/Utils/Guards';

export type PasswordField = 'old_password' | 'new_password' | 'confirm_password';

/** Keys of the texts that tell what is wrong. */
export const ERROR_MESSAGE_KEYS = {
  PLEASE_PROVIDE_YOUR_PASSWORD: 'PLEASE_PROVIDE_YOUR_PASSWORD',
  ERROR_MESSAGE_PASSWORD_PATTERN_NEW: 'ERROR_MESSAGE_PASSWORD_PATTERN_NEW',
  PASSWORD_OLD_NEW_CANNOT_BE_SAME: 'PASSWORD_OLD_NEW_CANNOT_BE_SAME',
  ERROR_MESSAGE_PASSWORD_MISMATCH: 'ERROR_MESSAGE_PASSWORD_MISMATCH',
} as const;

interface FieldState {
  readonly value: string;
  /**
   * Null means that no error was found or that nothing has been checked yet, so an untouched form
   * would also count as accepted.
   */
  readonly errorMessage: keyof typeof ERROR_MESSAGE_KEYS | null;
  readonly showPassword: boolean;
  /** It has been checked once: from then on each key checks it. */
  readonly showLiveError: boolean;
}

type PasswordForm = Readonly<Record<PasswordField, FieldState>>;

interface PasswordLengths {
  readonly min: LooseNumber;
  readonly max: LooseNumber;
}

/**
 * One object serves all three fields. That works because withField copies and never changes a
 * field in place.
 */
const EMPTY: FieldState = {
  value: '',
  errorMessage: null,
  showPassword: false,
  showLiveError: false,
};

export const DEFAULT_STATE: PasswordForm = {
  old_password: EMPTY,
  new_password: EMPTY,
  confirm_password: EMPTY,
};

const passesRule = (password: string, { min, max }: PasswordLengths): boolean =>
  checkRegexPatternTest(PASSWORD_NEW_PATTERN(min, max), password);

/**
 * The first failure wins: missing, then the pattern, then equality with the old password. The old
 * password is only checked for presence, and the repeated one must match the new one exactly.
 */
function errorOf(form: PasswordForm, field: PasswordField, lengths: PasswordLengths) {
  const { value } = form[field];
  if (!isValidString(value)) return ERROR_MESSAGE_KEYS.PLEASE_PROVIDE_YOUR_PASSWORD;
  if (field === 'new_password') {
    if (!passesRule(value, lengths)) return ERROR_MESSAGE_KEYS.ERROR_MESSAGE_PASSWORD_PATTERN_NEW;
    if (value === form.old_password.value) {
      return ERROR_MESSAGE_KEYS.PASSWORD_OLD_NEW_CANNOT_BE_SAME;
    }
  }
  if (field === 'confirm_password' && value !== form.new_password.value) {
    return ERROR_MESSAGE_KEYS.ERROR_MESSAGE_PASSWORD_MISMATCH;
  }
  return null;
}

const withField = (
  form: PasswordForm,
  field: PasswordField,
  change: Partial<FieldState>,
): PasswordForm => ({ ...form, [field]: { ...form[field], ...change } });

const check = (form: PasswordForm, field: PasswordField, lengths: PasswordLengths) =>
  withField(form, field, { errorMessage: errorOf(form, field, lengths), showLiveError: true });

/** What one password says about another, once both are there. */
function checkAcross(form: PasswordForm, lengths: PasswordLengths): PasswordForm {
  const { old_password: old, new_password: next, confirm_password: repeated } = form;
  let checked = form;
  // Waits until the new password has been checked once, so typing the old one brings no error to a
  // field not yet visited. Equality is told before the pattern here: with 'abc1' in both fields,
  // the pattern error from errorOf is replaced by the one for equal passwords.
  if (next.showLiveError && isValidString(old.value) && isValidString(next.value)) {
    checked =
      old.value === next.value
        ? withField(checked, 'new_password', {
            errorMessage: ERROR_MESSAGE_KEYS.PASSWORD_OLD_NEW_CANNOT_BE_SAME,
          })
        : check(checked, 'new_password', lengths);
  }
  // Checks the repeated password again after the new one changes. If it holds 'B' and the new one
  // goes from 'A' to 'B', its mismatch is cleared.
  if (repeated.showLiveError && isValidString(next.value) && isValidString(repeated.value)) {
    checked = check(checked, 'confirm_password', lengths);
  }
  return checked;
}

export function typePassword(
  form: PasswordForm,
  field: PasswordField,
  value: string,
  lengths: PasswordLengths,
): PasswordForm {
  const typed = withField(form, field, { value });
  // A field not checked before stays quiet while it is typed in. checkAcross runs either way,
  // since the typed value may settle or cause an error in another field.
  return checkAcross(form[field].showLiveError ? check(typed, field, lengths) : typed, lengths);
}

export const leaveField = (form: PasswordForm, field: PasswordField, lengths: PasswordLengths) =>
  checkAcross(check(form, field, lengths), lengths);

export const toggleEye = (form: PasswordForm, field: PasswordField): PasswordForm =>
  withField(form, field, { showPassword: !form[field].showPassword });

/**
 * Each step works on the result of the one before, so in the end all three fields are marked as
 * checked. An empty form comes out with the "please provide" key three times.
 */
export const checkAll = (form: PasswordForm, lengths: PasswordLengths): PasswordForm =>
  (['old_password', 'new_password', 'confirm_password'] as const).reduce(
    (checked, field) => leaveField(checked, field, lengths),
    form,
  );

/** For a form that was just checked as a whole. */
export const isAccepted = (form: PasswordForm): boolean =>
  Object.values(form).every(({ errorMessage }) => errorMessage === null);
