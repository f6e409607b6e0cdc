/*
 * Builds a placeholder for the loading list as a tree of plain box descriptions, which
 * SkeletonPlaceholder draws and animates. Small helpers make bars and rows, constants hold the
 * parts that don't depend on the window, and boxesOf joins them with columns sized for the current
 * screen. On the web the result is wrapped in a view that is remounted on a timer.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VIEW_ID } from '#/K3VBaseModule/Constants/Constants';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeMode, type ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';
import { device } from '#/platform/device/info';

interface TakeawayShimmerProps {
  readonly numOfColumns: number;
  readonly context: ScreenModes;
  /** On a wide site the page has sorts and filters beside the cards. */
  readonly hasPanel?: boolean;
}

const SWEEP_MS = 1000;
const REBUILD_MS = 2000;
const CARDS_IN_COLUMN = 4;

/**
 * Each slot holds the same object, not a copy, so a box must not be changed once it is made.
 */
const times = (count: number, box: SkeletonBox) => Array<SkeletonBox>(count).fill(box);
const bar = (width: SkeletonBox['width'], height = 14) => ({ width, height, borderRadius: 4 });
const row = (boxes: SkeletonBox[]): SkeletonBox => ({ flexDirection: 'row', gap: 10, boxes });

const LINE: SkeletonBox = { height: 1 };
const TITLE = bar(140, 20);
const OPTION = bar(110, 34);
const TILE: SkeletonBox = { flex: 1, height: 80, borderRadius: 4 };

/**
 * A title, one row of options per number, then a line: [2, 2, 1] gives five boxes, with rows of
 * two, two and one.
 */
const optionsOf = (rows: number[]): SkeletonBox => ({
  gap: 10,
  boxes: [TITLE, ...rows.map((count) => row(times(count, OPTION))), { ...LINE, marginTop: 6 }],
});

const PANEL: SkeletonBox = {
  id: VIEW_ID.FRANCHISE_HOME_PAGE_SHIMMER_1,
  width: 290,
  gap: 16,
  boxes: [
    optionsOf([2, 1, 2, 1]),
    optionsOf([2, 2, 1]),
    { gap: 10, boxes: [TITLE, ...times(3, row([TILE, TILE]))] },
  ],
};
const WIDE_HEAD: SkeletonBox = { id: VIEW_ID.FRANCHISE_HOME_PAGE_SHIMMER_2, height: 24, boxes: [] };
const NARROW_HEAD: SkeletonBox = {
  gap: 12,
  marginBottom: 16,
  boxes: [LINE, { ...bar('60%', 24), alignSelf: 'center' }, LINE],
};
const NAME_ROW: SkeletonBox = {
  ...row([bar('55%', 18), bar(18, 18)]),
  justifyContent: 'space-between',
};
const FACTS_ROW = row(times(3, bar('20%', 12)));

/** A card's share of the window's width. */
function cardShare(modes: ScreenModes): number {
  // Tablets are settled before the web check. A tablet window 1000 wide gives cards of 230 in
  // landscape; one 800 wide gives 368 in portrait.
  if (device.isTablet) return isLandscapeMode(modes) ? 0.23 : 0.46;
  if (!isWeb()) return 0.95;
  // The order matters if several modes hold at once: the widest is tried first. A large window of
  // 1200 gives cards of 300.
  if (modes.isLargeScreenMode) return 1 / 4;
  if (modes.isTabletLandscapeMode) return 1 / 3.35;
  return modes.isTabletPortraitMode ? 1 / 2.15 : 0.95;
}

function pictureHeight(): number {
  if (device.isTablet) return 150;
  return isWeb() ? 200 : 105;
}

function boxesOf(
  { numOfColumns, context, hasPanel = true }: TakeawayShimmerProps,
  windowWidth: number,
) {
  // A missing hasPanel counts as true, so only an explicit false turns the panel off.
  const isBesidePanel = hasPanel && context.isLargeScreenMode;
  const card = { gap: 8, boxes: [bar('100%', pictureHeight()), NAME_ROW, FACTS_ROW] };
  // Without a panel each column asks for the full window width, and flexShrink cuts them back
  // equally to fit side by side.
  const column: SkeletonBox = {
    id: VIEW_ID.FRANCHISE_HOME_PAGE_SHIMMER_4,
    // Without a panel the columns share the whole row.
    width: hasPanel ? windowWidth * cardShare(context) : windowWidth,
    flexShrink: 1,
    gap: 24,
    boxes: times(CARDS_IN_COLUMN, card),
  };
  // The gap stands after the spread, so 16 replaces the 10 that row sets.
  const cards: SkeletonBox = {
    ...row(times(numOfColumns, column)),
    id: VIEW_ID.FRANCHISE_HOME_PAGE_SHIMMER_3,
    flexShrink: 1,
    justifyContent: 'center',
    gap: 16,
  };
  // The full panel is for the web only; elsewhere a single title bar takes its place, even in the
  // row layout.
  const body: SkeletonBox = {
    flexDirection: isBesidePanel ? 'row' : 'column',
    gap: isBesidePanel ? 32 : 16,
    paddingHorizontal: isBesidePanel ? 0 : 16,
    boxes: [isWeb() && isBesidePanel ? PANEL : TITLE, cards],
  };
  return [isLandscapeMode(context) ? WIDE_HEAD : NARROW_HEAD, body];
}

/** Starts the sweep afresh every two seconds. */
function WebShimmerWrapper({ children }: { readonly children: ReactNode }) {
  // Serves only as the view's key: a new number makes React drop the old tree and mount a new one.
  const [round, setRound] = useState(0);
  useEffect(() => {
    // Counting from the last value lets one timer run for the whole mount, with no need to restart
    // it each round.
    const timer = setInterval(() => setRound((last) => last + 1), REBUILD_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <View key={round} style={styles.centred}>
      {children}
    </View>
  );
}

/** The shapes of a takeaway list that is loading. */
export function TakeawayShimmer(props: TakeawayShimmerProps) {
  const { width } = useWindowDimensions();
  const skeleton = <SkeletonPlaceholder boxes={boxesOf(props, width)} duration={SWEEP_MS} />;
  return isWeb() ? <WebShimmerWrapper>{skeleton}</WebShimmerWrapper> : skeleton;
}

const styles = StyleSheet.create({ centred: { width: '100%', alignSelf: 'center' } });
