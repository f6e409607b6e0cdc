/*
 * Builds the looks of the age question from the theme's colours: a default set, and changes to the
 * container for a landscape tablet and a large web screen. ConfirmModal picks most entries by
 * name, but hands the whole object to the prompt's header as well.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Spread after the sheet's surface, so these values win over any padding set there.
 */
const PADDING = { paddingVertical: 12, paddingHorizontal: 10 };

/**
 * The agree button lays confirmBtnText over buttonTxt, so there only the colour changes. Both
 * buttons have flex 1 and share the row equally, and the title may shrink so that a long one
 * leaves room for the close button.
 */
export const useConfirmModalStyles = makeResponsiveStyles((colors) => ({
  defaultStyle: {
    promptContainer: { ...sheetSurface(colors), ...PADDING },
    headerRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
    title: {
      flexShrink: 1,
      ...typography('BOLD', 18),
      color: colors.textMain,
    },
    desc: {
      ...typography('REGULAR', 15),
      color: colors.textGrey,
      textAlign: 'left',
      marginRight: 20,
      marginVertical: 10,
    },
    closeIconStyle: {
      width: 40,
      height: 40,
      margin: 5,
      borderRadius: 45,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.grey,
    },
    footer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: 20,
    },
    cancelButton: { flex: 1, borderWidth: 2, backgroundColor: colors.transparent },
    acceptButton: { flex: 1, backgroundColor: colors.primaryColor, marginHorizontal: 10 },
    buttonTxt: {
      color: brandText(colors),
      ...typography('BOLD', 14),
      letterSpacing: 1,
      textTransform: 'uppercase',
    },
    confirmBtnText: { color: colors.buttonTextColor, textTransform: 'uppercase' },
  },
  // In a wide window the frame's box is the surface.
  tabletLandscapeStyle: { promptContainer: PADDING },
  webLargeScreenStyle: {
    promptContainer: { backgroundColor: colors.white, padding: 16, borderRadius: 12 },
  },
}));
