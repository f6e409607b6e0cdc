import { StyleSheet } from 'react-native';
import { brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

export const ROW_HEIGHT = 50;
/** How much of the window the upright sheet takes. */
export const SHEET_SHARE = 0.85;

/** Of the schedule sheet, its slot picker and its calendar. */
export const useScheduleOrderStyle = makeStyles((colors) => ({
  sheet: { ...sheetSurface(colors), overflow: 'hidden' },
  tall: { height: `${SHEET_SHARE * 100}%` },
  wide: { flexShrink: 1, flexGrow: 1 },
  headerRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
  title: { ...typography('HEAVY', 18), flexShrink: 1 },
  closeButton: {
    ...circle(35),
    backgroundColor: colors.smoothDark,
  },
  body: { flexShrink: 1, flexGrow: 1 },

  tabs: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingBottom: 12 },
  // The badge stands out, and a card around the grid would cut it off.
  grid: { flexWrap: 'wrap', paddingTop: 8 },
  tab: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 58,
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: 10,
  },
  /** As wide as its words, which have an icon beside them. */
  laterTab: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  gridTab: { flexBasis: '45%' },
  wideGridTab: { flexGrow: 0, flexBasis: 'auto', minWidth: 120 },
  chosenTab: { borderColor: colors.primaryColor, backgroundColor: brandTint(colors) },
  tabHead: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  day: { ...typography('MEDIUM', 14), flexShrink: 1 },
  date: { ...typography('REGULAR', 13), color: colors.textGrey },
  chosenDate: { ...typography('BOLD', 13), color: colors.textMain },
  badge: {
    position: 'absolute',
    top: -8,
    right: -6,
    ...circle(22),
    backgroundColor: colors.primaryColor,
  },

  list: { flexShrink: 1, flexGrow: 1 },
  /** The list shrinks with the window, which may be low. */
  wideList: { flexBasis: 300 },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.borderColor,
  },
  time: { ...typography('MEDIUM', 15), flexShrink: 1 },
  chosenTime: typography('BOLD', 15),
  busy: { color: colors.textGrey, opacity: 0.5 },
  note: { ...typography('REGULAR', 13), color: colors.textGrey, padding: 16 },

  calendar: { ...sheetSurface(colors), padding: 16 },
  wideCalendar: { borderRadius: 18 },
}));
