/*
 * Works out the measures of the game page from the window, the safe area and the header, and holds
 * the styles that the game's components share. What depends on the window comes from useGameLayout
 * and is passed down as a layout; what stays the same, apart from the theme's colours, is in
 * useGuessScoreStyles. Components combine the two, as the thanks do with their own style and
 * layout.sent.
 */
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/**
 * The second, darker blue is both the page's background and the colour of text on light ground.
 */
export const GAME_BLUES = ['#123C8C', '#0B2A66'];
/** Around a stadium's picture that doesn't fill its place. */
export const GAME_GREEN = '#2E7D3B';

/** What depends on the window: the column and the sizes of its pictures. */
export function useGameLayout() {
  const { height } = useWindowDimensions();
  const { isLargeScreenMode, isTabletLandscapeMode, isTabletPortraitMode } = useScreenModes();
  const { top, bottom } = useSafeAreaInsets();
  const headerHeight = useAppSelector(({ appState }) => appState.dynamicHeaderHeight);
  const isWide = useIsWide();
  // Large screens and tablets held sideways. Upright tablets are neither roomy nor small and get
  // widths of their own.
  const isRoomy = isLargeScreenMode || isTabletLandscapeMode;

  // The order matters: a large screen is also roomy, so the narrower column for the browser has to
  // be tested first.
  function column() {
    if (isWeb() && isLargeScreenMode) return { width: '40%', maxWidth: 400 } as const;
    if (isRoomy) return { width: '50%', maxWidth: 450 } as const;
    if (isTabletPortraitMode) return { width: '80%', maxWidth: 500 } as const;
    return { width: '100%', paddingHorizontal: 16 } as const;
  }
  // With a header of 60 a wide window gets 80 and a narrow browser window 24. In the phone app the
  // header plays no part: an inset of 47 gives 57, and without an inset 40 is used.
  function paddingTop() {
    if (isWide) return headerHeight + 20;
    return isWeb() ? 0.4 * headerHeight : top ? top + 10 : 40;
  }
  // The picture sizes follow the window's height within limits. At 800 the title gets 120, the
  // ball 96 and the flags 68, cut down from 80. At 400 the flags get 50 instead of 40, so they
  // stay recognisable in a low window.
  return {
    isWide,
    isSmall: !isRoomy && !isTabletPortraitMode,
    column: column(),
    /** Of the thanks for a guess. */
    sent: isRoomy ? ({ width: '50%', maxWidth: 600 } as const) : column(),
    page: { paddingTop: paddingTop(), paddingBottom: bottom },
    /** A low window can then scroll. */
    minHeight: isRoomy ? 600 : 450,
    backTop: 0.1 * headerHeight,
    titleHeight: Math.min(0.15 * height, 150),
    ballSize: Math.min(0.12 * height, 100),
    flagSize: Math.min(Math.max(0.1 * height, 50), 68),
  };
}

/**
 * Derived from the hook, so a new measure reaches the components' props without a second
 * declaration.
 */
export type GameLayout = ReturnType<typeof useGameLayout>;

/**
 * A pair of step buttons with the figure between them is 40 + 36 + 40 = 116 wide. The figure has a
 * fixed width, so going from 9 to 10 doesn't shift the buttons.
 */
export const useGuessScoreStyles = makeStyles((colors) => ({
  background: { flexGrow: 1, backgroundColor: GAME_BLUES[1] },
  page: { flexGrow: 1, alignItems: 'center' },
  column: { flexGrow: 1, alignSelf: 'center', justifyContent: 'center', gap: 28 },
  panel: { alignItems: 'center', borderRadius: 12, paddingHorizontal: 16, paddingBottom: 16 },
  title: { width: '100%' },
  stage: {
    marginTop: 10,
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: 12,
    backgroundColor: colors.defaultWhite,
  },
  stageText: { ...typography('BOLD', 12), color: GAME_BLUES[1] },
  scores: { flexDirection: 'row', alignItems: 'center' },
  team: { flex: 1, alignItems: 'center', gap: 12 },
  teamName: { ...typography('BOLD', 16), color: colors.defaultWhite, textAlign: 'center' },
  steps: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.defaultWhite,
  },
  step: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  stepIcon: { color: colors.defaultBlack },
  unavailable: { opacity: 0.3 },
  figure: { width: 36, height: 44, overflow: 'hidden', justifyContent: 'center' },
  figureText: { ...typography('BOLD', 24), color: GAME_BLUES[1], textAlign: 'center' },
  versus: { width: 48, height: 48 },
  submit: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#F7D774',
  },
  submitText: { ...typography('BOLD', 16), color: GAME_BLUES[1] },
  sent: {
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  sentTitle: { ...typography('BOLD', 26), color: colors.defaultWhite, textAlign: 'center' },
  sentText: { ...typography('MEDIUM', 16), color: colors.defaultWhite, textAlign: 'center' },
  goalPost: { width: '100%', maxWidth: 360, aspectRatio: 1 },
  fullWidth: { alignSelf: 'stretch' },
}));
