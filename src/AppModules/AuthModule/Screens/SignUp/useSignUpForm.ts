import { useRef, useState } from 'react';
import type { PhoneInputHandle } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberWithCountryInput';
import { useProfileContext } from '#/AppModules/ProfileModule/Screens/Profile/useProfileContext';
import {
  getCountryISO,
  getGoogleNormalizedNumber,
} from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import {
  getPasswordMaxLength,
  getPasswordMinLength,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { getPhoneMaxLength } from '#/K3VBaseModule/Utils/CountryFields';
import {
  getPhoneFromCountryNumber,
  separateCountryPrefix,
} from '#/K3VBaseModule/Utils/PhoneNumbers';
import {
  cleaned,
  EMPTY,
  errorOnLeaving,
  errorsOf,
  isFilledIn,
  type SignUpErrors,
  type SignUpField,
  type SignUpRules,
  type SignUpValues,
} from './signUpRules';

function useSignUpRules(): SignUpRules {
  return {
    profile: useProfileContext(),
    hasPassword: !useAppSelector(selectIsLoginWithEmailEnabled),
    shortestPassword: useAppSelector(getPasswordMinLength),
    longestPassword: useAppSelector(getPasswordMaxLength),
  };
}

/** A key too many for the country is as if it had not been pressed; "+" begins a longer number. */
function isTooLong(phone: string, { profile }: SignUpRules) {
  const { mobile, country } = profile.s3ConfigResponse ?? {};
  return (
    !profile.phoneNumberV2 &&
    !phone.startsWith('+') &&
    phone.length > getPhoneMaxLength(mobile?.max_length, country?.flag)
  );
}

/** What is typed into the sign-up form, and what is wrong with it. */
export function useSignUpForm(email: string) {
  const rules = useSignUpRules();
  const phoneField = useRef<PhoneInputHandle>(null);
  const [values, setValues] = useState<SignUpValues>({ ...EMPTY, email });
  const [errors, setErrors] = useState<SignUpErrors>({});
  const { phoneNumberV2, countryIso, s3ConfigResponse } = rules.profile;

  function type(field: SignUpField, text: string) {
    const value = cleaned(field, text, rules);
    if (field === 'phone' && value.length > values.phone.length && isTooLong(value, rules)) return;
    const typed = { ...values, [field]: value };
    const isPairTyped = field === 'confirmation' || (field === 'password' && typed.confirmation);
    setValues(typed);
    setErrors({
      ...errors,
      [field]: undefined,
      ...(isPairTyped && { confirmation: errorOnLeaving('confirmation', typed, rules) }),
    });
  }

  /** With "+" and the calling code, or without both, as the field has it. */
  const phoneNow = () =>
    phoneNumberV2
      ? (phoneField.current?.getNonFormattedNumber() ?? '')
      : separateCountryPrefix(values.phone, countryIso);

  function leave(field: SignUpField) {
    const left = { ...values, phone: phoneNow() };
    setErrors((held) => ({ ...held, [field]: errorOnLeaving(field, left, rules) }));
  }
  const layOutPhone = () => setValues({ ...values, phone: phoneNow() });

  /** Marks what is wrong; true when nothing is. */
  function check(): boolean {
    const found = errorsOf({ ...values, phone: phoneNow() }, rules);
    setErrors(found);
    return !Object.values(found).some(Boolean);
  }

  function phoneToSend() {
    const phone = phoneNow();
    return phoneNumberV2
      ? {
          phone: getGoogleNormalizedNumber(phone),
          country_code: getCountryISO(phone, countryIso ?? ''),
        }
      : {
          phone: getPhoneFromCountryNumber(phone, s3ConfigResponse?.country?.id, countryIso),
          country_code: s3ConfigResponse?.country?.iso,
        };
  }

  return {
    rules,
    values,
    errors,
    phoneField,
    isFilledIn: isFilledIn(values, rules),
    type,
    leave,
    layOutPhone,
    check,
    phoneToSend,
  };
}

export type SignUpForm = ReturnType<typeof useSignUpForm>;
