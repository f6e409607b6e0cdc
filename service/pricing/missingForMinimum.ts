import { type Pence, toPence } from './money.ts';
import type { PricedCart } from './priceCart.ts';

/** Each discount is rounded for itself. */
const HALF_PENNY = 0.5;

/**
 * What has to be added for a takeaway that measures what is paid, charges and all: what comes off by
 * percent comes off the dishes added too, and a discount may begin to hold with them.
 */
function missingOfTotal({ bill, coupon, minimumOrder, mostPercentOff }: PricedCart, paid: Pence) {
  const byCoupon = coupon?.percent ?? 0;
  const byCash = bill.cashDiscount && (bill.cashDiscount + HALF_PENNY) / bill.subTotal;
  const off = (mostPercentOff + byCoupon) / 100 + byCash;
  const offNow = bill.onlineDiscount + bill.cashDiscount + bill.couponDiscount;
  // A coupon of 5.00 takes no more off than the dishes cost, until there are more of them.
  const fixedOff = byCoupon ? 0 : Math.max(toPence(coupon?.amount ?? 0), bill.couponDiscount);
  const besideDishes = paid + offNow - fixedOff - bill.subTotal;
  const needed = (minimumOrder + 2 * HALF_PENNY - besideDishes) / (1 - Math.min(off, 0.9));
  return Math.ceil(needed) - bill.subTotal;
}

/** What the basket lacks of the minimum order; 0 when nothing. Whoever adds so much has enough. */
export function missingForMinimum(priced: PricedCart): Pence {
  const { bill, minimumOrder, takeaway } = priced;
  const isMeasuredBefore =
    bill.redeemed > 0 || (takeaway.min_order_toggle && bill.fromGiftCard === 0);
  if (isMeasuredBefore) return Math.max(0, minimumOrder - bill.subTotal);
  const paid = bill.total + bill.fromGiftCard;
  return paid < minimumOrder ? missingOfTotal(priced, paid) : 0;
}
