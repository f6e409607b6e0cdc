/*
 * Builds the one set of styles that the screens of an event order share, out of the theme's
 * colours. What several styles have in common is declared first and spread into them: the page's
 * column, the white card and the text of a date. In a spread the later key wins, so a style's own
 * values must stand after it to take effect. The takeaway's primaryColor fills the page, and the
 * cards bring their own background.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * Shared by the cards, the logo's frame and the single rounded corner of poweredBy, so that they
 * change together.
 */
const RADIUS = 12;

/**
 * Fills a narrow window and stays centred in a wide one: 400 gives a column of 400, while 1000
 * gives 767 with about 116 free on each side. The padding counts within the width, which leaves at
 * most 737 for the content.
 */
const column = {
  width: '100%',
  maxWidth: 767,
  alignSelf: 'center',
  paddingHorizontal: 15,
} as const;

/** For the screens of an event order. */
export const useEventOrderStyle = makeStyles((colors) => {
  const card = { backgroundColor: colors.white, borderRadius: RADIUS };
  // Worked out against white because the icon and text that use it lie on a white card; another
  // card colour needs another background here.
  const warning = legibleOn(colors.white, colors.orange);
  // Holds no font, as the three lines differ there: 12, 32 and 18. The const assertion keeps
  // 'center' and 'uppercase' as literals, which the style types ask for.
  const dateLine = {
    color: colors.textMain,
    textAlign: 'center',
    textTransform: 'uppercase',
  } as const;
  // The names dayText, dateText and monthText go with the entries of datePattern and must change
  // with them. Of choiceCard's 400 the padding takes 30 and the tables at most 310, which leaves
  // 60 for the heading and its margin.
  return {
    page: { flex: 1, backgroundColor: colors.primaryColor },
    topRow: { ...column, height: 65, justifyContent: 'center' },
    backArrow: {
      ...circle(35),
      backgroundColor: colors.white,
    },
    content: { ...column, flex: 1 },
    // The mark's colours don't show on the takeaway's.
    poweredBy: {
      position: 'absolute',
      right: 0,
      paddingHorizontal: 10,
      borderTopLeftRadius: RADIUS,
      backgroundColor: colors.white,
      pointerEvents: 'none',
    },
    poweredByPicture: { width: 100, height: 60 },

    list: { ...column, paddingTop: 65, paddingBottom: 65 },
    logoView: {
      alignSelf: 'center',
      marginBottom: 15,
      // Frames a square logo evenly.
      paddingVertical: 5,
      borderRadius: RADIUS,
      backgroundColor: colors.defaultBlack,
    },
    logo: { width: 85, height: 75 },
    eventRow: { marginBottom: 15 },

    eventCard: { ...card, flexDirection: 'row', overflow: 'hidden' },
    eventLeft: {
      width: 90,
      paddingVertical: 15,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.grey,
    },
    dayText: { ...dateLine, ...typography('REGULAR', 12) },
    dateText: { ...dateLine, ...typography('BOLD', 32) },
    monthText: { ...dateLine, ...typography('REGULAR', 18) },
    eventRight: { flex: 1, padding: 15, gap: 8, alignItems: 'center', justifyContent: 'center' },
    eventName: { ...typography('BOLD', 16), color: colors.textMain, textAlign: 'center' },
    eventTimeRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    clockIcon: { color: colors.textGrey },
    eventTime: { ...typography('REGULAR', 14), color: colors.textGrey },
    warningIcon: { color: warning },
    eventButton: { height: 32, paddingHorizontal: 20, width: 'auto' },
    warningText: { ...typography('BOLD', 13), color: warning, flexShrink: 1 },

    // Where the window is lower, its list scrolls.
    choiceCard: { ...card, flexShrink: 1, maxHeight: 400, padding: 15 },
    heading: {
      ...typography('BOLD', 16),
      color: colors.textMain,
      textAlign: 'center',
      marginBottom: 15,
    },
    tables: { maxHeight: 310 },
    leaveButton: { height: 40, marginTop: 15, backgroundColor: colors.white },
    leaveText: { color: colors.textMain },

    slotField: {
      height: 40,
      marginTop: 8,
      paddingHorizontal: 10,
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 5,
      borderColor: colors.borderColor,
    },
    slotLabel: {
      ...typography('REGULAR', 12),
      position: 'absolute',
      top: -9,
      left: 8,
      paddingHorizontal: 4,
      color: colors.textGrey,
      backgroundColor: colors.white,
    },
    slotText: { ...typography('REGULAR', 14), color: colors.textMain },
    chosenSlot: { color: brandText(colors) },
    confirmButton: { height: 40, marginTop: 15 },
  };
});
