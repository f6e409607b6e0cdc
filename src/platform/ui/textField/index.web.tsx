import type { Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputKeyPressEvent,
  type TextInputProps,
} from 'react-native';

const BROWSERS_OWN = 14;
/** An iPhone enlarges the page at each press on a field with smaller letters, and leaves it so. */
const SMALLEST = matchMedia('(pointer: coarse)').matches ? 16 : 0;

export const typedSize = (size: number): number => Math.max(size, SMALLEST);

/** Whether the focus stays after Enter, as for a correction. */
const olderWords = ({ submitBehavior }: TextInputProps): object =>
  submitBehavior === 'submit' ? { blurOnSubmit: false } : {};

/** A key that stays down repeats itself, and would send a form as often. */
const isHeldEnter = ({ nativeEvent }: TextInputKeyPressEvent) =>
  nativeEvent.key === 'Enter' && Reflect.get(nativeEvent, 'repeat') === true;

/** Every field of the app is one of these. */
export function TextField({
  style,
  ...rest
}: TextInputProps & { readonly ref?: Ref<TextInputInstance> }) {
  const { fontSize = BROWSERS_OWN, lineHeight } = StyleSheet.flatten(style) ?? {};
  const size = typedSize(fontSize);
  const raised = size > fontSize && {
    fontSize: size,
    lineHeight: lineHeight && Math.max(lineHeight, size),
  };
  return (
    <TextInput
      {...olderWords(rest)}
      {...rest}
      onKeyPress={(event) => {
        if (!rest.multiline && isHeldEnter(event)) event.preventDefault();
        rest.onKeyPress?.(event);
      }}
      style={[style, raised]}
    />
  );
}
