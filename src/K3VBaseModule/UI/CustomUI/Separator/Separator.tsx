import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Box, type BoxProps } from '../Box/Box';
import { Typography } from '../Typography/Typography';

interface SeparatorProps extends Omit<BoxProps, 'color' | 'height' | 'style'>, TestIdProps {
  readonly color?: SchemeColorName;
  /** Thickness; as thin as the screen can draw without it. */
  readonly height?: SpacingToken;
  /** Stands between two lines of equal length. */
  readonly text?: string;
  readonly style?: StyleProp<ViewStyle>;
}

export function Separator({
  color = 'borderColor',
  height,
  text,
  style,
  screenName,
  id,
  ...spacing
}: SeparatorProps) {
  const { spacing: sizes } = useTheme();
  const colors = useSchemeColors();
  const thickness = height ? Number(sizes[height]) || 0 : StyleSheet.hairlineWidth;
  const line = <View style={{ flex: 1, height: thickness, backgroundColor: colors[color] }} />;
  return (
    <Box
      {...spacing}
      {...setTestId(screenName, id)}
      style={StyleSheet.flatten([styles.row, style])}
    >
      {line}
      {text ? (
        <>
          <View style={{ paddingHorizontal: sizes.sm, backgroundColor: colors.white }}>
            <Typography variant="caption" color="textGrey">
              {text}
            </Typography>
          </View>
          {line}
        </>
      ) : null}
    </Box>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
