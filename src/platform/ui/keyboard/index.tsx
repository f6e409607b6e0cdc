import type { ComponentType } from 'react';
import {
  KeyboardStickyView,
  KeyboardAwareScrollView as OfPackage,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KeyboardAwareScrollViewProps, KeyboardBarProps } from './types';

export { KeyboardProvider } from 'react-native-keyboard-controller';

// Its handle is a scroll view's with one more method.
const AwareScrollView = OfPackage as ComponentType<KeyboardAwareScrollViewProps>;

/** Holds a form: the focused field stays above the keyboard, and the first tap reaches a button. */
export const KeyboardAwareScrollView = (props: KeyboardAwareScrollViewProps) => (
  <AwareScrollView keyboardShouldPersistTaps="handled" {...props} />
);

/** Stands at the bottom of a page, and above the keyboard while that is up. */
export function KeyboardBar(props: KeyboardBarProps) {
  const { bottom } = useSafeAreaInsets();
  return <KeyboardStickyView offset={{ opened: bottom }} {...props} />;
}

/** Android shows a secure text in clear under its "visible-password" keyboard. */
export const knowsVisiblePassword: boolean = true;
