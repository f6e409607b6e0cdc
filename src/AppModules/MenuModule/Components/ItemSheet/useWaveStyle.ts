import { useMemo } from 'react';
import type { Animated } from 'react-native';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { ROWS_TO_ANIMATE_IN_PARALLEL } from '../../MenuConstants';

const [SHIFT, SCALE] = isAndroid() ? [50, 1.15] : [30, 1.2];

/** How a row moves while the value runs on: each one a little after the one above it. */
export function useWaveStyle(wave: Animated.Value | undefined, index: number) {
  return useMemo(() => {
    if (!wave) return undefined;
    const turn = index / ROWS_TO_ANIMATE_IN_PARALLEL;
    const from = (rest: number, peak: number) =>
      wave.interpolate({
        inputRange: [turn - 1, turn, turn + 1, turn + 2],
        outputRange: [rest, rest, peak, rest],
        extrapolate: 'clamp',
      });
    return { transform: [{ translateX: from(0, SHIFT) }, { scale: from(1, SCALE) }] };
  }, [wave, index]);
}
