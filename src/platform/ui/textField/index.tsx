import { TextInput } from 'react-native';
import { typedText } from './typedText';
import type { TextFieldProps } from './types';
import { useShownText } from './useShownText';

/** The size in which a field shows a text of this size. */
export const typedSize = (size: number): number => size;

/** Every field of the app is one of these. */
export function TextField({ lengthOf, isPassword, onChangeText, ...rest }: TextFieldProps) {
  const [shown, setTyped] = useShownText(rest.value);
  return (
    <TextInput
      {...rest}
      value={shown}
      maxLength={lengthOf ? undefined : rest.maxLength}
      onChangeText={(typed) => {
        const text = typedText(typed, { ...rest, lengthOf, isPassword });
        if (text === undefined) return;
        setTyped({ text: typed });
        onChangeText?.(text);
      }}
      onBlur={(event) => {
        setTyped(undefined);
        rest.onBlur?.(event);
      }}
    />
  );
}
