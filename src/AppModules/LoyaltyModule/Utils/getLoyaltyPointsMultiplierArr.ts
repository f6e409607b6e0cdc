/*
 * Builds the label and value rows that explain an order's points. Only the first two rows take in
 * numbers; the rest are fixed texts, and nothing is calculated here.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** How an order's points come about, line by line; the service works out the points themselves. */
export function getLoyaltyPointsMultiplierArr(orderAmount: LooseNumber, basePoints: LooseNumber) {
  const { LOYALTY_BREAKPOINTS: texts, formatString: fill } = LOCALIZATION_STRINGS;
  const fixed = ({ LABEL, VALUE }: { readonly LABEL: string; readonly VALUE: string }) => ({
    label: LABEL,
    value: VALUE,
  });
  // The rows appear in this order, from the order's amount to the total earned.
  return [
    { label: texts.ORDER_AMOUNT.LABEL, value: fill(texts.ORDER_AMOUNT.VALUE, orderAmount) },
    {
      label: fill(texts.BASE_POINTS.LABEL, basePoints),
      value: fill(texts.BASE_POINTS.VALUE, orderAmount),
    },
    fixed(texts.STARTER_TIER_BONUS),
    fixed(texts.SPECIAL_DAY_BONUS),
    fixed(texts.TOTAL_MULTIPLIER),
    fixed(texts.TOTAL_EARN_POINTS),
  ];
}
