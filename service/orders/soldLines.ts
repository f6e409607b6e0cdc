import type { BasketAddOn, BasketLine } from '#/AppModules/BasketModule/BasketModels';
import { type Pence, sum, toPence } from '../pricing/money.ts';
import type { PlacedOrder } from '../state/orders.ts';

/** What add-ons were sold for, with one of their dish. */
export const addOnsPrice = (addOns: readonly BasketAddOn[]): Pence =>
  sum(addOns.map(({ price, quantity }) => toPence(Number(price ?? 0)) * Number(quantity ?? 1)));

/** What one of a line was sold for, whatever the menu says today. */
export const eachPrice = ({ price, addons }: BasketLine): Pence =>
  toPence(Number(price ?? 0)) + addOnsPrice(addons ?? []);

/** What the takeaway and its coupons took off; points and gift cards are the customer's own money. */
export const savingsOn = ({ bill }: PlacedOrder) =>
  sum([
    bill.onlineDiscount,
    bill.collectionDiscount,
    bill.couponDiscount,
    bill.cashDiscount,
    ...bill.deals.map(({ saving }) => saving),
  ]);

/** Of a price on the order's lines, what was paid after all that was taken off. */
export const paidShare = (order: PlacedOrder, price: Pence): Pence =>
  price === 0 ? 0 : Math.round(price * (1 - savingsOn(order) / order.bill.subTotal));
