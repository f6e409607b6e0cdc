import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/**
 * For a pane whose presses replace what it shows. Each time something is opened in it, from here or
 * beside it, the keys go on in the pane; Escape takes them back, and so does closing it.
 */
export type UsePaneFocus = (
  opened: string | number | boolean | null | undefined,
) => Ref<ViewInstance>;
