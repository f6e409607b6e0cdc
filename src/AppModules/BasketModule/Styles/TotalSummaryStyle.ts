/*
 * Styles a bill as a white rounded box of rows, each with a label at the left and an amount at the
 * right. Regular rows share one text style, while the subtotal and total bring heavier ones.
 * Entries such as flush, shrinking and paidStyle only adjust another style.
 */
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** A bill: of the basket, and of an order behind a pay link. */
export const useTotalSummaryStyle = makeStyles((colors) => {
  // Tabular figures give digits equal width, so amounts line up from row to row. The subtotal and
  // total don't spread this style and must set it themselves.
  const row = { ...typography('REGULAR', 14, 20), fontVariant: ['tabular-nums'] } as const;
  // The greens are made legible against white, the background of billingWrapper; a new background
  // there needs the same change in them. flush drops only the side padding and leaves the 10 above
  // and below.
  return {
    rootStyle: { rowGap: 10 },
    title: { ...typography('BLACK', 18, 24), color: colors.textMain },
    billingWrapper: { padding: 10, rowGap: 8, borderRadius: 8, backgroundColor: colors.white },
    /** On a ground that is white itself. */
    flush: { paddingHorizontal: 0 },
    priceSummaryContainer: { rowGap: 6 },
    priceSummaryStyle: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 },
    /** The label; it wraps and leaves the amount whole. */
    shrinking: { flexShrink: 1 },
    labelStyle: { ...row, color: colors.textMain },
    labelGreenStyle: { ...row, color: legibleOn(colors.white, colors.green) },
    subTotalStyle: {
      ...typography('BOLD', 14, 20),
      fontVariant: ['tabular-nums'],
      color: colors.textMain,
    },
    totalStyle: {
      ...typography('BLACK', 16, 22),
      fontVariant: ['tabular-nums'],
      color: colors.textMain,
    },
    chargesLink: { flexDirection: 'row', alignItems: 'center', marginRight: 'auto' },
    chargesText: { ...typography('REGULAR', 13, 22), color: colors.textGrey },
    paidStyle: { color: legibleOn(colors.white, colors.successGreen) },
    totalIncludedStyle: { textTransform: 'capitalize' },
    taxExemptMessageStyle: {
      ...typography('REGULAR', 13, 18),
      fontStyle: 'italic',
      color: colors.textGrey,
    },
    marginHorizontalStyle: {
      marginTop: 15,
      marginBottom: 10,
      borderTopWidth: 1,
      borderStyle: 'dashed',
      borderColor: colors.borderColor,
    },
  };
});
