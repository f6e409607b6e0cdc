import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { lighten } from '#/K3VBaseModule/UI/Theme/colorMath';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { EndlessMove } from '#/platform/ui/endlessMove';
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

const GLOW = { move: 'opacity', places: [0.2, 1, 0.2] } as const;

/** Sweeps across for as long as something is under way; for who asked for less movement it glows. */
export function K3VProgressBar({ color, style, 'aria-label': label }: K3VProgressBarProps) {
  const texts = useTexts();
  const { primaryColor } = useColors();
  const { width } = useWindowDimensions();
  const isGlowing = prefersReducedMotion();
  const slider = color ?? primaryColor;
  const { backgroundColor = lighten(slider, 30), height = 3 } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label ?? texts.LOADING}
      style={[style, { backgroundColor, height, overflow: 'hidden' }]}
    >
      <EndlessMove
        {...(isGlowing ? GLOW : { move: 'translateX', places: [-width / 2, width / 4, width] })}
        waitMs={WAIT}
        passMs={SWEEP}
        style={[
          { height: '100%', width: isGlowing ? width : width / 2 },
          style,
          { backgroundColor: slider },
        ]}
      />
    </View>
  );
}
