/*
 * Styles shared by the free items list and its rows, with a default layout and one wide layout for
 * tablets held either way. The wide layout names only what differs, a taller title row and a
 * slightly larger note.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const useFreeItemsStyle = makeResponsiveStyles((colors) => {
  // The const assertion keeps 'row' and 'center' as literal types; in a separate object they would
  // widen to string and no longer fit a style.
  const titleRow = { flexDirection: 'row', alignItems: 'center', columnGap: 8 } as const;
  // Text colours are picked to be legible on white, the screen's background. Change that
  // background and the first argument must change with it.
  const remaining = { color: legibleOn(colors.white, colors.successGreen) };
  const wide = {
    titleRow: { ...titleRow, minHeight: 50 },
    remaining: { ...typography('REGULAR', 13, 18), ...remaining },
  };
  // The list also reads the colour of warningText for its icon, so it must stay there. Rows apply
  // notAvailable after remaining, and the later colour wins.
  return {
    defaultStyle: {
      screen: { flex: 1, padding: 12, rowGap: 6, backgroundColor: colors.white },
      warning: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
      warningText: {
        ...typography('REGULAR', 13, 18),
        flexShrink: 1,
        color: legibleOn(colors.white, colors.orange),
      },
      titleRow: { ...titleRow, minHeight: 30 },
      title: { ...typography('BOLD', 16, 22), flexShrink: 1, color: colors.textMain },

      row: {
        flexDirection: 'row',
        alignItems: 'center',
        columnGap: 12,
        minHeight: 64,
        paddingVertical: 12,
        borderBottomWidth: 1,
        borderBottomColor: colors.shadowGrey,
      },
      words: { flex: 1, rowGap: 2 },
      name: { ...typography('SEMI_BOLD', 15, 20), color: colors.textMain },
      description: { ...typography('REGULAR', 13, 18), color: colors.textGrey },
      remaining: { ...typography('REGULAR', 12, 17), ...remaining },
      notAvailable: { color: legibleOn(colors.white, colors.yumviaPrimaryColor) },
      buttons: { flexDirection: 'row', columnGap: 8 },
      button: {
        minHeight: 36,
        justifyContent: 'center',
        paddingHorizontal: 12,
        borderWidth: 1,
        borderRadius: 6,
        borderColor: brandText(colors),
      },
      buttonText: { ...typography('SEMI_BOLD', 13), color: brandText(colors) },
      faded: { opacity: 0.5 },
    },
    tabletPortraitStyle: wide,
    tabletLandscapeStyle: wide,
  };
});
