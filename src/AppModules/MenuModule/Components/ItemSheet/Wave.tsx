import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { ROWS_TO_ANIMATE_IN_PARALLEL } from '../../MenuConstants';

const [SHIFT, SCALE] = isAndroid() ? [50, 1.15] : [30, 1.2];

interface WaveProps {
  /** Runs on through the rows. */
  readonly value: Animated.Value;
  /** The row's place: each moves a little after the one above it. */
  readonly index: number;
  readonly children: ReactNode;
}

/** Moves what is in a row when its turn comes. */
export function Wave({ value, index, children }: WaveProps) {
  const turn = index / ROWS_TO_ANIMATE_IN_PARALLEL;
  const from = (rest: number, peak: number) =>
    value.interpolate({
      inputRange: [turn - 1, turn, turn + 1, turn + 2],
      outputRange: [rest, rest, peak, rest],
      extrapolate: 'clamp',
    });
  const transform = [{ translateX: from(0, SHIFT) }, { scale: from(1, SCALE) }];
  return <Animated.View style={{ transform }}>{children}</Animated.View>;
}
