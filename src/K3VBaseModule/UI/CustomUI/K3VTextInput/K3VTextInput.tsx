import { type Ref, useImperativeHandle } from 'react';
import type { TextInputInstance } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isBehindDialog } from '#/platform/ui/dialogFocus';
import { TextField } from '#/platform/ui/textField';
import type { TextFieldProps } from '#/platform/ui/textField/types';
import { useLateFocus } from './useLateFocus';

interface K3VTextInputProps extends Omit<TextFieldProps, 'id'>, Omit<TestIdProps, 'webID'> {
  readonly inputRef?: Ref<TextInputInstance>;
}

/** A screen that is still sliding in would lose the focus again. */
const UNTIL_SHOWN = 100;

// A placeholder too long for the field isn't cut within a letter. Known to browsers only.
const ellipsis = isWeb() && ({ textOverflow: 'ellipsis' } as object);

const useStyles = makeStyles((colors) => ({
  input: { ...typography('REGULAR'), color: colors.textMain },
}));

/** The platform's text input, for searches and notes; forms take `K3VMUITextInput`. */
export function K3VTextInput({
  screenName,
  id,
  autoCorrect = false,
  inputRef,
  style,
  ...rest
}: K3VTextInputProps) {
  const styles = useStyles();
  const { textGrey } = useColors();
  const late = useLateFocus(Boolean(rest.autoFocus), UNTIL_SHOWN, screenName);
  useImperativeHandle(inputRef, () => late.input.current as TextInputInstance);
  return (
    <TextField
      placeholderTextColor={textGrey}
      {...rest}
      // In an open dialog it comes a moment later.
      autoFocus={rest.autoFocus && !isBehindDialog()}
      onBlur={(event) => {
        late.onBlur(event);
        rest.onBlur?.(event);
      }}
      autoCorrect={autoCorrect}
      {...setTestId(screenName, id)}
      ref={late.input}
      style={[styles.input, ellipsis, style]}
    />
  );
}
