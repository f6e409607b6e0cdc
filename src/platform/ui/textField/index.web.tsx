import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

const BROWSERS_OWN = 14;
/** An iPhone enlarges the page at each press on a field with smaller letters, and leaves it so. */
const SMALLEST = matchMedia('(pointer: coarse)').matches ? 16 : 0;

export const typedSize = (size: number): number => Math.max(size, SMALLEST);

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
  return <TextInput {...rest} style={[style, raised]} />;
}
