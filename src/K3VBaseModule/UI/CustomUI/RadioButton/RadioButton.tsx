import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { spring } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import type { ButtonColor } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface RadioButtonProps extends Omit<TestIdProps, 'webID'> {
  readonly checked: boolean;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly color?: ButtonColor;
  readonly style?: StyleProp<ViewStyle>;
  /** The label. */
  readonly children?: ReactNode;
  readonly 'aria-label'?: string;
}

/** A ring whose dot springs in, before its label. */
export function RadioButton({
  checked,
  disabled = false,
  color = 'primary',
  screenName,
  style,
  children,
  ...touchable
}: RadioButtonProps) {
  const { component, spacing, borderRadius } = useTheme();
  const colors = useSchemeColors();
  const names = component.button.colors[color];
  const tint =
    typeof names === 'string' ? undefined : colors[names.backgroundColor as 'primaryColor'];

  const [scale] = useState(() => new Animated.Value(checked ? 0.7 : 0));
  const [opacity] = useState(() => new Animated.Value(checked ? 1 : 0));
  useEffect(() => {
    Animated.parallel([spring(scale, checked ? 0.7 : 0), spring(opacity, checked ? 1 : 0)]).start();
  }, [checked, scale, opacity]);

  return (
    <K3VTouchableOpacity
      {...touchable}
      screenName={`btn_${screenName ?? ''}`}
      role="radio"
      aria-checked={checked}
      disabled={disabled}
      activeOpacity={0.8}
      style={[
        styles.row,
        { padding: spacing.sm, marginHorizontal: -spacing.sm, borderRadius: borderRadius.sm },
        disabled && { opacity: 0.7 },
        style,
      ]}
    >
      <View style={[styles.ring, { borderColor: tint, marginRight: spacing.sm }]}>
        <Animated.View
          style={[styles.dot, { backgroundColor: tint, opacity, transform: [{ scale }] }]}
        />
      </View>
      {children}
    </K3VTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: StyleSheet.hairlineWidth,
    marginVertical: 4,
  },
  dot: { flex: 1, borderRadius: 10 },
});
