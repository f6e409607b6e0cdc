import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** What the page of an order under way and its blocks share. */
export const useOrderStatusStyles = makeStyles((colors) => ({
  orderIdLabelStyle: { ...typography('REGULAR', 14), color: colors.black },
  orderIdStyle: { ...typography('MEDIUM', 14), color: colors.blue },
  totalText: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  paymentTypeSpacing: {
    ...typography('REGULAR', 12),
    flexShrink: 1,
    paddingLeft: 10,
    color: colors.textGrey,
  },
  totalAmtText: { ...typography('MEDIUM', 16), color: colors.black },
}));
