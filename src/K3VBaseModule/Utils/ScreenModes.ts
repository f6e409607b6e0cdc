/*
 * Sorts windows and devices into four screen modes and derives layout from them: column counts,
 * flex values, merged styles and touch areas. In a browser the helpers mostly read the mode flags
 * passed in, which follow the window. On a device many of them ignore those flags and use
 * device.isTablet with the orientation read once at load. A change to one helper therefore has to
 * be checked on both paths.
 */
import { Dimensions } from 'react-native';
import { buildKeys } from '#/platform/build/buildKeys';
import { device } from '#/platform/device/info';
import {
  DIMENSION_MODES,
  type DimensionMode,
  LARGE_SCREEN_WIDTH,
  SMALL_SCREEN_WIDTH,
  TABLET_PORTRAIT_MAXIMUM,
  TABLET_SCREEN_WIDTH,
} from '../Constants/Constants';
import { isValidString } from './Guards';

/** One flag a screen mode; exactly the current mode's is true. */
export type ScreenModes = Readonly<Record<DimensionMode, boolean>>;
type Modes = Partial<ScreenModes> | null | undefined;

interface Size {
  readonly width?: number | null;
  readonly height?: number | null;
}

/**
 * With no flag set, helpers take their last branch: columnsFor gives one column on the web, for
 * instance.
 */
export const INITIAL_MODES: ScreenModes = {
  isLargeScreenMode: false,
  isTabletLandscapeMode: false,
  isTabletPortraitMode: false,
  isSmallScreenMode: false,
};

const onWeb = buildKeys.PLATFORM_WORD === 'web';
const onIPhone = buildKeys.PLATFORM_WORD === 'ios';

// Read once: turning the device later changes nothing.
const windowAtStart = Dimensions.get('window');
/**
 * A square window counts as landscape here, though getDimensionModeOfScreen calls it small.
 */
export const isLandscapeDevice = windowAtStart.width >= windowAtStart.height;

export function getDimensionModeOfScreen({ width, height }: Size): DimensionMode {
  // A size that is missing or zero counts as a large screen, so this check has to come before the
  // comparisons.
  if (!width || !height) return DIMENSION_MODES.IS_LARGE_SCREEN_MODE;
  if (width > height) {
    if (width > LARGE_SCREEN_WIDTH) return DIMENSION_MODES.IS_LARGE_SCREEN_MODE;
    // A wide window below this limit falls through, fails the height test as well and ends as
    // small.
    if (width >= TABLET_SCREEN_WIDTH) return DIMENSION_MODES.IS_TABLET_LANDSCAPE_MODE;
  }
  // Both limits belong to the portrait tablet. An upright window above the maximum is small, as
  // 1200 by 1600 is.
  return height > width && width >= SMALL_SCREEN_WIDTH && width <= TABLET_PORTRAIT_MAXIMUM
    ? DIMENSION_MODES.IS_TABLET_PORTRAIT_MODE
    : DIMENSION_MODES.IS_SMALL_SCREEN_MODE;
}

/** A page's mode with the window width that it was found for. */
export interface PageMode {
  readonly mode: DimensionMode;
  readonly width: number;
}

/**
 * The mode of a page whose window changed. An open keyboard takes height from a tablet's page and
 * leaves its width, which fills the screen: a tablet held upright stays so.
 */
export function nextPageMode(
  held: PageMode,
  { width, height }: { readonly width: number; readonly height: number },
  screenWidth: number,
): PageMode {
  // A page held at 800 that shrinks to 800 by 620 would now measure as landscape. On a screen 800
  // wide it is kept; on one 1920 wide the window was resized, so the mode is worked out anew.
  const hasSameWidth = width === held.width && width === screenWidth;
  if (held.mode === DIMENSION_MODES.IS_TABLET_PORTRAIT_MODE && hasSameWidth) return held;
  const mode = getDimensionModeOfScreen({ width, height });
  // Handing back the same object lets a caller see by identity that nothing changed. A new width
  // needs a new object even in the same mode, because the next call compares against it.
  return mode === held.mode && width === held.width ? held : { mode, width };
}

/** For devices; a web page asks `getDimensionModeOfScreen` for its window. */
export function getDeviceMode(): DimensionMode {
  if (!device.isTablet) return DIMENSION_MODES.IS_SMALL_SCREEN_MODE;
  return isLandscapeDevice
    ? DIMENSION_MODES.IS_TABLET_LANDSCAPE_MODE
    : DIMENSION_MODES.IS_TABLET_PORTRAIT_MODE;
}

export const isTabletLandscape = (modes: Modes): boolean => modes?.isTabletLandscapeMode ?? false;
export const isTabletPortrait = (modes: Modes): boolean => modes?.isTabletPortraitMode ?? false;

/**
 * On a device the flags passed in have no say; the window at load decides.
 */
export const isLandscapeMode = (modes: Modes): boolean =>
  onWeb ? Boolean(modes?.isLargeScreenMode || modes?.isTabletLandscapeMode) : isLandscapeDevice;

export const isMobileBrowser = (modes: Modes): boolean =>
  onWeb && Boolean(modes?.isSmallScreenMode);

