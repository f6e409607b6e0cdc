import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** What only the basket's screen draws. */
export const useBasketScreenStyle = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  // A wide one scrolls as a whole.
  page: { flexGrow: 1 },

  // The card's content fills what its footer leaves, and scrolls in it
  frame: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  scroll: { flexGrow: 1, flexShrink: 1 },
  sections: { paddingHorizontal: 10, paddingTop: 12, paddingBottom: 16, rowGap: 12 },
  wideSections: { paddingHorizontal: 16, paddingBottom: 16, rowGap: 12 },
  footer: { padding: 0 },
  // In view wherever the basket is scrolled to, since the button that pays needn't name it.
  total: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: colors.borderColor,
  },
  bar: { paddingHorizontal: 12, paddingTop: 12 },
  facts: { paddingHorizontal: 4, paddingBottom: 10, rowGap: 2 },
  time: { ...typography('BOLD', 14, 20), color: colors.textMain },
  place: { ...typography('REGULAR', 13, 18), color: colors.textMain },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  checkout: { minHeight: 57.5, flex: 1 },
  checkoutText: { ...typography('BOLD', 17), color: colors.buttonTextColor },
  card: { backgroundColor: colors.white },
  headerTotal: { paddingHorizontal: 12 },

  heading: {
    ...typography('BOLD', 20, 28),
    paddingHorizontal: 16,
    paddingVertical: 12,
    color: colors.textMain,
  },
  back: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44, padding: 12 },
  backText: { ...typography('SEMI_BOLD', 14), color: colors.textMain },

  // Banners
  error: { borderWidth: 1, borderColor: colors.borderRed, backgroundColor: colors.redLight },
  warning: {
    borderWidth: 1,
    borderColor: colors.yellow,
    borderRadius: 6,
    backgroundColor: colors.yellowLight,
  },
  offer: { backgroundColor: colors.greenLight },
  rounded: { marginBottom: 0, borderRadius: 8 },
  bannerText: { color: colors.textMain },
  closed: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: colors.grey,
  },
  closedText: { ...typography('REGULAR', 14, 20), flexShrink: 1, color: colors.textMain },
  deal: { padding: 12, borderRadius: 8, backgroundColor: colors.yellowLight },
  dealText: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  dealLink: {
    ...typography('SEMI_BOLD', 14, 20),
    color: legibleOn(colors.yellowLight, colors.blue),
  },

  // Rows that open something
  option: { flexDirection: 'row', alignItems: 'center', columnGap: 10, minHeight: 48 },
  // Close together, so that the dishes are in view; what is pressed stands out by some points.
  paymentOption: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    height: 37,
  },
  // The gift card's confetti falls over the whole basket, not only over these rows.
  paymentRows: { position: 'static' },
  belowCoupon: { marginTop: 5 },
  optionPress: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    minHeight: 44,
  },
  optionTexts: { flexShrink: 1 },
  optionTitle: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  optionText: { ...typography('REGULAR', 13, 18), color: colors.textGrey },
  boldTitle: { ...typography('BOLD', 14, 20) },

  // Dialogs
  wideNotice: { maxWidth: 500 },
  wideAllergy: { maxWidth: 600 },
  allergyText: {
    ...typography('REGULAR', 14, 21),
    marginVertical: 16,
    textAlign: 'center',
    color: colors.textMain,
  },
  phone: { color: legibleOn(colors.white, colors.blue), textDecorationLine: 'underline' },

  leaveGroup: { padding: 12, backgroundColor: colors.white },
  confetti: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 10,
    pointerEvents: 'none',
  },
}));
