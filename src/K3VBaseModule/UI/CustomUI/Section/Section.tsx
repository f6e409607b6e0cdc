import type { ImageSourcePropType, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWebLargeScreenMode } from '#/K3VBaseModule/Utils/Platform';
import { Picture } from '#/platform/ui/picture';
import { Box, type BoxProps } from '../Box/Box';

interface SectionProps extends BoxProps {
  readonly bgColor?: SchemeColorName;
  readonly bgImage?: ImageSourcePropType;
  /** Lets the content reach the edges of a wide page. */
  readonly fullWidth?: boolean;
  readonly verticalAign?: ViewStyle['justifyContent'];
  readonly horizontalAlign?: ViewStyle['alignItems'];
}

/** A band across the page whose content keeps to the middle. */
export function Section({
  bgColor = 'white',
  bgImage,
  fullHeight = false,
  fullWidth = false,
  verticalAign,
  horizontalAlign,
  style,
  children,
  ...box
}: SectionProps) {
  const { containerWidth, containerPadding } = useTheme();
  const colors = useSchemeColors();
  const isLarge = isWebLargeScreenMode(useScreenModes());
  const height = fullHeight ? '100%' : 'auto';
  const content: ViewStyle = {
    width: '100%',
    height,
    maxWidth: fullWidth ? undefined : containerWidth,
    marginHorizontal: 'auto',
    paddingHorizontal: isLarge ? containerPadding : 0,
    justifyContent: verticalAign,
    alignItems: horizontalAlign,
  };
  return (
    <Box {...box} height={height} style={[{ backgroundColor: colors[bgColor] }, style]}>
      {bgImage ? <Picture source={bgImage} style={StyleSheet.absoluteFill} /> : null}
      <View style={content}>{children}</View>
    </Box>
  );
}