export const isWebBrowserForMobileAndTabletPortrait = (modes: Modes): boolean =>
  onWeb && Boolean(modes?.isSmallScreenMode || modes?.isTabletPortraitMode);

/**
 * On a device a phone is portrait however it was held at load, a tablet only if it was upright
 * then.
 */
export const isPortraitMode = (modes: Modes): boolean =>
  onWeb ? isWebBrowserForMobileAndTabletPortrait(modes) : !device.isTablet || !isLandscapeDevice;

export const isTabStack = (type: unknown): boolean => type === 'tab';

/**
 * A portrait tablet gets three columns with or without byMode. Large and landscape screens get
 * four and three only with byMode, otherwise two.
 */
export function getNumberOfColumn(modes: Modes, columnView: boolean, byMode = false): number {
  if (!columnView) return 1;
  if (byMode && modes?.isLargeScreenMode) return 4;
  const threeColumns =
    modes?.isTabletPortraitMode || (byMode && Boolean(modes?.isTabletLandscapeMode));
  return threeColumns ? 3 : 2;
}

interface Columns {
  readonly large: number;
  readonly landscape: number;
  readonly webPortrait: number;
}

/**
 * On a device the modes are ignored and an upright tablet has two columns whatever the caller
 * asked for; webPortrait applies to browsers alone.
 */
function columnsFor(modes: Modes, { large, landscape, webPortrait }: Columns): number {
  if (!onWeb) {
    if (!device.isTablet) return 1;
    return isLandscapeDevice ? landscape : 2;
  }
  if (modes?.isLargeScreenMode) return large;
  if (modes?.isTabletLandscapeMode) return landscape;
  return modes?.isTabletPortraitMode ? webPortrait : 1;
}

export const getTakeAwayListColumns = (modes: Modes): number =>
  columnsFor(modes, { large: 3, landscape: 3, webPortrait: 2 });

// The map shares the width of a large screen.
export const getTAWithMapColumns = (modes: Modes): number =>
  columnsFor(modes, { large: 2, landscape: 3, webPortrait: 2 });

export const getLocationListColumns = (modes: Modes): number =>
  columnsFor(modes, { large: 4, landscape: 4, webPortrait: 3 });

/**
 * Missing modes give three columns, even in full screen.
 */
export const getCuisineListColumns = (modes: Modes, fullScreen: boolean): number =>
  fullScreen && (modes?.isLargeScreenMode || modes?.isTabletLandscapeMode) ? 4 : 3;

/**
 * Each missing side is taken from the window at load, so a width given alone is compared with the
 * height of that time.
 */
export function getNumColumns({ width, height }: Size = {}): number {
  const across = width ?? windowAtStart.width;
  if (across > (height ?? windowAtStart.height)) return across > LARGE_SCREEN_WIDTH ? 3 : 2;
  return device.isTablet ? 2 : 1;
}

/**
 * Four columns give 0.25 each. The guard returns 1 for zero columns instead of dividing by it.
 */
export const getFlexValueForTablet = (columns: number): number => (columns > 1 ? 1 / columns : 1);
export const getResponsiveFlexBasis = (columns: number) => `${100 / columns}%` as const;

export const touchArea = (left: number, top: number, right: number, bottom: number) => ({
  left,
  top,
  right,
  bottom,
});
export const defaultTouchArea = (size = 16) => touchArea(size, size, size, size);

/** A wider screen's style replaces the phone's of the same name as a whole. */
export function mergeWebTabletMobileStyle<
  Mobile extends object,
  Tablet extends object,
  Web extends object = object,
>(mobile: Mobile, tablet: Tablet, web?: Web): Mobile & Partial<Tablet & Web> {
  // When the app started upright, the phone's style object itself is returned, not a copy.
  if (!isLandscapeDevice) return mobile as Mobile & Partial<Tablet & Web>;
  // Later spreads win, so web goes over tablet and tablet over phone. Off the web, spreading
  // undefined adds nothing.
  return { ...mobile, ...tablet, ...(onWeb ? web : undefined) };
}

// Screens with a notch are more than twice as high as wide.
export function isIPhoneX(): boolean {
  const { width, height } = windowAtStart;
  // Comparing the longer side with the shorter makes the result the same for a phone started
  // sideways. At 390 by 844, 844 is more than 780; at 375 by 667, 667 is less than 750.
  return onIPhone && !device.isTablet && Math.max(width, height) > 2 * Math.min(width, height);
}

/** The colour behind a takeaway's picture while it loads. */
export function getRandomColorForTakeawayList<Colour>(
  index: number,
  logo: unknown,
  colors: { readonly yellowLight: Colour; lightSkyBlue: Colour; lightPink: Colour },
): Colour {
  const { yellowLight, lightSkyBlue, lightPink } = colors;
  if (!isValidString(logo)) return yellowLight;
  // The colours repeat every three rows: index 4 gives 4 % 3 = 1, the sky blue. A negative index
  // finds no entry and falls back to yellow.
  return [yellowLight, lightSkyBlue, lightPink][index % 3] ?? yellowLight;
}
