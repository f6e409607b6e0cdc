import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/** For a pane whose presses replace what it shows. */
export type UsePaneFocus = () => Ref<ViewInstance>;
