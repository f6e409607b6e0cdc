/*
 * Keeps the look of the refund blocks in one place, built from the theme's colours.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/**
 * `besideAmount` holds the names to 80% of the row, which leaves room for the amount. `heading`
 * and `names` can shrink, so long text wraps instead of pushing its neighbour out.
 */
export const useRefundStyles = makeStyles((colors) => ({
  container: { margin: 10, rowGap: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
  heading: { ...typography('BOLD', 16), flexShrink: 1, color: colors.textMain },
  date: { ...typography('REGULAR', 10), color: colors.textGrey },
  reason: { ...typography('REGULAR', 13), color: colors.textMain },
  names: { ...typography('REGULAR', 10), flexShrink: 1, color: colors.textGrey },
  besideAmount: { width: '80%' },
  amount: { ...typography('REGULAR', 14), color: colors.textMain },
  message: { ...typography('REGULAR', 12), color: colors.black },
  divider: { height: 5, backgroundColor: colors.smoothDark },
}));
