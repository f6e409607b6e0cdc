/*
 * Draws a map pin on stacked circles, the middle one of which fades in and out without end. Sizes
 * are shares of the window's width, so the whole scales together.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { EndlessMove } from '#/platform/ui/endlessMove';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

/**
 * Opacities of one pass. It begins and ends at 0, so the repeat joins without a jump.
 */
const RIPPLE = [0, 0.15, 0.3, 0.15, 0];

export function PulsingPin() {
  const { primaryColor, defaultWhite, defaultBlack } = useColors();
  const { width } = useWindowDimensions();
  // In a window 400 wide the shares 0.28, 0.22 and 0.15 give circles of 112, 88 and 60. A radius
  // of the full width is more than half of any side used here, so they come out round.
  const circle = (share: number, backgroundColor: string) => ({
    position: 'absolute' as const,
    width: width * share,
    height: width * share,
    borderRadius: width,
    backgroundColor,
  });
  // The circles are absolute, so the parent's height is set by hand to that of the largest. With
  // reduced motion the fading circle is left out and the still ones remain.
  return (
    <View style={[styles.middle, { height: width * 0.28 }]}>
      <View style={[circle(0.28, defaultWhite), { opacity: 0.2 }]} />
      {!prefersReducedMotion() && (
        <EndlessMove
          move="opacity"
          places={RIPPLE}
          passMs={1400}
          style={circle(0.22, primaryColor)}
        />
      )}
      <View style={[circle(0.15, primaryColor), { opacity: 0.8 }]} />
      <View>
        <K3VIcon icon={FONT_ICON.MAP_FILL} size={width * 0.08} color={defaultBlack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
