import {
  type ImageSourcePropType,
  type Insets,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';

/** What every button of the kit takes. */
export interface ButtonLook extends TestIdProps {
  readonly onPress?: () => void;
  /** How far around it a press counts too. */
  readonly hitSlop?: Insets;
  /** "outlined" has no background. */
  readonly mode?: 'contained' | 'outlined' | 'text';
  /** The background; the primary colour when left out. */
  readonly color?: string | null;
  readonly disabled?: boolean;
  readonly icon?: ImageSourcePropType | null;
  readonly uppercase?: boolean;
  readonly contentStyle?: StyleProp<ViewStyle>;
  readonly buttonStyle?: StyleProp<ViewStyle>;
  /** Takes the place of `buttonStyle`. */
  readonly style?: StyleProp<ViewStyle>;
  readonly buttonTextStyle?: StyleProp<TextStyle>;
  readonly opacity?: number;
  readonly 'aria-label'?: string;
}

export function buttonBox(
  { mode, color, contentStyle, buttonStyle, style, opacity = 1 }: ButtonLook,
  own: ViewStyle,
): StyleProp<ViewStyle> {
  const given = StyleSheet.flatten([contentStyle, style ?? buttonStyle]);
  return [
    own,
    given?.height !== undefined && { minHeight: 0, paddingVertical: 0 },
    given,
    color && mode !== 'outlined' ? { backgroundColor: color } : undefined,
    { opacity },
  ];
}
