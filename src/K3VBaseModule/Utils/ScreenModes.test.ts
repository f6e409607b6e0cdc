/*
 * Pins down how a window size becomes a screen mode, when a page keeps its mode, and how many menu
 * columns follow.
 */
import {
  getDimensionModeOfScreen,
  getNumberOfColumn,
  INITIAL_MODES,
  nextPageMode,
} from './ScreenModes';

// The first two rows sit on either side of the large screen's limit. A square window is neither
// wider nor higher, so it ends as small.
it.each([
  [1024, 768, 'isTabletLandscapeMode'],
  [1025, 768, 'isLargeScreenMode'],
  [800, 1280, 'isTabletPortraitMode'],
  [1200, 1600, 'isSmallScreenMode'],
  [700, 700, 'isSmallScreenMode'],
  [529, 900, 'isSmallScreenMode'],
  [1440, undefined, 'isLargeScreenMode'],
])('a window of %p by %p is in %s', (width, height, mode) => {
  expect(getDimensionModeOfScreen({ width, height })).toBe(mode);
});

it.each([
  ['keeps an upright tablet so while its keyboard is open', 800, 620, 800, 'isTabletPortraitMode'],
  ['follows a tablet that is turned', 1280, 700, 1280, 'isLargeScreenMode'],
  ['follows a desktop window that gets lower', 800, 620, 1920, 'isTabletLandscapeMode'],
])('%s', (_, width, height, screenWidth, mode) => {
  // Rows one and three keep the width of 800; only in the first does it also fill the screen, so
  // only there the mode is held.
  const upright = { mode: 'isTabletPortraitMode', width: 800 } as const;
  expect(nextPageMode(upright, { width, height }, screenWidth).mode).toBe(mode);
});

it('lays the menu out in one column unless the column view is on', () => {
  const large = { ...INITIAL_MODES, isLargeScreenMode: true };
  expect([
    getNumberOfColumn(large, false, true),
    getNumberOfColumn(large, true, true),
    getNumberOfColumn(large, true),
    getNumberOfColumn(null, true),
  ]).toEqual([1, 4, 2, 2]);
});
