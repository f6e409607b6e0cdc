import type { Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

export interface TextFieldProps extends TextInputProps {
  readonly ref?: Ref<TextInputInstance>;
  /** What `maxLength` limits, where the app writes a text otherwise than it is typed. */
  readonly lengthOf?: (text: string) => number;
  /** Its text is taken as it is, unseen signs and all. */
  readonly isPassword?: boolean;
}
