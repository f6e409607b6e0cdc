import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/**
 * For a pane whose presses replace what it shows. While that is replaced by something opened from
 * here or elsewhere, the keys go on in the pane; then they return.
 */
export type UsePaneFocus = (isReplaced: boolean) => Ref<ViewInstance>;
