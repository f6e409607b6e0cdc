/*
 * Gives the merge screen and its parts one set of styles, built from the colours of the theme. The
 * styles of the consent sheet stand apart in a function and are spread into the rest, so one hook
 * serves all the parts.
 */
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { dialogSurface, sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Shared by the screen's frame and the consent box, so that in wide layouts the box is never wider
 * than the frame may be.
 */
const WIDTH = 565;

/**
 * Built outside makeStyles, so TypeScript has no style type to check the literals against here;
 * without "as const" a value such as 'row' would widen to string and no longer fit. The box fills
 * its place up to the limit: 400 wide in a space of 400, 565 in one of 1200.
 */
const consentSheet = (colors: Palette) => ({
  sheetPlace: { justifyContent: 'flex-end', margin: 0 } as const,
  sheet: { ...sheetSurface(colors), padding: 20, paddingBottom: 32 },
  box: {
    ...dialogSurface(colors),
    width: '100%' as const,
    maxWidth: WIDTH,
    alignSelf: 'center' as const,
    padding: 24,
    borderRadius: 10,
  },
  sheetHeader: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 } as const,
  sheetTitle: { ...typography('BOLD', 22), flex: 1, color: colors.textMain },
  close: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' } as const,
  sheetText: { ...typography('REGULAR', 14, 21), color: colors.textMain },
  sheetHeading: { ...typography('SEMI_BOLD', 15), marginVertical: 12, color: colors.textMain },
  point: { flexDirection: 'row', marginBottom: 8 } as const,
});

/**
 * The link is fitted to greyDark because that is the background of info; change both together.
 * With rows at least 48 high, wideList holds four (192) within its 230, and a fifth (240) makes it
 * scroll.
 */
export const useMergeStyles = makeStyles((colors) => ({
  ...consentSheet(colors),
  /** In wide layouts. */
  frame: { width: WIDTH, maxWidth: '100%', maxHeight: '100%' },
  page: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.white },
  info: {
    margin: 16,
    padding: 16,
    gap: 8,
    alignItems: 'flex-start',
    borderRadius: 8,
    backgroundColor: colors.greyDark,
  },
  wideInfo: { alignItems: 'center' },
  infoText: { ...typography('REGULAR', 14, 21), color: colors.textMain },
  wideInfoText: { textAlign: 'center' },
  phone: typography('BOLD', 14, 21),
  consentLink: { paddingVertical: 4 },
  link: {
    ...typography('REGULAR', 14),
    textDecorationLine: 'underline',
    color: legibleOn(colors.greyDark, colors.blue),
  },
  list: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 16 },
  wideList: { maxHeight: 230 },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  accountText: { ...typography('REGULAR', 15), flex: 1, color: colors.textMain },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
  keepApart: { borderWidth: 1, borderColor: colors.borderRed },
  keepApartText: { color: colors.borderRed },
  mergeText: { color: colors.defaultWhite },
}));
