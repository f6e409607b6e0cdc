import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/** Keeps the focus inside what the answered reference is set on, until that is gone. */
export type UseDialogFocus = (isDialog: boolean, onEscape: () => void) => Ref<ViewInstance>;
