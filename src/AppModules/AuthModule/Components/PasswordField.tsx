/*
 * Draws an outlined password input with an eye button at its right edge. Neither the text nor the
 * masking is kept here: the caller owns both, and a press on the eye just calls onToggleMask, so
 * nothing changes until the caller passes a new isMasked. Leaving the field is reported late,
 * through afterPress, as in EmailField.
 */
import type { Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { AuthConstants, VIEW_ID } from '../AuthConstants';
import { useAuthStyle } from '../Styles/useAuthStyle';
import { afterPress } from './afterPress';

interface PasswordFieldProps
  extends Pick<TextInputProps, 'autoComplete' | 'autoFocus' | 'returnKeyType'> {
  readonly screenName: string;
  readonly id: string;
  readonly label: string;
  readonly required?: boolean;
  readonly value: string;
  readonly onChangeText: (text: string) => void;
  readonly onEndEditing?: () => void;
  /**
   * True hides the text and shows the closed eye. Two password fields given the same value are
   * shown and hidden together.
   */
  readonly isMasked: boolean;
  readonly onToggleMask: () => void;
  /** Of the eye's icon. */
  readonly eyeId?: string;
  /** What is wrong with the password. */
  readonly error?: string | false;
  readonly inputRef?: Ref<TextInputInstance>;
}

/** A password, and an eye that shows it. A limit would cut a pasted one, and nobody would see it. */
export function PasswordField({
  isMasked,
  onToggleMask,
  onEndEditing,
  eyeId,
  error = false,
  ...field
}: PasswordFieldProps) {
  const texts = useTexts();
  const styles = useAuthStyle();
  const colors = useColors();
  // Read from field without being taken out of it, so the input still gets both through the
  // spread.
  const { screenName, id } = field;
  // The switch is labelled as showing the password, so its state is the reverse of isMasked: a
  // masked field reads as off. Without an eyeId, the button's id is built from the field's own id,
  // while the icon falls back to a shared constant. With two fields on a page, an eyeId for each
  // keeps their icons apart.
  const eye = () => (
    <K3VTouchableOpacity
      screenName={screenName}
      id={`${eyeId ?? id} ${VIEW_ID.BUTTON}`}
      role="switch"
      aria-checked={!isMasked}
      aria-label={texts.SHOW_PASSWORD}
      hitSlop={10}
      onPress={onToggleMask}
    >
      <K3VIcon
        screenName={screenName}
        id={eyeId ?? AuthConstants.PASSWORD_EYE_ICON_CLICKED}
        icon={isMasked ? FONT_ICON.EYE_CLOSE : FONT_ICON.EYE_OPEN}
        size={25}
        color={colors.textGrey}
      />
    </K3VTouchableOpacity>
  );
  // The props spread last can replace what stands before them. The masking can't be changed that
  // way, because isMasked and onToggleMask were taken out of field above.
  return (
    <K3VMUITextInput
      isOutlined
      lineWidth={1.5}
      isPassword
      secureTextEntry={isMasked}
      autoCapitalize="none"
      textContentType="oneTimeCode"
      error={Boolean(error)}
      errorText={error || undefined}
      renderRightAccessory={eye}
      labelStyle={styles.labelStyle}
      onBlur={onEndEditing && (() => afterPress(onEndEditing))}
      {...field}
    />
  );
}
