import { StyleSheet } from 'react-native';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** Shared by the header, its menu and the buttons that screens put into it. */
export const useHeaderStyles = makeStyles((colors) => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  elevationContainer: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.shadowGrey,
    boxShadow: '0 1px 5px rgba(0,0,0,0.08)',
    zIndex: 1,
  },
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
  logoLink: { minHeight: 44, justifyContent: 'center', marginHorizontal: 16, borderRadius: 4 },
  namedLogo: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  portalLogo: { width: 130, height: 40 },
  logoText: { ...typography('BLACK', 24), letterSpacing: -0.3, color: brandText(colors) },
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    minHeight: 44,
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: colors.grey,
  },
  addressText: {
    flexShrink: 1,
    ...typography('SEMI_BOLD', 14),
    color: colors.textMain,
  },
  title: {
    flexShrink: 1,
    ...typography('BOLD', 16),
    color: colors.textMain,
  },
  menu: { flex: 1, marginLeft: 8 },
  // Room for badges and for the ring of keyboard focus, which a scrolling row would cut off.
  chips: {
    // Growing, it would be measured as wide as its room.
    marginLeft: 'auto',
    alignItems: 'center',
    paddingVertical: 7,
    paddingRight: 12,
  },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    marginLeft: 4,
    // On the site the part that lights up under the pointer keeps the distance.
    paddingHorizontal: isWeb() ? 0 : 12,
    borderRadius: 22,
  },
  chipContent: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chipText: { ...typography('REGULAR', 14) },
  selectedChipText: { ...typography('SEMI_BOLD') },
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
  badgeText: { ...typography('BOLD'), fontSize: 7, color: colors.defaultWhite },
}));
