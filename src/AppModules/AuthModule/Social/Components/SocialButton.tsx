import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Vector } from '#/platform/ui/vector';
import { ProgressLoader } from './ProgressLoader';

interface SocialButtonProps {
  /** The provider's mark, as SVG text. */
  readonly icon: string;
  readonly iconSize?: number;
  readonly onPress: () => void;
  readonly screenName?: string;
  readonly id?: string;
  readonly disabled?: boolean;
  readonly loading?: boolean;
  readonly variant?: 'button' | 'circle';
  readonly size?: 'sm' | 'md';
  readonly onLayoutText?: (event: LayoutChangeEvent) => void;
  readonly minTextWidth?: number;
  /** The label; a screen reader says it for a circle too. */
  readonly children?: string;
}

/** Signs in with another firm's account. */
export function SocialButton({
  icon,
  iconSize = 20,
  onPress,
  screenName,
  id = 'social_button',
  disabled = false,
  loading = false,
  variant = 'button',
  size = 'md',
  onLayoutText,
  minTextWidth,
  children,
}: SocialButtonProps) {
  const theme = useTheme();
  const colors = useSchemeColors();
  const isButton = variant === 'button';
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={id}
      onPress={onPress}
      disabled={disabled || loading}
      activeOpacity={1}
      aria-label={children}
      aria-busy={loading}
      style={[
        styles.button,
        theme.component.socialButton[variant][size],
        { borderColor: colors.borderColor },
      ]}
    >
      <Vector svg={icon} width={iconSize} height={iconSize} />
      {isButton && children ? (
        <View style={[styles.label, { minWidth: minTextWidth }]} onLayout={onLayoutText}>
          <Typography variant="subtitle1" style={styles.text}>
            {children}
          </Typography>
        </View>
      ) : null}
      {isButton && loading && <ProgressLoader color={colors.textMain} style={styles.loader} />}
    </K3VTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 20,
    overflow: 'hidden',
  },
  label: { paddingLeft: 8 },
  text: { fontSize: setFont(14) },
  loader: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
