/*
 * Turns one progress value into the style of the chosen motion, and holds the easings for coming
 * and leaving.
 */
import { type Animated, Easing } from 'react-native';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

export type Motion = 'slideInUp' | 'fadeInUp' | 'zoomIn' | 'fadeIn';

export const arriving = Easing.out(Easing.cubic);
export const leaving = Easing.in(Easing.quad);

/** How the content looks on its way; `progress` runs from 0, unseen, to 1, in place. */
export function motionStyle(motion: Motion, progress: Animated.Value, windowHeight: number) {
  // Maps progress onto a range: `from(0.94, 1)` gives 0.97 halfway, `from(32)` gives 16.
  const from = (start: number, end = 0) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  // Reduced motion turns every choice into a plain fade, without shift or scale.
  switch (prefersReducedMotion() ? 'fadeIn' : motion) {
    case 'slideInUp':
      return { transform: [{ translateY: from(windowHeight) }] };
    case 'fadeInUp':
      return { opacity: progress, transform: [{ translateY: from(32) }] };
    case 'zoomIn':
      return { opacity: progress, transform: [{ scale: from(0.94, 1) }] };
    case 'fadeIn':
      return { opacity: progress };
  }
}
