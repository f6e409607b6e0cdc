import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

interface ProgressLoaderProps {
  readonly color?: string;
  /** Milliseconds of one pass. */
  readonly duration?: number;
  readonly style?: StyleProp<ViewStyle>;
}

/** A thin bar that grows while it slides out of its track, over and over. */
export function ProgressLoader({ color = '#333', duration = 1000, style }: ProgressLoaderProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const isStill = prefersReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const pass = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.bezier(0.42, 0, 0.58, 1),
      isInteraction: false,
      // The bar moves by its `left`, which only the app's own code can change.
      useNativeDriver: false,
    });
    const passes = Animated.loop(pass);
    passes.start();
    return () => passes.stop();
  }, [progress, duration, isStill]);

  const place = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  const bar = isStill ? { left: 0, width: '50%' as const } : { left: place, width: place };
  return (
    <View style={[styles.track, style]}>
      <Animated.View style={[styles.bar, { backgroundColor: color }, bar]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 2, width: '100%', overflow: 'hidden', backgroundColor: 'rgb(204, 204, 204)' },
  bar: { position: 'absolute', top: 0, bottom: 0 },
});
