import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { inLoop } from '#/K3VBaseModule/UI/Theme/inLoop';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

const HALF_PULSE = 700;

export function PulsingPin() {
  const { primaryColor, defaultWhite, defaultBlack } = useColors();
  const { width } = useWindowDimensions();
  const [ripple] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersReducedMotion()) return;
    const halves = [0.3, 0].map((toValue) =>
      Animated.timing(ripple, { toValue, duration: HALF_PULSE, ...inLoop }),
    );
    const pulse = Animated.loop(Animated.sequence(halves));
    pulse.start();
    return () => pulse.stop();
  }, [ripple]);

  const circle = (share: number, backgroundColor: string) => ({
    position: 'absolute' as const,
    width: width * share,
    height: width * share,
    borderRadius: width,
    backgroundColor,
  });
  return (
    <View style={[styles.middle, { height: width * 0.28 }]}>
      <View style={[circle(0.28, defaultWhite), { opacity: 0.2 }]} />
      <Animated.View style={[circle(0.22, primaryColor), { opacity: ripple }]} />
      <View style={[circle(0.15, primaryColor), { opacity: 0.8 }]} />
      <View>
        <K3VIcon icon={FONT_ICON.MAP_FILL} size={width * 0.08} color={defaultBlack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
