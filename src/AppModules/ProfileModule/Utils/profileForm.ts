import { parsePhoneNumberFromString } from 'libphonenumber-js/max';
import { validName } from '#/AppModules/AuthModule/Utils/nameRules';
import { CONFIG_TYPE } from '#/K3VBaseModule/Config/CountryConfig';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidField } from '#/K3VBaseModule/Utils/CountryFields';
import { firstCharacterUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { checkIsValidEmail, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import {
  getPhoneFromCountryNumber,
  hasEnoughDigits,
  isFromAbroad,
  normalizePhoneNo,
  regionOf,
  separateCountryPrefix,
} from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { UserProfile } from '../ProfileModels';
import { getGoogleNormalizedNumber } from './phoneNumbers';

/** What a form with a person's details holds. */
export interface ProfileFormValues {
  readonly firstName: string;
  readonly lastName: string;
  readonly phone: string;
  readonly emailId: string;
  /** The stored number is of another country than the app's. */
  readonly foreignNumber?: boolean;
}

/** Each one true marks its field as wrong. */
export interface ProfileFormFlags {
  readonly showEmptyFirstNameError: boolean;
  readonly inValidFirstName: boolean;
  readonly showEmptyLastNameError: boolean;
  readonly inValidLastName: boolean;
  readonly showValidPhoneError: boolean;
  readonly showValidEmailIdError: boolean;
}

export interface ProfileForm extends ProfileFormValues, Partial<ProfileFormFlags> {
  readonly showUnsavedChangedPopUp?: boolean;
}

/** What such a form reads of the state. */
export interface ProfileFormContext {
  readonly profileResponse?: UserProfile | null;
  readonly guestUserProfile?: UserProfile | null;
  /** The app's country, as "GB". */
  readonly countryIso?: Text;
  /** The field for numbers of all countries is on. */
  readonly phoneNumberV2?: boolean;
  /** Numbers are held against the numbering plans. */
  readonly phoneNumberValidation?: boolean;
  readonly s3ConfigResponse?: CountryRecord | Missing;
}

const NO_FLAGS: ProfileFormFlags = {
  showEmptyFirstNameError: false,
  inValidFirstName: false,
  showEmptyLastNameError: false,
  inValidLastName: false,
  showValidPhoneError: false,
  showValidEmailIdError: false,
};

export const nameOf = (name: Text): string => firstCharacterUpperCased(name ?? '');

/** What the plain field shows of a number, and what a typed one comes to. */
export const nationalDigits = (phone: Text, iso: Text): string =>
  phone && (!iso || isFromAbroad(phone, iso))
    ? phone
    : normalizePhoneNo(separateCountryPrefix(phone ?? '', iso));

/** The saved values, to which a form goes back when its changes are dropped. */
export function getActualValues(context: ProfileFormContext | Missing): Partial<ProfileForm> {
  if (!context?.countryIso) return {};
  const { first_name, last_name, email, phone } = context.profileResponse ?? {};
  return {
    firstName: nameOf(first_name),
    lastName: nameOf(last_name),
    emailId: email ?? '',
    phone: nationalDigits(phone, context.countryIso) || phone || '',
    ...NO_FLAGS,
    showUnsavedChangedPopUp: false,
  };
}

function isWrongPhone({ phone, foreignNumber }: ProfileFormValues, context: ProfileFormContext) {
  const { profileResponse, countryIso, s3ConfigResponse } = context;
  if (!hasEnoughDigits(phone, countryIso)) return true;
  // The plain field sends a number as one of the app's country. The saved one holds up no new name.
  const isTyped = !context.phoneNumberV2 && phone !== profileResponse?.phone;
  if (isTyped && isFromAbroad(phone, countryIso)) return true;
  if (!context.phoneNumberV2 && !context.phoneNumberValidation) {
    const { id, iso } = s3ConfigResponse?.country ?? {};
    const sent = getPhoneFromCountryNumber(phone, id, iso);
    return !sent || !isValidField(s3ConfigResponse, CONFIG_TYPE.PHONE, sent);
  }
  const own = profileResponse?.phone ? profileResponse.phoneCountryCode : undefined;
  const region = regionOf((foreignNumber && own) || countryIso);
  return !parsePhoneNumberFromString(phone, region)?.isValid();
}

/** Which fields are wrong. */
export function validateProfileStates(
  values: ProfileFormValues | Missing,
  context: ProfileFormContext | Missing,
): Partial<ProfileFormFlags> {
  if (!values || !context) return {};
  return {
    showEmptyFirstNameError: !isNonEmptyString(values.firstName),
    inValidFirstName: !validName(values.firstName),
    showEmptyLastNameError: !isNonEmptyString(values.lastName),
    inValidLastName: !validName(values.lastName),
    showValidPhoneError: isWrongPhone(values, context),
    showValidEmailIdError: !checkIsValidEmail(values.emailId),
  };
}

function isPhoneChanged(saved: UserProfile, form: ProfileForm, context: ProfileFormContext) {
  if (context.phoneNumberV2)
    return getGoogleNormalizedNumber(saved.phone) !== getGoogleNormalizedNumber(form.phone);
  const isForeign = form.foreignNumber && context.phoneNumberValidation;
  const iso = isForeign ? saved.phoneCountryCode : context.countryIso;
  return normalizePhoneNo(nationalDigits(saved.phone, iso)) !== normalizePhoneNo(form.phone);
}

export function isFieldValuesChanged(
  context: ProfileFormContext | Missing,
  form: ProfileForm | Missing,
): boolean {
  if (!context || !form) return false;
  const saved = context.profileResponse ?? context.guestUserProfile ?? {};
  return (
    form.firstName !== nameOf(saved.first_name) ||
    form.lastName !== nameOf(saved.last_name) ||
    form.emailId !== (saved.email ?? '') ||
    isPhoneChanged(saved, form, context)
  );
}

/** Whether the form can be saved: without an error, and changed unless that doesn't matter. */
export function validateProfileFields(
  form: ProfileForm | Missing,
  context: ProfileFormContext | Missing,
  skipChangeTest = false,
): boolean {
  if (!form || !context) return false;
  const flags = Object.keys(NO_FLAGS) as (keyof ProfileFormFlags)[];
  return (
    !flags.some((flag) => form[flag]) && (skipChangeTest || isFieldValuesChanged(context, form))
  );
}
