/*
 * Builds the placeholder for the time in which the top-10 lists load: a block for the banner, one
 * below it, then stacked carousels of cards. The screen modes and the window's width set the
 * sizes, so the shapes follow a resized window.
 */
import { useWindowDimensions } from 'react-native';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeMode, type ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';
import { TOP_10_BANNER_HEIGHT } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';

const CARDS = 5;
const CAROUSELS = 3;
const PHONE_SHARE = 0.8;

const bar = (width: SkeletonBox['width'], height: number): SkeletonBox => ({
  width,
  height,
  borderRadius: 4,
});

/**
 * The large screen is asked about first and so wins if both flags are set. On the web a large
 * window of 1440 gives cards of 320, and a landscape tablet of 1050 gives 300; anything else takes
 * 80 per cent, 320 of 400.
 */
function cardWidth(modes: ScreenModes, windowWidth: number): number {
  if (isWeb() && modes.isLargeScreenMode) return windowWidth / 4.5;
  if (isWeb() && modes.isTabletLandscapeMode) return windowWidth / 3.5;
  return windowWidth * PHONE_SHARE;
}

/** The shapes of the banner and of the first carousels. */
export function Top10ListShimmer({ context }: { readonly context: ScreenModes }) {
  const window = useWindowDimensions();
  const isWide = isLandscapeMode(context);
  const width = cardWidth(context, window.width);
  const card: SkeletonBox = {
    width,
    gap: 8,
    boxes: [
      { ...bar(width, isWide ? 200 : 150), borderRadius: 16 },
      bar(0.8 * width, 20),
      { flexDirection: 'row', gap: 8, boxes: [bar(60, 16), bar(80, 16)] },
      bar(100, 16),
    ],
  };
  // The same card object fills all five places, so a change to one would show in each.
  const row: SkeletonBox = { flexDirection: 'row', gap: 12, boxes: Array(CARDS).fill(card) };
  const carousel: SkeletonBox = {
    gap: 12,
    paddingHorizontal: 16,
    boxes: [bar(200, 24), row],
  };
  return (
    <SkeletonPlaceholder
      boxes={[
        { height: isWide ? TOP_10_BANNER_HEIGHT.web : TOP_10_BANNER_HEIGHT.mobile },
        { height: 50, marginTop: 8 },
        { marginTop: 16, gap: 24, boxes: Array(CAROUSELS).fill(carousel) },
      ]}
    />
  );
}
