import { useEffect, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { lighten } from '#/K3VBaseModule/UI/Theme/colorMath';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { nativeDriver } from '#/platform/nativeDriver';

interface K3VProgressBarProps {
  readonly color?: string;
  /** For the track and the slider. */
  readonly style?: StyleProp<ViewStyle>;
}

/** Sweeps across for as long as something is under way. */
export function K3VProgressBar({ color, style }: K3VProgressBarProps) {
  const { primaryColor } = useColors();
  const { width } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(-width / 2));
  useEffect(() => {
    offset.setValue(-width / 2);
    const sweep = Animated.timing(offset, {
      toValue: width,
      delay: 600,
      duration: 1200,
      useNativeDriver: nativeDriver,
    });
    const loop = Animated.loop(sweep);
    loop.start();
    return () => loop.stop();
  }, [offset, width]);

  const slider = color ?? primaryColor;
  const { backgroundColor = lighten(slider, 30), height = 3 } = StyleSheet.flatten(style) ?? {};
  return (
    <View role="progressbar" style={[style, { backgroundColor, height, overflow: 'hidden' }]}>
      <Animated.View
        style={[
          { width: width / 2, height: '100%', transform: [{ translateX: offset }] },
          style,
          { backgroundColor: slider },
        ]}
      />
    </View>
  );
}
