import { brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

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
    backgroundColor: brandTint(colors),
  },
  offerTextViewStyle: { flex: 1 },
  offerTextStyle: { ...typography('HEAVY', 14, 20), color: colors.textMain },
  countViewStyle: { ...row, flexShrink: 0 },
  countTextStyle: { ...typography('REGULAR', 13, 18), color: colors.textMain },
  offerDescriptionTextStyle: { ...typography('REGULAR', 12, 16), color: colors.textGrey },

  discountBannerContainer: { ...row, columnGap: 12 },
  offerConditionList: { flexDirection: 'row', columnGap: 10, paddingTop: 8 },
  offerConditionText: { ...typography('REGULAR', 13, 20), flex: 1, color: colors.textMain },

  expandableContainerStyle: { paddingHorizontal: 20, paddingVertical: 14 },
  expandedContainerStyle: { ...row, justifyContent: 'space-between' },
  expandedHeaderStyle: { width: '90%' },
  expandedChildStyle: { marginLeft: 42 },
}));
