import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';

interface FloatingLabelProps {
  readonly isRaised: boolean;
  /** Size of the risen label as a share of the resting one. */
  readonly scale: number;
  /** How far from the top it lies in an empty field. */
  readonly restsAt: number;
  readonly risesTo?: number;
  readonly duration?: number;
  readonly style: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export const RISES_TO = 7;

/** Lies where the text will stand, and makes room for it. */
export function FloatingLabel({
  isRaised,
  scale,
  restsAt,
  risesTo = RISES_TO,
  duration = 150,
  style,
  children,
}: FloatingLabelProps) {
  const target = isRaised ? 1 : 0;
  const [rise] = useState(() => new Animated.Value(target));
  useEffect(() => {
    glide(rise, target, duration).start();
  }, [rise, target, duration]);
  const between = (from: number, to: number) =>
    rise.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[
        style,
        { transform: [{ translateY: between(restsAt, risesTo) }, { scale: between(1, scale) }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}
