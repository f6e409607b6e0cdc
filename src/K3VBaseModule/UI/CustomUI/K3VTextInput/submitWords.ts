import type { TextInputProps } from 'react-native';

/** Whether the focus stays after Enter, as for a correction: browsers know only the older word. */
export const submitWords = (behavior: TextInputProps['submitBehavior']): object =>
  behavior === 'submit' ? { blurOnSubmit: false } : {};
