/*
 * Computes the wallet's measures from the window's current size, so that they follow a resize or a
 * turn of the device.
 */
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** Shares of the window, which can be resized. */
export function useWalletSizes() {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const isWide = useIsWide();
  // Narrow, 400 by 800: banner 240, icon 100, margin 48. Wide, 1000 high: 270, 140 and 55.
  return {
    isWide,
    height,
    /** What the system's bar takes. */
    inset: isWeb() ? 0 : top,
    bannerHeight: height * (isWide ? 0.27 : 0.3),
    iconSize: isWide ? height * 0.14 : width * 0.25,
    iconMargin: isWide ? height * 0.055 : width * 0.12,
  };
}
