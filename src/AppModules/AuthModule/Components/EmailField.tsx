/*
 * Draws the outlined email input with the keyboard, autofill and capitalisation settings that suit
 * an address. The value lives with the caller, which gets each change through onChangeText and
 * says what is wrong through error. Leaving the field reports back after a short delay.
 */
import type { Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { AUTO_COMPLETE_TYPES } from '#/AppModules/ProfileModule/ProfileConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { VIEW_ID } from '../AuthConstants';
import { useAuthStyle } from '../Styles/useAuthStyle';
import { afterPress } from './afterPress';

interface EmailFieldProps extends Pick<TextInputProps, 'returnKeyType'> {
  readonly screenName: string;
  readonly label?: string;
  readonly value: string;
  readonly onChangeText: (text: string) => void;
  /**
   * Runs 300 ms after the field loses focus, by way of afterPress. Without it no blur handler is
   * set.
   */
  readonly onEndEditing?: () => void;
  /** What is wrong with the address. */
  readonly error?: string | false;
  readonly inputRef?: Ref<TextInputInstance>;
}

/** The address that somebody signs in or up with. */
export function EmailField({ onEndEditing, error = false, ...field }: EmailFieldProps) {
  const texts = useTexts();
  const styles = useAuthStyle();
  // The caller's props are spread last, so a label or returnKeyType given there replaces the
  // default above. An error of false or an empty string shows no error at all.
  return (
    <K3VMUITextInput
      id={VIEW_ID.EMAIL_TEXT}
      label={texts.EMAIL_ID}
      isOutlined
      lineWidth={1.5}
      autoFocus
      keyboardType="email-address"
      textContentType="emailAddress"
      autoComplete={AUTO_COMPLETE_TYPES.email}
      autoCapitalize="none"
      returnKeyType="go"
      onBlur={onEndEditing && (() => afterPress(onEndEditing))}
      error={Boolean(error)}
      errorText={error || undefined}
      labelStyle={styles.labelStyle}
      {...field}
    />
  );
}
