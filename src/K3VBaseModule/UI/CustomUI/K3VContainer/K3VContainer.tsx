/*
 * Wraps a section in a centred column of limited width over a background picture, but only on the
 * web and on a landscape screen. Elsewhere the children come back bare, so the styles, the fade
 * and nativeID have no effect there.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { blendedPicture } from '#/K3VBaseModule/UI/Theme/blendedPicture';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { theme } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { isLandscapeScreen, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { K3VLinearGradient } from '../K3VLinearGradient/K3VLinearGradient';

interface K3VContainerProps {
  readonly children?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** Fades the section's top into the page. */
  readonly hasBackGround?: boolean;
  readonly nativeID?: string;
}

/** Holds a section of a wide page to the site's content width; elsewhere only its children. */
export function K3VContainer({
  children,
  style,
  containerStyle,
  hasBackGround = false,
  nativeID,
}: K3VContainerProps) {
  const modes = useScreenModes();
  const colors = useColors();
  // This return stays below the hooks, since React needs the same hooks on each render even when
  // the screen turns and the branch changes.
  if (!isWeb() || !isLandscapeScreen(modes)) return children;
  return (
    <View style={[styles.section, backdrop, style]} nativeID={nativeID}>
      {hasBackGround && (
        <K3VLinearGradient
          colors={[colors.white, colors.transparent]}
          style={[StyleSheet.absoluteFill, halfPage]}
        />
      )}
      <View style={[styles.container, containerStyle]}>{children}</View>
    </View>
  );
}

// Only browsers know these.
const backdrop = {
  ...blendedPicture,
  backgroundAttachment: 'fixed',
  backgroundPosition: 'center',
  backgroundSize: 'cover',
} as ViewStyle;
/**
 * Cast because React Native's types don't take vh. The height wins over the bottom edge from
 * absoluteFill, so the fade ends half a window down.
 */
const halfPage = { height: '50vh' } as unknown as ViewStyle;

/**
 * The auto margins centre the column once there is more room than containerWidth.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: theme.spacing[3] },
  container: {
    maxWidth: theme.containerWidth,
    width: '100%',
    paddingHorizontal: theme.spacing[5],
    marginHorizontal: 'auto',
  },
});
