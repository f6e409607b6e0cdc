import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation as its file holds it. */
export type AnimationDocument = object;

export interface AnimationProps {
  readonly source: AnimationDocument;
  readonly loop?: boolean;
  /** False shows its first moment. */
  readonly isPlaying?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Called when an animation that doesn't loop has ended. */
  readonly onEnd?: () => void;
  /** What it shows, where that is more than decoration. */
  readonly 'aria-label'?: string;
}
