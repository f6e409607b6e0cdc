/*
 * Draws the inputs of the sign-up form: names, phone, address and, where the rules ask for them,
 * the two passwords. Apart from the password mask, no state is set here; values, errors and rules
 * come from the form object, typing goes back through form.type, and finishing a field reports to
 * form.leave. Errors arrive as text names and are looked up in the localized texts as they are
 * drawn.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PhoneNumberWithCountryInput } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberWithCountryInput';
import { useStay } from '#/AppModules/ProfileModule/Components/Phone/useStay';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  K3VMUITextInput,
  type K3VMUITextInputProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { getCountryCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { plainKeyboard } from '#/K3VBaseModule/Utils/plainKeyboard';
import { LENGTH, SCREEN_NAME, VIEW_ID } from '../../AuthConstants';
import { afterPress } from '../../Components/afterPress';
import { PasswordField } from '../../Components/PasswordField';
import { useSignUpStyle } from '../../Styles/useSignUpStyle';
import { NAME_INPUT } from '../../Utils/nameRules';
import type { SignUpField } from './signUpRules';
import type { SignUpForm } from './useSignUpForm';

const SCREEN = SCREEN_NAME.SIGN_UP_SCREEN;

interface FieldsProps {
  readonly form: SignUpForm;
}

interface FieldProps extends FieldsProps, K3VMUITextInputProps {
  readonly field: SignUpField;
}

/**
 * onBlur is taken out of the props on purpose: left in the final spread, it would replace the
 * handler below and the field would never report being left. Everything else in that spread may
 * override the defaults, as when NAME turns autoCapitalize from 'none' into 'words'.
 */
function Field({ form, field, onBlur, ...input }: FieldProps) {
  const texts = useTexts();
  const styles = useSignUpStyle();
  const error = form.errors[field];
  return (
    <View style={styles.textInputContainer}>
      <K3VMUITextInput
        isOutlined
        required
        screenName={SCREEN}
        value={form.values[field]}
        onChangeText={(text) => form.type(field, text)}
        onBlur={(event) => {
          // The caller's own handler runs at once, while the check of the field goes through
          // afterPress.
          onBlur?.(event);
          afterPress(() => form.leave(field));
        }}
        autoCapitalize="none"
        textContentType="username"
        error={Boolean(error)}
        errorText={error && texts[error]}
        labelStyle={styles.labelStyle}
        {...input}
      />
    </View>
  );
}

/**
 * Shared by both names and spread before their own props, so a single field can still override an
 * entry.
 */
const NAME: K3VMUITextInputProps = {
  ...NAME_INPUT,
  keyboardType: plainKeyboard(),
  autoCapitalize: 'words',
  maxLength: LENGTH.NAME_MAX_LENGTH,
};

function PhoneField({ form }: FieldsProps) {
  const texts = useTexts();
  const styles = useSignUpStyle();
  const { phoneNumberV2, countryIso } = form.rules.profile;
  // Called ahead of the branch because hooks must run in the same order on every render. If
  // phoneNumberV2 changes while the form is open, React swaps one input for the other; both get
  // the same isThere, entering and leaving, so autoFocus can carry over to the new one.
  const { isThere, entering, leaving } = useStay();
  // In this branch Field already calls form.leave on blur, so only layOutPhone is passed on. The
  // other input doesn't go through Field and has to make that call itself.
  if (!phoneNumberV2) {
    return (
      <Field
        form={form}
        field="phone"
        id={VIEW_ID.MOBILE_NUMBER_TEXT}
        label={texts.APP_PHONE_NUMBER}
        prefixTxt={getCountryCode(countryIso)}
        keyboardType="numeric"
        autoFocus={isThere}
        onFocus={entering()}
        onBlur={leaving(form.layOutPhone)}
      />
    );
  }
  return (
    <View style={[styles.textInputContainer, styles.mobileNumberContainer]}>
      <PhoneNumberWithCountryInput
        ref={form.phoneField}
        countryIso={countryIso ?? ''}
        formattedPhoneNumber={form.values.phone}
        onChangeFormattedText={(text) => form.type('phone', text)}
        autoFocus={isThere}
        onFocus={entering()}
        onBlur={leaving(() => afterPress(() => form.leave('phone')))}
        showValidPhoneError={Boolean(form.errors.phone)}
      />
    </View>
  );
}

function Passwords({ form }: FieldsProps) {
  const texts = useTexts();
  const styles = useSignUpStyle();
  // One mask for both fields: either eye shows or hides the password and its confirmation
  // together.
  const [isMasked, setIsMasked] = useState(true);
  // A plain function and not a component. A component defined here would be a new type on each
  // render, so React would remount the input and lose the focus at every keystroke.
  const draw = (field: 'password' | 'confirmation', id: string, label: string) => {
    const error = form.errors[field];
    return (
      <View style={styles.textInputContainer}>
        <PasswordField
          required
          screenName={SCREEN}
          id={id}
          label={label}
          autoComplete={field === 'password' ? 'current-password' : undefined}
          value={form.values[field]}
          onChangeText={(text) => form.type(field, text)}
          onEndEditing={() => form.leave(field)}
          returnKeyType={field === 'password' ? 'next' : 'go'}
          isMasked={isMasked}
          onToggleMask={() => setIsMasked(!isMasked)}
          error={error && texts[error]}
        />
      </View>
    );
  };
  return (
    <>
      {draw('password', VIEW_ID.PASSWORD_TEXT, texts.PASSWORD)}
      {draw('confirmation', VIEW_ID.CONFIRM_PASSWORD_TEXT, texts.CONFIRM_PASSWORD)}
    </>
  );
}

interface SignUpFieldsProps extends FieldsProps {
  /** The address was proved or looked up, so the account is made for it and no other. */
  readonly isEmailLocked: boolean;
}

/**
 * The return key follows what comes last: with passwords the address leads on with 'next' and the
 * confirmation ends with 'go'; without them the address is the final field and takes 'go' itself.
 */
export function SignUpFields({ form, isEmailLocked }: SignUpFieldsProps) {
  const texts = useTexts();
  return (
    <>
      <Field
        {...NAME}
        form={form}
        field="firstName"
        id={VIEW_ID.FIRST_NAME_TEXT}
        label={texts.FIRST_NAME}
        autoFocus
      />
      <Field
        {...NAME}
        form={form}
        field="lastName"
        id={VIEW_ID.LAST_NAME_TEXT}
        label={texts.LAST_NAME}
      />
      <PhoneField form={form} />
      <Field
        form={form}
        field="email"
        id={VIEW_ID.EMAIL_TEXT}
        label={texts.EMAIL}
        keyboardType="email-address"
        autoComplete="username"
        returnKeyType={form.rules.hasPassword ? 'next' : 'go'}
        disabled={isEmailLocked}
      />
      {form.rules.hasPassword && <Passwords form={form} />}
    </>
  );
}
