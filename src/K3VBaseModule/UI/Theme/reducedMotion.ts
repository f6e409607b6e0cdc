import { Animated } from 'react-native';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

/** Moves something to its place, or puts it there for who asked for less movement. */
export const glide = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, {
    toValue,
    delay,
    duration: prefersReducedMotion() ? 0 : duration,
    useNativeDriver: nativeDriver,
  });

interface Feel {
  readonly friction: number;
  readonly tension: number;
}

/** The same with a spring. */
export const spring = (value: Animated.Value, toValue: number, feel?: Feel) =>
  prefersReducedMotion()
    ? glide(value, toValue, 0)
    : Animated.spring(value, { toValue, ...feel, useNativeDriver: nativeDriver });
