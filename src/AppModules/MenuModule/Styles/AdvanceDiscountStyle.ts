/*
 * Builds the looks of the offers from the theme's colours, with a slightly larger offer text on
 * the web, 16 instead of 14. The text takes up the free width while the count beside it does not
 * shrink, so a long offer cannot squeeze the count.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/**
 * Spread into several entries below. Without 'as const' the values would widen to plain strings,
 * which the style types do not accept.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/** The strip of offers, and the dialog that lists them. */
export const useAdvanceDiscountStyle = makeStyles((colors) => ({
  conatainerStyle: {
    ...row,
    width: '100%',
    minHeight: 50,
    paddingLeft: 12,
    paddingRight: 6,
    columnGap: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.greyDark,
    backgroundColor: colors.white,
  },
  /** Of the strip's icon on the wide site. */
  imageStyle: { width: 50, lineHeight: 50 },
  offerTextViewStyle: { flex: 1 },
  offerTextStyle: { ...typography('HEAVY', isWeb() ? 16 : 14, 20), color: colors.textMain },
  countViewStyle: { ...row, flexShrink: 0 },
  countTextStyle: { ...typography('REGULAR', 13, 18), color: colors.textMain },
  offerDescriptionTextStyle: { ...typography('REGULAR', 12, 16), color: colors.textGrey },

  discountBannerContainer: { ...row, columnGap: 20 },
  offerConditionList: { flexDirection: 'row', columnGap: 10, paddingTop: 8 },
  offerConditionText: { ...typography('REGULAR', 13, 20), flex: 1, color: colors.textMain },

  expandableContainerStyle: { paddingHorizontal: 20, paddingVertical: 14 },
  expandedContainerStyle: { ...row, justifyContent: 'space-between' },
  expandedHeaderStyle: { width: '90%' },
  expandedChildStyle: { marginLeft: 50 },
}));
