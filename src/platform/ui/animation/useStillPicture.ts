import { useEffect, useEffectEvent, useState } from 'react';
import { prefersReducedMotion } from '../reducedMotion';
import type { AnimationProps } from './types';

/** How long a picture stands in place of an animation that plays once. */
const SHOWN_MS = 1500;

/**
 * For who asked for less movement: which moment of the animation, from 0 to 1, stands as a picture
 * in its place. Undefined where it plays.
 */
export function useStillPicture({ loop, onEnd }: Pick<AnimationProps, 'loop' | 'onEnd'>) {
  const [isStill] = useState(prefersReducedMotion);
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (!isStill || loop) return;
    const timer = setTimeout(() => end(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isStill, loop]);

  if (!isStill) return undefined;
  // What plays once is drawn to lead up to its end.
  return loop ? 0.5 : 1;
}
