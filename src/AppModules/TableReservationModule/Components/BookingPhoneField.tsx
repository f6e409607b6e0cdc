/*
 * Connects the booking form to the phone input that the profile also uses. The form's own state
 * and handlers come in as props, the saved profile and the switches for the variants come in
 * `context`, and the setting for the prefix is read from the store. The component holds no number
 * itself; it translates names and fills gaps for the shared input.
 */
import { memo, type RefObject } from 'react';
import { PhoneNumberInputComponent } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberInputComponent';
import type { PhoneInputHandle } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberWithCountryInput';
import type { ProfileFormContext } from '#/AppModules/ProfileModule/Utils/profileForm';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { getCountryCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { SCREEN_NAME } from '../TableReservationConstants';

interface BookingPhoneFieldProps {
  readonly fieldRef: RefObject<PhoneInputHandle | null>;
  readonly context: ProfileFormContext;
  readonly mobileNo: string;
  /**
   * Turns on the `INVALID_PHONE` text; `isInValidNumber` goes to the input separately and does not
   * set this one.
   */
  readonly isWrong: boolean;
  readonly isInValidNumber: boolean;
  readonly foreignNumber: boolean;
  readonly onType: (text: string) => void;
  /** From the field for all countries, laid out. */
  readonly onTake: (text: string) => void;
  readonly onEnter: () => void;
  /**
   * `shown` is the `mobileNo` of the latest drawing, not a text taken from the blur event.
   */
  readonly onLeave: (shown: string) => void;
  readonly onReplace: (wasInvalid?: boolean) => void;
}

/** The phone number of a booking, in the variant that is switched on. */
export const BookingPhoneField = memo(function BookingPhoneField(props: BookingPhoneFieldProps) {
  const { context, mobileNo, onLeave } = props;
  const { profileResponse } = context;
  const texts = useTexts();
  const hasPrefix = useAppSelector(
    ({ appConfiguratorState }) => appConfiguratorState.show_phone_number_prefix_in_profile,
  );
  // A missing country becomes an empty text, both for the input and for looking up the prefix.
  const countryIso = context.countryIso ?? '';
  // Given to both blur handlers below, so leaving the field reports the same value in either
  // variant.
  const leave = () => onLeave(mobileNo);
  // `Boolean` turns switches that are missing into false, so an unset one means off.
  return (
    <PhoneNumberInputComponent
      hideDescription
      screenName={SCREEN_NAME.TABLE_RESERVATION}
      phoneNumberRef={props.fieldRef}
      phoneNumberV2={Boolean(context.phoneNumberV2)}
      phoneNumberValidation={Boolean(context.phoneNumberValidation)}
      phoneCountryCode={profileResponse?.phoneCountryCode}
      isValidPhoneNumber={profileResponse?.isValidPhoneNumber}
      profileResponse={profileResponse}
      countryIso={countryIso}
      mobileNo={mobileNo}
      showValidPhoneError={props.isWrong}
      showValidPhoneErrorText={texts.INVALID_PHONE}
      isInValidNumber={props.isInValidNumber}
      foreignNumber={props.foreignNumber}
      show_phone_number_prefix_in_profile={Boolean(hasPrefix)}
      prefixMobile={getCountryCode(countryIso)}
      handleOnChangeText={props.onType}
      handleOnChangeFormattedText={props.onTake}
      handleOnFocus={props.onEnter}
      handleOnBlur={leave}
      handleOnBlurForPhoneNumberV2={leave}
      handleUpdateNumberPress={props.onReplace}
    />
  );
});
