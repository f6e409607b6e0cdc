import type { UseDialogFocus } from './types';

/** On phones the screen reader is told by `aria-modal`, and the back button by the navigator. */
export const useDialogFocus: UseDialogFocus = () => null;
