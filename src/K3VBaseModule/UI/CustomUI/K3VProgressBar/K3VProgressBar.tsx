import { useEffect, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { lighten } from '#/K3VBaseModule/UI/Theme/colorMath';
import { inLoop } from '#/K3VBaseModule/UI/Theme/inLoop';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

interface K3VProgressBarProps {
  readonly color?: string;
  /** For the track and the slider. */
  readonly style?: StyleProp<ViewStyle>;
  /** What is under way, where more is known than that something loads. */
  readonly 'aria-label'?: string;
}

const WAIT = 600;
const SWEEP = 1200;

/** Where the slider is on its way across; for who asked for less movement it glows instead. */
function sliderStyle(progress: Animated.Value, windowWidth: number) {
  if (prefersReducedMotion()) {
    const opacity = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.2, 1, 0.2] });
    return { width: windowWidth, opacity };
  }
  const outputRange = [-windowWidth / 2, windowWidth];
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange });
  return { width: windowWidth / 2, transform: [{ translateX }] };
}

/** Sweeps across for as long as something is under way. */
export function K3VProgressBar({ color, style, 'aria-label': label }: K3VProgressBarProps) {
  const texts = useTexts();
  const { primaryColor } = useColors();
  const { width } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        delay: WAIT,
        duration: SWEEP,
        ...inLoop,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);

  const slider = color ?? primaryColor;
  const { backgroundColor = lighten(slider, 30), height = 3 } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label ?? texts.LOADING}
      style={[style, { backgroundColor, height, overflow: 'hidden' }]}
    >
      <Animated.View
        style={[
          { height: '100%' },
          sliderStyle(progress, width),
          style,
          { backgroundColor: slider },
        ]}
      />
    </View>
  );
}
