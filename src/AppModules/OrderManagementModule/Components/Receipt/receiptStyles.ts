/*
 * Holds the text and layout styles shared by the parts of a receipt, such as its bill, total,
 * notices and footer. They are built from the theme's colours, and a change here shows in each
 * part that uses the style.
 */
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** What the parts of a receipt share. */
export const useReceiptStyles = makeStyles((colors) => {
  // Tabular figures give all digits the same width, so amounts in rows below each other line up.
  // Spread into the styles that show prices; `as const` keeps the literal type that the style
  // expects.
  const amount = { fontVariant: ['tabular-nums'] } as const;
  // In the styles that spread `typography`, the further keys come after it, so they win over a key
  // of the same name. `paidText` takes the room left beside its label and aligns right, so a long
  // payment text wraps there.
  return {
    row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 },
    /** The label; it wraps and leaves the amount whole. */
    label: { flexShrink: 1 },
    divider: { marginVertical: 12, backgroundColor: colors.smoothDark },
    thickDivider: {
      height: 5,
      marginBottom: 16,
      borderRadius: 3,
      backgroundColor: colors.smoothDark,
    },

    // The bill
    bill: { rowGap: 8 },
    heading: {
      ...typography('SEMI_BOLD', 14, 20),
      textTransform: 'uppercase',
      color: colors.textMain,
    },
    first: { ...typography('REGULAR', 15, 21), ...amount, color: colors.textMain },
    other: { ...typography('REGULAR', 14, 20), ...amount, color: colors.textGrey },
    green: {
      ...typography('REGULAR', 14, 20),
      ...amount,
      color: legibleOn(colors.white, colors.green),
    },
    note: { ...typography('REGULAR', 12, 17), fontStyle: 'italic', color: colors.textGrey },
    total: { ...typography('BLACK', 18, 25), ...amount, color: colors.textMain },
    tax: { ...typography('REGULAR', 12, 17), color: colors.textGrey },
    paid: {
      marginTop: 12,
      paddingHorizontal: 12,
      paddingVertical: 10,
      borderRadius: 8,
      backgroundColor: colors.greyDark,
    },
    paidText: { flex: 1, textAlign: 'right' },

    text: { ...typography('REGULAR', 14, 20), color: colors.textMain },
    largeText: { ...typography('REGULAR', 16, 23), color: colors.textMain },
    bold: { ...typography('BOLD', 14, 20), color: colors.textMain },
    grey: { ...typography('REGULAR', 14, 20), color: colors.textGrey },
  };
});
