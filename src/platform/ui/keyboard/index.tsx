import type { ComponentType } from 'react';
import { KeyboardAwareScrollView as OfPackage } from 'react-native-keyboard-controller';
import type { KeyboardAwareScrollViewProps } from './types';

export { KeyboardProvider } from 'react-native-keyboard-controller';

// Its handle is a scroll view's with one more method.
const AwareScrollView = OfPackage as ComponentType<KeyboardAwareScrollViewProps>;

/** Holds a form: the focused field stays above the keyboard, and the first tap reaches a button. */
export const KeyboardAwareScrollView = (props: KeyboardAwareScrollViewProps) => (
  <AwareScrollView keyboardShouldPersistTaps="handled" {...props} />
);

/** Android shows a secure text in clear under its "visible-password" keyboard. */
export const knowsVisiblePassword: boolean = true;
