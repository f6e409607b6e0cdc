import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';

/** The cash price, with two decimals and a half going up; 0 without a fraction or a price. */
export function getDualPrice(
  price: LooseNumber | Missing,
  fraction: number | Missing,
): LooseNumber {
  const amount = safeFloatValue(price);
  if (!amount || !fraction) return 0;
  // Cut first: in binary an exact half may lie just below it.
  const cents = Number((amount * (1 - fraction) * 100).toFixed(6));
  return (Math.round(cents) / 100).toFixed(2);
}

/** What a basket costs in the other way: by card when it is paid in cash, else in cash. */
export function getDualPriceFromTotal(
  total: LooseNumber,
  subTotal: LooseNumber | Missing,
  fraction: number,
  isPaidInCash: boolean,
): string {
  const discount = Math.round(Number((safeFloatValue(subTotal) * fraction * 100).toFixed(6))) / 100;
  const other = safeFloatValue(total) + (isPaidInCash ? discount : -discount);
  // Points or a gift card may leave less than the discount.
  return Math.max(0, other).toFixed(2);
}
