import { AccessibilityInfo, Keyboard, type PressableInstance } from 'react-native';

/**
 * Takes keys and screen readers to a control that is no text field. On phones only readers have a
 * place there, and the keyboard would cover it.
 */
export function focusControl(control: PressableInstance | null) {
  Keyboard.dismiss();
  if (control) AccessibilityInfo.sendAccessibilityEvent(control, 'focus');
}
