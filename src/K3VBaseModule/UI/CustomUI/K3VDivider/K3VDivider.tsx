/*
 * Draws a line one unit high, in the theme's border colour unless told otherwise.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface K3VDividerProps {
  readonly style?: StyleProp<ViewStyle>;
  /** Null draws a line without colour. */
  readonly color?: string | null;
}

export function K3VDivider({ style, color }: K3VDividerProps) {
  const { borderColor } = useColors();
  // Undefined asks for the default and null for none, so one `??` can't serve both.
  const backgroundColor = color === undefined ? borderColor : (color ?? undefined);
  return <View style={[{ height: 1, backgroundColor }, style]} />;
}
