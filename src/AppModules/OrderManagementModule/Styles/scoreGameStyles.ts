/*
 * Holds the colours and styles of the score game's invitation and of its banner. In the banner,
 * text and picture share a row: in a narrow layout they take 75% and 25% of it. In a wide one the
 * picture leaves the row and is pinned to the right edge, where on a site its 40% overlaps the
 * text by 15%, so the text needs its `zIndex` to stay on top. The pictures are doubled in size and
 * then cropped by the container's hidden overflow; as the scale comes first in the list, each
 * shift of 10 moves them by 20.
 */
import type { NamedStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { PageLayout } from './orderPageStyles';

/**
 * The invitation derives the ball's upward shift from this, here 55, so both change together.
 */
const BALL_SIZE = 110;

/** The ground of the game's invitation and banner, from top to bottom. */
export const GAME_REDS = ['#D82927', '#DC3131', '#ED515B'] as const;

/** The invitation to the score game. */
export const gameInvitationStyles = (colors: Palette, { isWideSite }: PageLayout) =>
  ({
    gamePopupWeb: isWideSite ? { width: '100%', maxWidth: 500, alignSelf: 'center' } : {},
    popupViewStyle: {
      paddingHorizontal: 20,
      alignItems: 'center',
      borderRadius: isWideSite ? 6 : 0,
      backgroundColor: colors.red,
    },
    gamePopupClose: { position: 'absolute', top: 20, right: 20, zIndex: 1 },
    // Half of the ball stands above the popup.
    ballImage: { width: BALL_SIZE, height: BALL_SIZE, marginTop: -BALL_SIZE / 2 },
    gameText: {
      ...typography('MEDIUM', 16, 24),
      textAlign: 'center',
      color: colors.defaultWhite,
    },
    termsAndConditionText: {
      ...typography('REGULAR', 12),
      textDecorationLine: 'underline',
      color: colors.defaultWhite,
    },
    playButtonContainer: {
      width: '100%',
      height: 52,
      borderRadius: 6,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.defaultWhite,
    },
  }) satisfies NamedStyles;

/**
 * Two of these fill 96% of their row, and `space-between` turns the other 4% into the gap. The
 * height is a minimum, so that a longer label can make the button grow.
 */
const bannerButton = {
  width: '48%',
  minHeight: 35,
  borderRadius: 6,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

// The card's edge crops the picture.
const croppedPicture = {
  width: '100%',
  height: '100%',
  // While it loads, too.
  backgroundColor: 'transparent',
  transform: [{ scale: 2 }, { translateX: 10 }, { translateY: 10 }],
} as const;

/** The game's banner, on this page and above the history. */
export const footballBannerStyles = (colors: Palette, { isWide, isWideSite }: PageLayout) =>
  ({
    footballBannerContainer: {
      minHeight: 90,
      margin: 10,
      borderRadius: 12,
      overflow: 'hidden',
    },
    innerContainer: { flexDirection: 'row' },
    // Its buttons stand over the picture, which reaches there.
    bannexTextContainer: { width: '75%', padding: 10, gap: 6, zIndex: 1 },
    hungryForVictoryText: { ...typography('BOLD', 16), color: colors.defaultWhite },
    tapHereText: { ...typography('REGULAR', 12), color: colors.defaultWhite },
    buttonContainer: { flexDirection: 'row', justifyContent: 'space-between' },
    predictionButton: { ...bannerButton, borderWidth: 1.5, borderColor: 'white' },
    predictionButtonText: { ...typography('MEDIUM', 12), color: colors.defaultWhite },
    playMoreButton: { ...bannerButton, backgroundColor: 'white' },
    playButtonText: { ...typography('MEDIUM', 12), color: GAME_REDS[0] },
    goalPostContainer: {
      width: isWideSite ? '40%' : '25%',
      ...(isWide && { position: 'absolute', right: 0, bottom: 0, height: '100%' }),
    },
    ballImg: croppedPicture,
    trophyImg: croppedPicture,
  }) satisfies NamedStyles;
