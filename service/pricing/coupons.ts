/*
 * Decides whether a coupon may be used for an order and how much it takes off. couponRefusal runs
 * through the conditions and returns the first that fails as a Refusal, without throwing it;
 * couponWorth checks none of them, so it relies on its caller for that. Both use freeDishes to
 * match the coupon's dishes to the menu by name.
 */
import { Refusal } from '../answers.ts';
import type { CouponSeed } from '../data/coupons.ts';
import type { Item, Menu } from '../data/menus/buildMenu.ts';
import { type Pence, priceText, shareOf, sum, toPence } from './money.ts';
import type { PricedLine } from './priceLines.ts';

const SIGN_IN_FIRST = 4032;
const DOES_NOT_APPLY = 4030;

const refusal = (message: string, code = DOES_NOT_APPLY) => new Refusal(422, code, message);

interface Order {
  readonly menu: Menu;
  readonly subTotal: Pence;
  /** The takeaway's. */
  readonly countryId: number;
  readonly isSignedIn: boolean;
  /** The customer has paid an order with it already. */
  readonly isUsed: boolean;
  readonly isFirst: boolean;
  readonly now: number;
}

/** The dishes that the coupon gives away here, each with how many. */
export const freeDishes = ({ free = {} }: CouponSeed, { items }: Menu) =>
  [...items.values()].flatMap((item) => {
    const quantity = free[item.name];
    return quantity ? [{ item, quantity }] : [];
  });

/** Why a coupon can't be used for an order, or nothing. */
export function couponRefusal(coupon: CouponSeed | undefined, order: Order): Refusal | undefined {
  if (!coupon) return refusal('The coupon code is invalid.');
  // The day is taken in UTC and compared as text, year first; the last day itself still counts.
  const today = new Date(order.now).toISOString().slice(0, 10);
  if (coupon.until && coupon.until < today) {
    return refusal('This coupon has expired.');
  }
  if (coupon.isForCustomers && !order.isSignedIn) {
    return refusal('Please sign in to use this coupon.', SIGN_IN_FIRST);
  }
  if (order.isUsed) return refusal('You have used this coupon already.');
  if (coupon.isForFirstOrder && !order.isFirst) {
    return refusal('This coupon is only for your first order.');
  }
  // A coupon without a lower limit gets 0, which every sub-total reaches.
  const from = toPence(coupon.from ?? 0);
  if (order.subTotal < from) {
    return refusal(`This coupon needs an order of ${priceText(from, order.countryId)} or more.`);
  }
  if (coupon.free && freeDishes(coupon, order.menu).length === 0) {
    return refusal('This takeaway has nothing that the coupon gives away.');
  }
  return undefined;
}

/** Some dishes keep their price whatever the coupon. */
export const takesCoupons = ({ alcohol }: Item) => !alcohol;

/** What the coupon takes off the dishes. */
export function couponWorth(coupon: CouponSeed, menu: Menu, lines: readonly PricedLine[]): Pence {
  const allowed = lines.filter(({ line }) => takesCoupons(line.item));
  const goods = sum(allowed.map(({ total }) => total));
  const gifts = freeDishes(coupon, menu).map(({ item, quantity }) => {
    // Lines marked isSecond don't count as dishes to give away.
    const own = lines.filter(({ line, isSecond }) => line.item.id === item.id && !isSecond);
    const count = own.reduce((total, { line }) => total + line.quantity, 0);
    // With 3 in the basket, 2 given away and a price of 350, this is 2 times 350, so 700. A dish
    // that isn't in the basket is worth 0.
    return Math.min(count, quantity) * (own[0]?.price ?? 0);
  });
  // A fixed amount stops at the price of the dishes that take coupons: 500 off goods of 300 gives
  // 300. The sum of the three parts has no limit here; priceBill takes no more than is left.
  return (
    shareOf(goods, coupon.percent ?? 0) + Math.min(goods, toPence(coupon.amount ?? 0)) + sum(gifts)
  );
}
