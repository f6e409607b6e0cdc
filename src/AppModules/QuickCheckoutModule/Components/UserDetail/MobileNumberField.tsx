/*
 * Draws the phone field of the guest's profile, keeping the typed number in local state until the
 * field loses focus. Then leave reads the number, stores what readTypedPhone makes of it and sets
 * or clears the error. The settings that steer this come from useProfileContext and are shared by
 * the typing and the reading.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { PhoneNumberInputComponent } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberInputComponent';
import type { PhoneInputHandle } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberWithCountryInput';
import { updateDineInUserProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { useProfileContext } from '#/AppModules/ProfileModule/Screens/Profile/useProfileContext';
import { typedPhone } from '#/AppModules/ProfileModule/Utils/typedPhone';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { getCountryCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { CHECKOUT_SCREEN } from '../Blocks/CheckoutCard';
import type { FieldHandle } from './InputField';
import { readTypedPhone } from './readTypedPhone';

/** A number that goes into the guest's profile when the field is left. */
export function MobileNumberField({ ref }: { readonly ref?: Ref<FieldHandle> }) {
  const texts = useTexts();
  const { dispatch } = useAppStore();
  const context = useProfileContext();
  const { countryIso, guestUserProfile } = context;
  const isOfAnyCountry = Boolean(context.phoneNumberV2);
  const hasPrefix = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.show_phone_number_prefix_in_profile,
  );
  const field = useRef<PhoneInputHandle>(null);
  const [value, setValue] = useState(guestUserProfile?.phone ?? '');
  const [showValidPhoneError, setShowValidPhoneError] = useState(false);
  // Lets the parent show the error through the same handle as InputField, without knowing which
  // kind of field it holds.
  useImperativeHandle(ref, () => ({ setIsInvalid: () => setShowValidPhoneError(true) }), []);

  function leave() {
    // An empty number is stored as null, so an old one doesn't stay in the profile, and counts as
    // an error at once.
    if (value === '') {
      dispatch(updateDineInUserProfileAction({ phone: null }));
      setShowValidPhoneError(true);
      return;
    }
    // With phoneNumberV2 the local value may be formatted, so the plain number is asked from the
    // input itself; the local value serves if the input has none to give.
    const typed = isOfAnyCountry ? (field.current?.getNonFormattedNumber() ?? value) : value;
    const { profile, isWrong } = readTypedPhone(typed, context);
    if (profile) dispatch(updateDineInUserProfileAction(profile));
    // A profile may come together with isWrong, and then it is stored and the error shows as well.
    // If there is neither, the error stays as it was.
    if (profile || isWrong) setShowValidPhoneError(isWrong);
  }
  return (
    <PhoneNumberInputComponent
      hideDescription
      screenName={CHECKOUT_SCREEN}
      phoneNumberV2={isOfAnyCountry}
      phoneNumberValidation={Boolean(context.phoneNumberValidation)}
      phoneNumberRef={field}
      phoneCountryCode={guestUserProfile?.phoneCountryCode}
      countryIso={countryIso}
      mobileNo={value}
      showValidPhoneError={showValidPhoneError}
      showValidPhoneErrorText={texts.INVALID_PHONE}
      show_phone_number_prefix_in_profile={Boolean(hasPrefix)}
      prefixMobile={getCountryCode(countryIso)}
      handleOnChangeText={(text) => setValue(typedPhone(text, value, context) ?? value)}
      handleOnChangeFormattedText={setValue}
      handleMobileNumberFocus={() => field.current?.focusInput()}
      handleOnBlur={leave}
      handleOnBlurForPhoneNumberV2={leave}
    />
  );
}
