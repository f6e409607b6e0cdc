/*
 * Decides in which of three shapes a form shows its phone number: the input with a choice of
 * country, a box that can only be replaced, or a plain text field. The owner keeps the number and
 * all flags, and the shape follows from them at each render. Because one shape can take the place
 * of another while the user is busy with it, useStay wraps the handlers of all three, and its
 * isThere tells the next field whether to take the focus.
 */
import { type Ref, useState } from 'react';
import { View } from 'react-native';
import { LENGTH } from '#/AppModules/AuthModule/AuthConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { AUTO_COMPLETE_TYPES } from '../../ProfileConstants';
import type { UserProfile } from '../../ProfileModels';
import { VIEW_ID } from '../../ProfileViewIds';
import { getMobileNumberWithFormat } from '../../Utils/phoneNumbers';
import { NumberBox } from './NumberBox';
import { type PhoneInputHandle, PhoneNumberWithCountryInput } from './PhoneNumberWithCountryInput';
import { useStay } from './useStay';

interface PhoneNumberInputProps {
  /** Numbers of all countries can be typed. */
  readonly phoneNumberV2: boolean;
  /** Numbers are held against the numbering plans. */
  readonly phoneNumberValidation: boolean;
  /**
   * Filled only by the input with a choice of country; in the other shapes there is no handle
   * behind it.
   */
  readonly phoneNumberRef?: Ref<PhoneInputHandle>;
  /** Of the stored number; `countryIso` is the app's. */
  readonly phoneCountryCode?: string | null;
  readonly countryIso: string;
  readonly mobileNo: string;
  /**
   * This and the next callback serve the input with a choice of country, the three after them the
   * plain field.
   */
  readonly handleOnChangeFormattedText?: (text: string) => void;
  readonly handleOnBlurForPhoneNumberV2?: () => void;
  readonly handleOnChangeText?: (text: string) => void;
  readonly handleOnBlur?: () => void;
  readonly handleOnFocus?: () => void;
  readonly showValidPhoneError?: boolean;
  readonly showValidPhoneErrorText?: string;
  readonly focus?: boolean;
  /** The stored number is none. */
  readonly isInValidNumber?: boolean;
  /** The stored number is of another country, and valid there. */
  readonly foreignNumber?: boolean;
  /**
   * Needed together with foreignNumber for the box; a foreign number that isn't valid doesn't get
   * it.
   */
  readonly isValidPhoneNumber?: boolean;
  readonly profileResponse?: UserProfile | null;
  /**
   * Restarts the input with a choice of country when it changes, as part of that field's key.
   */
  readonly mobileNumberUpdated?: boolean;
  /** The user replaces the stored number; true when it was none. */
  readonly handleUpdateNumberPress?: (wasInvalid?: boolean) => void;
  /**
   * Called when the user picks another country, not on each focus.
   */
  readonly handleMobileNumberFocus?: () => void;
  readonly screenName: string;
  /**
   * Without it prefixMobile isn't shown, even if given.
   */
  readonly show_phone_number_prefix_in_profile?: boolean;
  readonly prefixMobile?: string | null;
  readonly isUserLoggedIn?: boolean;
  readonly hideDescription?: boolean;
}

/** The screen that books a table: no order follows, of which the number would be told. */
const TABLE_RESERVATION = 'Table_Reservation';

function PlainField(props: PhoneNumberInputProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { screenName } = props;
  // A guest at any other screen sees the note unless hideDescription is set; a signed-in user
  // never does.
  const hasNote =
    screenName !== TABLE_RESERVATION && !props.isUserLoggedIn && !props.hideDescription;
  return (
    <>
      <K3VMUITextInput
        isOutlined
        required
        dontShowUnderLine
        screenName={screenName}
        id={VIEW_ID.PHONE_NUMBER_TEXT}
        label={texts.APP_PHONE_NUMBER}
        value={props.mobileNo}
        prefixTxt={props.show_phone_number_prefix_in_profile ? props.prefixMobile : undefined}
        keyboardType="phone-pad"
        autoComplete={AUTO_COMPLETE_TYPES.tel}
        autoFocus={props.focus}
        maxLength={LENGTH.DEFAULT_MAX_LENGTH}
        error={props.showValidPhoneError}
        errorText={props.showValidPhoneErrorText}
        onChangeText={props.handleOnChangeText}
        onFocus={props.handleOnFocus}
        onBlur={props.handleOnBlur}
      />
      {hasNote && (
        <K3VText style={styles.note}>{texts.WE_WILL_SEND_ORDER_UPDATES_TO_THIS_NUMBER}</K3VText>
      )}
    </>
  );
}

function Field(props: PhoneNumberInputProps) {
  const { countryIso, mobileNo, profileResponse, handleUpdateNumberPress } = props;
  // Called before the shape is chosen, so what it remembers outlasts a change from box to field.
  const { isThere, entering, leaving } = useStay(props.focus);
  // The plain field takes numbers of the app's country, whichever the stored one has.
  const [wasPlain] = useState(!props.phoneNumberV2);
  // Comes first because this input deals with a wrong stored number by itself. Its country depends
  // on how the form began: with an app of "GB" and a stored number of "FR", it opens with "FR",
  // but with "GB" if the plain field was there first.
  if (props.phoneNumberV2) {
    return (
      <PhoneNumberWithCountryInput
        ref={props.phoneNumberRef}
        countryIso={(!wasPlain && props.phoneCountryCode) || countryIso}
        formattedPhoneNumber={mobileNo}
        onChangeFormattedText={(text) => props.handleOnChangeFormattedText?.(text)}
        onFocus={entering()}
        onBlur={leaving(props.handleOnBlurForPhoneNumberV2)}
        showValidPhoneError={props.showValidPhoneError}
        autoFocus={isThere}
        onChangeCountry={props.handleMobileNumberFocus}
        isInValidNumber={props.isInValidNumber}
        mobileNumberUpdateKey={props.mobileNumberUpdated}
      />
    );
  }
  // Stands before the foreign case, so a number that is none is never offered as a foreign one.
  // The true tells the owner which of the two was replaced.
  if (props.phoneNumberValidation && props.isInValidNumber)
    return (
      <NumberBox
        isWrong
        number={mobileNo}
        onPress={entering(() => handleUpdateNumberPress?.(true))}
      />
    );
  // If one of the three conditions fails, the number goes to the plain field and can be edited.
  if (props.phoneNumberValidation && props.foreignNumber && props.isValidPhoneNumber) {
    // Made from the profile's number rather than from mobileNo, and seen from the app's country.
    const number = getMobileNumberWithFormat(profileResponse?.phone, countryIso);
    return (
      <NumberBox
        isWrong={false}
        number={number}
        onPress={entering(() => handleUpdateNumberPress?.())}
      />
    );
  }
  // Focus and handlers must follow the spread, or the owner's bare ones would win and useStay
  // would miss what happens in the plain field.
  return (
    <PlainField
      {...props}
      focus={isThere}
      handleOnFocus={entering(props.handleOnFocus)}
      handleOnBlur={leaving(props.handleOnBlur)}
    />
  );
}

/** The phone number of a form with a person's details. */
export const PhoneNumberInputComponent = (props: PhoneNumberInputProps) => (
  <View style={{ marginBottom: 16 }}>
    <Field {...props} />
  </View>
);

const useStyles = makeStyles((colors) => ({
  note: { ...typography('REGULAR', 10), color: colors.textGrey },
}));
