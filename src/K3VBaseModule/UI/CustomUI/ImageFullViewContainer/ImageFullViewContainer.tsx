/*
 * Opens a modal with one picture that can be moved and zoomed by touch, and a close button above
 * it. The system's request to close, the button and the long swipe down all end in the same call
 * to the owner, who decides about `visible`. The gesture state is made once and outlives renders,
 * so it reads the window size and the close handler through a ref.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getMenuImageResolutionChange } from '#/K3VBaseModule/Utils/Menus';
import { isWebLargeScreenMode } from '#/K3VBaseModule/Utils/Platform';
import { CloseButton } from '../CloseButton/CloseButton';
import { K3VImage } from '../K3VImage/K3VImage';
import { K3VModalWrapper } from '../K3VModalWrapper/K3VModalWrapper';
import { createPanZoom } from './createPanZoom';

interface ImageFullViewContainerProps {
  readonly visible?: boolean;
  readonly selectedImage?: string;
  /** Takes the large rendition of a menu picture. */
  readonly isResolution?: boolean;
  readonly transparent?: boolean;
  readonly requestClose?: () => void;
  readonly screenName?: string;
  /** What the picture shows. */
  readonly 'aria-label'?: string;
}

/** One picture over the whole screen. */
export function ImageFullViewContainer({
  visible,
  selectedImage,
  isResolution = false,
  transparent = true,
  requestClose,
  screenName,
  'aria-label': label,
}: ImageFullViewContainerProps) {
  const { defaultWhite } = useColors();
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const isLarge = isWebLargeScreenMode(useScreenModes());
  // Gives the three ways out one handler that does nothing when the owner passed none.
  const close = () => requestClose?.();
  const latest = useRef({ window, close });
  // Without a dependency list this runs after each render, so that a gesture after a rotation or
  // with a new handler meets current values.
  useEffect(() => {
    latest.current = { window, close };
  });
  // The initialiser runs on the first render alone. Making the gestures anew each time would lose
  // the zoom and position between renders and could break off a touch under way.
  const [panZoom] = useState(() =>
    createPanZoom(
      () => latest.current.window,
      () => latest.current.close(),
    ),
  );
  // Taken for both width and height; with "contain" the whole picture fits in that area whatever
  // its shape.
  const share = isLarge ? '80%' : '100%';
  return (
    <K3VModalWrapper
      visible={visible}
      animationType="fade"
      transparent={transparent}
      style={styles.frame}
      backdropColor="#000000"
      backdropOpacity={0.9}
      onRequestClose={close}
      aria-label={label}
    >
      <Animated.View {...panZoom.handlers} style={[styles.surface, panZoom.style]}>
        <K3VImage
          screenName={screenName}
          id="image_container"
          source={isResolution ? getMenuImageResolutionChange(selectedImage) : selectedImage}
          resizeMode="contain"
          alt={label}
          style={[styles.picture, { width: share, height: share }]}
        />
      </Animated.View>
      <View style={[styles.close, { top }]}>
        <CloseButton
          screenName={screenName}
          id="close_icon"
          size={25}
          color={defaultWhite}
          style={styles.closeButton}
          onPress={close}
        />
      </View>
    </K3VModalWrapper>
  );
}

/**
 * The close button is absolutely placed outside the moving surface, so it stays put and keeps its
 * size while the picture is zoomed.
 */
const styles = StyleSheet.create({
  frame: { margin: 0, overflow: 'hidden' },
  surface: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The picture's own place while it loads would be a box in the middle of the dark.
  picture: { backgroundColor: 'transparent' },
  close: { position: 'absolute', right: 8, padding: 8, zIndex: 1 },
  closeButton: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
