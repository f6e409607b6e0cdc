import { useEffect, useEffectEvent, useState } from 'react';
import { prefersReducedMotion } from '../reducedMotion';
import type { AnimationProps } from './types';

/** How long a picture stands in place of an animation that plays once. */
const SHOWN_MS = 1500;

/**
 * Which moment of the animation, from 0 to 1, stands as a picture in its place: for who asked for
 * less movement, and where it isn't to play. Undefined where it plays.
 */
export function useStillPicture({
  loop,
  isPlaying = true,
  onEnd,
}: Pick<AnimationProps, 'loop' | 'isPlaying' | 'onEnd'>) {
  const [isStill] = useState(prefersReducedMotion);
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (!isStill || !isPlaying || loop) return;
    const timer = setTimeout(() => end(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isStill, isPlaying, loop]);

  if (!isPlaying) return 0;
  if (!isStill) return undefined;
  // What plays once is drawn to lead up to its end.
  return loop ? 0.5 : 1;
}
