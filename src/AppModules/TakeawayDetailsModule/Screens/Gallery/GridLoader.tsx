/*
 * Draws a grid of grey boxes in place of the photos, its measures taken from the window and the
 * screen mode.
 */
import { useWindowDimensions } from 'react-native';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';

const CELLS = 16;

/** Until the photos have come. */
export function GridLoader() {
  const { width } = useWindowDimensions();
  const { isSmallScreenMode, isTabletPortraitMode } = useScreenModes();
  const columns = isSmallScreenMode || isTabletPortraitMode ? 3 : 4;
  // Three columns give 33.3% each and four give 25%, so the 16 cells wrap into six rows or four.
  // In a window 400 wide each box is 80 high.
  const cell: SkeletonBox = {
    width: `${100 / columns}%`,
    paddingHorizontal: 8,
    boxes: [{ height: width * 0.2, marginBottom: 16, borderRadius: 16 }],
  };
  const rows: SkeletonBox = {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 8,
    paddingVertical: 16,
    boxes: Array.from({ length: CELLS }, () => cell),
  };
  return <SkeletonPlaceholder boxes={[rows]} />;
}
