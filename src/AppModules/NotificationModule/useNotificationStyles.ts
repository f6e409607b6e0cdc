import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

const COLUMN = 760;
const RADIUS = 12;

/** The inbox, its rows, and the switch above them. */
export const useNotificationStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  column: { flex: 1, width: '100%', maxWidth: COLUMN, alignSelf: 'center' },
  heading: {
    paddingTop: 32,
    paddingBottom: 8,
    paddingHorizontal: 16,
    fontFamily: FONT_FAMILY.BOLD,
    fontSize: setFont(28),
    color: colors.textMain,
  },
  list: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 32 },
  more: { paddingVertical: 16 },

  swipeRow: { marginBottom: 10, borderRadius: RADIUS },
  row: {
    borderRadius: RADIUS,
    borderWidth: 1,
    borderColor: colors.whiteSmoke,
    backgroundColor: colors.white,
  },
  rowContent: { borderRadius: RADIUS, flexDirection: 'row', gap: 12, padding: 14 },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.lightPrimaryRed,
  },
  rowTexts: { flex: 1, gap: 4 },
  rowTop: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 8,
  },
  rowTitle: {
    maxWidth: '70%',
    flexShrink: 1,
    fontFamily: FONT_FAMILY.BOLD,
    fontSize: setFont(16),
    color: colors.black,
  },
  rowDate: { fontFamily: FONT_FAMILY.REGULAR, fontSize: setFont(12), color: colors.textGrey },
  /** Clear of the delete button in the corner. */
  rowMessage: {
    minHeight: setFont(24),
    paddingRight: 32,
    fontFamily: FONT_FAMILY.REGULAR,
    fontSize: setFont(14),
    lineHeight: setFont(20),
    color: colors.black,
  },
  rowDelete: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS,
  },

  /** Smaller than the row, so that no red shines around its corners. */
  hiddenRow: {
    flex: 1,
    alignItems: 'flex-end',
    margin: 1,
    marginLeft: 60,
    borderRadius: RADIUS,
    backgroundColor: colors.red,
  },
  hiddenButton: { flex: 1, width: 100, alignItems: 'center', justifyContent: 'center' },
  hiddenText: {
    fontFamily: FONT_FAMILY.BOLD,
    fontSize: setFont(14),
    color: colors.defaultWhite,
  },

  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  noticeBadge: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: colors.white,
  },
  noticeText: {
    maxWidth: 320,
    fontFamily: FONT_FAMILY.REGULAR,
    fontSize: setFont(16),
    lineHeight: setFont(24),
    textAlign: 'center',
    color: colors.textGrey,
  },
  noticeButton: {
    minWidth: 180,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    paddingHorizontal: 28,
    borderRadius: 24,
    backgroundColor: colors.primaryColor,
  },
  noticeButtonText: {
    fontFamily: FONT_FAMILY.BOLD,
    fontSize: setFont(14),
    letterSpacing: 0.5,
    color: colors.buttonTextColor,
  },

  clearAll: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  clearAllText: { fontFamily: FONT_FAMILY.SEMI_BOLD, fontSize: setFont(14), color: colors.blue },

  notificationSwitchContainer: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    backgroundColor: colors.yellowLight,
  },
  notificationSwitchHeaderText: { fontFamily: FONT_FAMILY.BOLD },
}));
