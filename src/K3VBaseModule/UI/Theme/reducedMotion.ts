import { AccessibilityInfo, Animated } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';
import { reportFailure } from '#/platform/reportFailure';

let isReduced = false;

function note(reduced: boolean) {
  isReduced = reduced;
}

AccessibilityInfo.isReduceMotionEnabled().then(note, reportFailure);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** Whether the user asked the device for less movement; then things fade instead of travelling. */
export const prefersReducedMotion = () => isReduced;

/** Moves something to its place, or puts it there for who asked for less movement. */
export const glide = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, {
    toValue,
    delay,
    duration: isReduced ? 0 : duration,
    useNativeDriver: nativeDriver,
  });

/** The same with a spring. */
export const spring = (value: Animated.Value, toValue: number) =>
  isReduced
    ? glide(value, toValue, 0)
    : Animated.spring(value, { toValue, useNativeDriver: nativeDriver });
