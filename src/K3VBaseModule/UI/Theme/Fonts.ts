import { Dimensions, PixelRatio } from 'react-native';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';

const REFERENCE_PHONE = { width: 375, height: 667 };
const REFERENCE_PAGE_WIDTH = 1920;

const { width, height } = Dimensions.get('window');
const isUprightTablet = device.isTablet && width < height;
// A phone that starts on its side has the letters of an upright one.
const [across, down] = device.isTablet || width < height ? [width, height] : [height, width];
const scale = Math.min(across / REFERENCE_PHONE.width, down / REFERENCE_PHONE.height);

/**
 * A design size on the device at hand. The site keeps design sizes: a text there must not grow
 * with the height of the window.
 */
export function setFont(size: number): number {
  if (isWeb()) return size;
  const scaled = PixelRatio.roundToNearestPixel(size * scale);
  return isUprightTablet ? scaled * 0.72 : scaled;
}

/** A size of the 1920-point desktop page in the window at hand. */
export const setFontWeb = (size: number): number =>
  Math.round(size * Math.max(0.6, width / REFERENCE_PAGE_WIDTH));

/** A size as large as the user asked for in the device's settings. */
export const scaleFont = (size: number): number => size * PixelRatio.getFontScale();
