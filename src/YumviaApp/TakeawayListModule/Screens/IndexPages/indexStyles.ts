/*
 * Holds the styles of the index pages in two forms, narrow and wide, and picks one by the screen
 * modes. The wide form starts from the narrow one and replaces only what differs, so a change to a
 * narrow style reaches both unless the wide one overrides it. Callers also get isWide, by which
 * they choose their number of columns.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { theme } from '#/K3VBaseModule/UI/Theme/WebTokens';

/** The letters stay in view above the list; it scrolls up to here. */
const HEADER_HEIGHT = 80;
export const CUISINE_COLUMN_SIZE = { SIZE_2: 2, SIZE_4: 4, SIZE_5: 5 } as const;

/**
 * A plain function, not yet passed to makeStyles, so that webViewStyle can call it and spread the
 * result.
 */
const mobileViewStyle = (colors: Palette) => ({
  content: {
    width: '100%',
    alignSelf: 'center',
    paddingHorizontal: 8,
    paddingVertical: 16,
  } as const,
  grid: { flexDirection: 'row', flexWrap: 'wrap' } as const,

  cuisine: { alignItems: 'center', gap: 8, padding: 12, borderRadius: 12 } as const,
  cuisineImage: { width: 52, height: 52, borderRadius: 26, backgroundColor: colors.smoothDark },
  cuisineText: {
    ...typography('SEMI_BOLD', 15, 20),
    textAlign: 'center',
    textTransform: 'capitalize',
  } as const,

  town: { minHeight: 44, justifyContent: 'center', padding: 8, borderRadius: 8 } as const,
  townText: { ...typography('REGULAR', 15, 20), textTransform: 'capitalize' } as const,

  letterBar: {
    minHeight: HEADER_HEIGHT,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: colors.imageBorder,
    backgroundColor: colors.white,
  } as const,
  letters: { alignItems: 'center', paddingHorizontal: 8 } as const,
  letter: { minWidth: 44, minHeight: 44, justifyContent: 'center', borderRadius: 22 } as const,
  letterText: { ...typography('BOLD', 17), textAlign: 'center' } as const,
  sectionTitle: { ...typography('BLACK', 22), paddingHorizontal: 8, paddingTop: 16 },
  separator: { height: 1, marginTop: 12, marginHorizontal: 8, backgroundColor: colors.imageBorder },

  locationTitle: { ...typography('BLACK', 20, 26), paddingBottom: 8 },
  locationContainer: { minHeight: 44, justifyContent: 'center', borderRadius: 8 } as const,
  locationTxtSpacing: { paddingVertical: 8 },
  locationContainerSpacing: { paddingHorizontal: 16 },
});

/**
 * The outer spread is shallow, so each style changed here spreads its narrow form again; content
 * would otherwise lose its width and alignment. Later keys win: sectionTitle keeps the narrow
 * paddingHorizontal of 8, while its paddingTop goes from 16 to 24.
 */
const webViewStyle = (colors: Palette) => {
  const narrow = mobileViewStyle(colors);
  return {
    ...narrow,
    content: {
      ...narrow.content,
      maxWidth: theme.containerWidth,
      paddingHorizontal: '4%',
      paddingVertical: 32,
    } as const,
    cuisine: { ...narrow.cuisine, padding: 20 },
    cuisineImage: { ...narrow.cuisineImage, width: 90, height: 85, borderRadius: 45 },
    cuisineText: { ...narrow.cuisineText, ...typography('SEMI_BOLD', 17, 22) },
    townText: { ...narrow.townText, ...typography('REGULAR', 16, 22) },
    letters: { ...narrow.letters, flexGrow: 1, justifyContent: 'center', gap: 2 } as const,
    sectionTitle: { ...narrow.sectionTitle, ...typography('BLACK', 26), paddingTop: 24 },
    locationTitle: { ...narrow.locationTitle, ...typography('BLACK', 24, 32) },
  };
};

const useMobileStyles = makeStyles(mobileViewStyle);
const useWebStyles = makeStyles(webViewStyle);

type IndexStyles = ReturnType<typeof useMobileStyles>;

/** The look of the index pages, and of a brand's towns. */
export function useIndexStyles() {
  const { isSmallScreenMode, isTabletPortraitMode } = useScreenModes();
  const isWide = !isSmallScreenMode && !isTabletPortraitMode;
  // Both hooks run on every render, whichever result is used, since React needs the same hooks in
  // the same order when the window changes its size.
  const [mobile, web] = [useMobileStyles(), useWebStyles()];
  // The cast gives callers one type although some values differ in kind, such as a
  // paddingHorizontal of 8 or '4%'. The paddingVertical of content must stay a number in both,
  // because TownIndex adds it to heights.
  return { isWide, styles: (isWide ? web : mobile) as IndexStyles };
}
