import { validatePhoneNumberLength } from 'libphonenumber-js/max';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { PhoneNumberInputComponent } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberInputComponent';
import type { PhoneInputHandle } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberWithCountryInput';
import { updateDineInUserProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { useProfileContext } from '#/AppModules/ProfileModule/Screens/Profile/useProfileContext';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { countLeadingZeros, getPhoneMaxLength } from '#/K3VBaseModule/Utils/CountryFields';
import { removePhoneSpecialCharacters } from '#/K3VBaseModule/Utils/InputText';
import {
  getCountryCode,
  regionOf,
  removePrefixFromNumber,
} from '#/K3VBaseModule/Utils/PhoneNumbers';
import { CHECKOUT_SCREEN } from '../Blocks/CheckoutCard';
import type { FieldHandle } from './InputField';
import { readTypedPhone } from './readTypedPhone';

/** A number that goes into the guest's profile when the field is left. */
export function MobileNumberField({ ref }: { readonly ref?: Ref<FieldHandle> }) {
  const texts = useTexts();
  const { dispatch } = useAppStore();
  const context = useProfileContext();
  const { countryIso, guestUserProfile, s3ConfigResponse } = context;
  const isOfAnyCountry = Boolean(context.phoneNumberV2);
  const isHeldAgainstPlans = Boolean(context.phoneNumberValidation);
  const hasPrefix = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.show_phone_number_prefix_in_profile,
  );
  const field = useRef<PhoneInputHandle>(null);
  const [value, setValue] = useState(guestUserProfile?.phone ?? '');
  const [hasFocus, setHasFocus] = useState(false);
  const [showValidPhoneError, setShowValidPhoneError] = useState(false);
  useImperativeHandle(ref, () => ({ setIsInvalid: () => setShowValidPhoneError(true) }), []);
  const { country, mobile } = s3ConfigResponse ?? {};

  function type(text: string) {
    const digits = text.replace(/[-\s]/g, '');
    const isTooLong =
      isHeldAgainstPlans && validatePhoneNumberLength(digits, regionOf(countryIso)) === 'TOO_LONG';
    if (!isTooLong)
      setValue(removePrefixFromNumber(removePhoneSpecialCharacters(text), country?.id, true));
  }
  function leave() {
    if (value === '') {
      dispatch(updateDineInUserProfileAction({ phone: null }));
      setShowValidPhoneError(true);
      return;
    }
    setHasFocus(false);
    const typed = isOfAnyCountry ? (field.current?.getNonFormattedNumber() ?? value) : value;
    const { profile, isWrong } = readTypedPhone(typed, context);
    if (profile) dispatch(updateDineInUserProfileAction(profile));
    if (profile || isWrong) setShowValidPhoneError(isWrong);
  }
  return (
    <PhoneNumberInputComponent
      hideDescription
      checkForMaxLength
      screenName={CHECKOUT_SCREEN}
      phoneNumberV2={isOfAnyCountry}
      phoneNumberValidation={isHeldAgainstPlans}
      phoneNumberRef={field}
      phoneCountryCode={guestUserProfile?.phoneCountryCode}
      countryIso={countryIso}
      mobileNo={value}
      checkForMaxLengthForPhoneNumberV2={hasFocus}
      length={
        getPhoneMaxLength(mobile?.max_length, country?.flag) +
        countLeadingZeros(guestUserProfile?.phone)
      }
      showValidPhoneError={showValidPhoneError}
      showValidPhoneErrorText={texts.INVALID_PHONE}
      show_phone_number_prefix_in_profile={Boolean(hasPrefix)}
      prefixMobile={getCountryCode(countryIso)}
      handleOnChangeText={type}
      handleOnChangeFormattedText={setValue}
      handleMobileNumberFocus={() => field.current?.focusInput()}
      handleOnFocus={() => setHasFocus(true)}
      handleOnBlur={leave}
      handleOnBlurForPhoneNumberV2={leave}
    />
  );
}
