import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';

/** What the cards of basket and checkout share. */
export const useCheckoutComponentStyle = makeStyles((colors) => ({
  section: { marginBottom: 15 },
  componentBorderStyle: { borderRadius: 10 },
  cardContainer: {
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  /** The order can't go there. */
  nonDeliverable: { borderColor: colors.yumviaPrimaryColor, backgroundColor: colors.redLight },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  optionSelected: { ...typography('BOLD', 14), color: colors.textMain },
  cardBtn: {
    ...typography('REGULAR', 13),
    textAlign: 'right',
    color: isLandscapeDevice && !isWeb() ? colors.blue : colors.textGrey,
    textDecorationLine: isLandscapeDevice ? 'underline' : 'none',
  },

  scheduleTitleView: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  highlighterIcon: {
    position: 'absolute',
    // At the card's edge, which lies as far out as the card's inner space is wide.
    left: -15,
    width: 3,
    height: 20,
    transform: [{ scaleY: 1.3 }],
    borderTopRightRadius: 7,
    borderBottomRightRadius: 7,
    backgroundColor: colors.primaryColor,
  },
  title: { ...typography('BLACK', 18), color: colors.textMain },

  readyTimeTxt: { ...typography('REGULAR', 11), color: colors.textGrey },
  immdiateTextStyle: {
    ...typography('BOLD', isLandscapeDevice ? 13 : 12),
    color: brandText(colors),
  },
  preOrderRow: { flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  preOrderViewStyle: { borderRadius: 5, paddingHorizontal: 5, backgroundColor: colors.blue },
  preOrderTextStyle: { ...typography('BOLD', 12), color: legibleOn(colors.blue, '#ffffff') },
  preOrderTimeText: { ...typography('REGULAR', 13), color: colors.textGrey },
  preOrderTimeOnMenu: { color: brandText(colors) },
  twoLines: { alignItems: 'center' },
  oneLine: { width: '80%' },
}));
