import { type Ref, useEffect, useRef } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { submitWords } from './submitWords';

interface K3VTextInputProps extends Omit<TextInputProps, 'id'>, Omit<TestIdProps, 'webID'> {
  readonly inputRef?: Ref<TextInputInstance>;
}

/** A screen that is still sliding in would lose the focus again. */
const UNTIL_SHOWN = 100;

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
  const own = useRef<TextInputInstance>(null);
  const styles = useStyles();
  const { textGrey } = useColors();
  const { autoFocus } = rest;
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => own.current?.focus(), UNTIL_SHOWN);
    return () => clearTimeout(timer);
  }, [autoFocus, screenName]);
  return (
    <TextInput
      placeholderTextColor={textGrey}
      {...submitWords(rest.submitBehavior)}
      {...rest}
      autoCorrect={autoCorrect}
      {...setTestId(screenName, id)}
      ref={inputRef ?? own}
      style={[styles.input, style]}
    />
  );
}
