import { memo } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { getCountryCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { PhoneNumberInputComponent } from '../../Components/Phone/PhoneNumberInputComponent';
import type { ProfileFormHandle } from './useProfileForm';

interface PhoneRowProps {
  readonly form: ProfileFormHandle;
  readonly screenName: string;
  readonly takesFocus: boolean;
}

/** All that the row reads of the form, its handlers too: a key in another field changes none of it. */
const readBy = ({ form, screenName, takesFocus }: PhoneRowProps) => [
  screenName,
  takesFocus,
  form.context,
  form.profile,
  form.isSignedIn,
  form.values.phone,
  form.isPhoneEdited,
  form.phone.isFlipped,
  form.flags.showValidPhoneError,
];

function isSame(before: PhoneRowProps, after: PhoneRowProps): boolean {
  const held = readBy(before);
  return readBy(after).every((value, place) => value === held[place]);
}

/** The form's phone number. */
export const PhoneRow = memo(function PhoneRow({ form, screenName, takesFocus }: PhoneRowProps) {
  const { context, phone, profile } = form;
  const texts = useTexts();
  const hasPrefix = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.show_phone_number_prefix_in_profile,
  );
  return (
    <PhoneNumberInputComponent
      screenName={screenName}
      phoneNumberV2={Boolean(context.phoneNumberV2)}
      phoneNumberValidation={Boolean(context.phoneNumberValidation)}
      phoneNumberRef={phone.field}
      phoneCountryCode={profile?.phoneCountryCode}
      isValidPhoneNumber={profile?.isValidPhoneNumber}
      profileResponse={profile}
      countryIso={context.countryIso}
      mobileNo={phone.text}
      mobileNumberUpdated={phone.isFlipped}
      showValidPhoneError={form.flags.showValidPhoneError}
      showValidPhoneErrorText={texts.INVALID_PHONE}
      focus={takesFocus}
      isInValidNumber={form.isInValidNumber}
      foreignNumber={form.foreignNumber}
      show_phone_number_prefix_in_profile={Boolean(hasPrefix)}
      prefixMobile={getCountryCode(context.countryIso)}
      isUserLoggedIn={form.isSignedIn}
      handleOnChangeText={phone.type}
      handleOnChangeFormattedText={phone.change}
      handleOnBlur={phone.leave}
      handleOnBlurForPhoneNumberV2={phone.leave}
      handleUpdateNumberPress={() => phone.change('')}
    />
  );
}, isSame);
