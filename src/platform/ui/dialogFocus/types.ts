import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/**
 * For a dialog that is drawn as a screen and not by the platform's modal: keeps the focus inside
 * what the answered reference is set on, and hears the back button or Esc.
 */
export type UseDialogFocus = (isDialog: boolean, onLeave: () => void) => Ref<ViewInstance>;

/** Whether a dialog lies over that control, or over what isn't drawn yet. */
export type IsBehindDialog = (control?: unknown) => boolean;
