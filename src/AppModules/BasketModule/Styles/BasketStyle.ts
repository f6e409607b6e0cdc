import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** The small sections of the basket. */
export const useBasketStyle = makeStyles((colors) => ({
  itemContainerWrapper: {
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: colors.white,
  },

  // Banners; the white of their texts needs this green in both themes
  freeGiftContainerStyle: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: colors.successGreen,
  },
  wideFreeGift: { marginBottom: 12, borderRadius: 6 },
  freeGiftTextStyle: {
    ...typography('REGULAR', 14, 20),
    flexShrink: 1,
    color: colors.defaultWhite,
  },
  iconContainer: {
    width: 24,
    height: 24,
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },

  // What the marks in the list mean
  asteriskContainer: { flexDirection: 'row', columnGap: 4, paddingVertical: 2 },
  asteriskText: { ...typography('REGULAR', 12, 17), color: colors.borderRed },
  asteriskMessage: { ...typography('REGULAR', 12, 17), flexShrink: 1, color: colors.textGrey },

  allergyContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingVertical: 12,
  },
  allergyText: { ...typography('REGULAR', 14, 20), flexShrink: 1, color: colors.textMain },
  wideAllergyText: typography('REGULAR', 16, 22),
  subTitleAllergy: { color: legibleOn(colors.grey, colors.blue) },

  basketOptionRight: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 5,
  },
  basketTipsPriceText: {
    ...typography('BLACK', 14, 20),
    flexShrink: 1,
    textAlign: 'right',
    color: colors.textMain,
  },
}));
