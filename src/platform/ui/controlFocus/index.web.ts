import type { PressableInstance } from 'react-native';

export const focusControl = (control: PressableInstance | null) => control?.focus();
