import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

const DURATION = 500;
const WAY = 200;

/**
 * Lets a removed row fade out to the left, and back in when it stays after all. One that was on its
 * way out before shows: the last launch may have ended before the service was told.
 */
export function useRemovalMotion(isDeleting: boolean) {
  const [progress] = useState(() => new Animated.Value(1));
  const [isGone, setIsGone] = useState(false);
  const before = useRef(isDeleting);
  if (isGone && !isDeleting) setIsGone(false);
  useEffect(() => {
    if (before.current === isDeleting) return;
    before.current = isDeleting;
    const motion = Animated.timing(progress, {
      toValue: isDeleting ? 0 : 1,
      duration: DURATION,
      useNativeDriver: nativeDriver,
    });
    motion.start(({ finished }) => finished && isDeleting && setIsGone(true));
    return () => motion.stop();
  }, [isDeleting, progress]);

  const way = prefersReducedMotion() ? 0 : WAY;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-way, 0] });
  return { isGone, style: { opacity: progress, transform: [{ translateX }] } };
}
