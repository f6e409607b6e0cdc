import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewProps } from './types';

export const KeyboardProvider = ({ children }: { readonly children: ReactNode }) => children;

/** A browser itself moves the focused field above its keyboard. */
export const KeyboardAwareScrollView = ({
  bottomOffset: _offset,
  extraKeyboardSpace: _space,
  ...props
}: KeyboardAwareScrollViewProps) => <ScrollView keyboardShouldPersistTaps="handled" {...props} />;

/** A browser draws every secure text as dots. */
export const knowsVisiblePassword: boolean = false;
