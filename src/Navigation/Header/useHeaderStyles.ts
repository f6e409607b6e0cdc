import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';

/** Shared by the header, its menu and the buttons that screens put into it. */
export const useHeaderStyles = makeStyles((colors) => ({
  container: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.white },
  elevationContainer: { boxShadow: '0 1px 5px rgba(0,0,0,0.12)', zIndex: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minWidth: 0,
  },
  leftContainer: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, minWidth: 0 },
  rightContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  backButton: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    minWidth: 44,
    minHeight: 44,
    gap: 12,
    paddingHorizontal: 12,
  },
  title: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.BOLD,
    fontSize: setFont(16),
    color: colors.textMain,
  },
  headerRightButton: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  badge: {
    position: 'absolute',
    top: -7,
    right: -4,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.yumviaPrimaryColor,
  },
  badgeText: { fontFamily: FONT_FAMILY.BOLD, fontSize: 7, color: colors.defaultWhite },
}));
