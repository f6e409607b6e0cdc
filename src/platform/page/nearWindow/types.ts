import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

interface NearWindow {
  /** For the part of a long page that is meant. */
  readonly ref: Ref<ViewInstance>;
  readonly isNear: boolean;
  /** How high it was when it was last seen to come or go. */
  readonly height?: number;
}

/**
 * Whether a part of a long page is less than a window's height away, so that it must be drawn. What
 * is near for sure at first is drawn without waiting for the answer.
 */
export type UseNearWindow = (startsNear?: boolean) => NearWindow;
