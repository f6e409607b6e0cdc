/*
 * Glides a strip to an offset, either through the strip's own scrolling or by an animated number
 * whose every step is written to the strip. The caller reads isMoving to hold snapping off
 * meanwhile.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

export interface Strip {
  scrollToOffset(to: { readonly offset: number; readonly animated: boolean }): void;
}

/** Moves a strip within `duration` milliseconds, or else at the device's own pace. */
export function useStripMotion(strip: RefObject<Strip | null>, duration?: number) {
  const [isMoving, setIsMoving] = useState(false);
  const motion = useRef<Animated.CompositeAnimation>(undefined);
  const stop = () => motion.current?.stop();
  // Ends a running glide on unmount.
  useEffect(() => stop, []);

  function glideTo(offset: number, from: number) {
    // Must come first: two glides at once would pull the strip to different offsets.
    stop();
    if (!duration || prefersReducedMotion())
      return strip.current?.scrollToOffset({ offset, animated: !prefersReducedMotion() });
    const position = new Animated.Value(from);
    position.addListener(({ value }) =>
      strip.current?.scrollToOffset({ offset: value, animated: false }),
    );
    motion.current = Animated.timing(position, {
      toValue: offset,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    setIsMoving(true);
    // Also called when the glide is stopped early, so isMoving doesn't stay true.
    motion.current.start(() => setIsMoving(false));
  }
  return { glideTo, stop, isMoving };
}
