/*
 * Defines the booking form and its rules as pure functions. Typing goes through typeText, which
 * returns just the changed field and its flag, to be merged into the form. The checks come in two
 * strengths: lenient ones while the user types, and the full set in errorsOf when the form is to
 * be sent. The phone number is judged elsewhere and enters here as a ready verdict.
 */
import { formatName, validName } from '#/AppModules/AuthModule/Utils/nameRules';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { firstCharacterUpperCased, trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { checkIsValidEmail } from '#/K3VBaseModule/Utils/Guards';
import { validNumberFixRegex } from '#/K3VBaseModule/Utils/InputText';
import { isNoOfPeopleExceeded } from './isNoOfPeopleExceeded';

interface BookingTexts {
  readonly firstName: string;
  readonly lastName: string;
  readonly emailId: string;
  readonly mobileNo: string;
  /**
   * Kept as text, so that an empty field differs from 0.
   */
  readonly noOfPersons: string;
  readonly comments: string;
}

/** Each one true shows the field's error. */
interface BookingErrors {
  readonly firstNameError: boolean;
  readonly lastNameError: boolean;
  readonly emailIdError: boolean;
  readonly mobileNoError: boolean;
  readonly selectDateError: boolean;
  readonly selectTimeError: boolean;
  readonly noOfPeopleError: boolean;
}

export interface BookingForm extends BookingTexts, BookingErrors {
  /** The chosen day, "YYYY-MM-DD". */
  readonly date: string | null;
  /** The chosen slot, as listed. */
  readonly selectedTime: string | null;
  /** The phone number is known to be none. */
  readonly isInValidNumber: boolean;
  /** The stored phone number is of another country than the app's. */
  readonly foreignNumber: boolean;
}

/**
 * The phone is left out because its typing rules need the country and the stored profile, which
 * typeText doesn't get.
 */
export type TextField = Exclude<keyof BookingTexts, 'mobileNo'>;

export const EMPTY_FORM: BookingForm = {
  firstName: '',
  lastName: '',
  emailId: '',
  mobileNo: '',
  noOfPersons: '',
  comments: '',
  firstNameError: false,
  lastNameError: false,
  emailIdError: false,
  mobileNoError: false,
  selectDateError: false,
  selectTimeError: false,
  noOfPeopleError: false,
  date: null,
  selectedTime: null,
  isInValidNumber: false,
  foreignNumber: false,
};

/** What a typed text makes of the form. */
export function typeText(
  { date }: BookingForm,
  field: TextField,
  text: string,
  limit: number | Missing,
): Partial<BookingForm> {
  // Covers every TextField without a default, so the compiler complains about a new field that has
  // no case.
  switch (field) {
    case 'firstName': {
      const firstName = firstCharacterUpperCased(formatName(text));
      // Judges the name as it will be stored, after formatting, not as it was typed.
      return { firstName, firstNameError: !validName(firstName) };
    }
    case 'lastName': {
      const lastName = firstCharacterUpperCased(formatName(text));
      return { lastName, lastNameError: !validName(lastName) };
    }
    case 'emailId': {
      const emailId = trimBlankSpacesInText(text);
      // Only emptiness counts while typing, as a half-typed address is not yet valid. The format
      // is checked by validateTextField.
      return { emailId, emailIdError: emailId === '' };
    }
    case 'noOfPersons': {
      const noOfPersons = validNumberFixRegex(text);
      // Before a day is chosen no excess is reported, since the takeaway's limit arrives with a
      // day's slots. An empty field isn't marked by a test of its own here; errorsOf does that on
      // sending.
      const noOfPeopleError = date !== null && isNoOfPeopleExceeded(noOfPersons, limit);
      return { noOfPersons, noOfPeopleError };
    }
    case 'comments':
      // Comments are optional and have no error flag.
      return { comments: firstCharacterUpperCased(text) };
  }
}

/** The flags that a prefilled form shows at once. */
export const validateTextField = (
  form: Pick<BookingForm, 'date' | 'firstName' | 'lastName' | 'emailId'>,
) => ({
  selectDateError: form.date === null,
  firstNameError: !validName(form.firstName),
  lastNameError: !validName(form.lastName),
  emailIdError: !checkIsValidEmail(form.emailId),
});

/** What is wrong with a form that is to be sent. */
export const errorsOf = (
  form: BookingForm,
  limit: number | Missing,
  isPhoneWrong: boolean,
): BookingErrors => ({
  ...validateTextField(form),
  mobileNoError: isPhoneWrong,
  selectTimeError: form.selectedTime === null,
  noOfPeopleError: form.noOfPersons === '' || isNoOfPeopleExceeded(form.noOfPersons, limit),
});
