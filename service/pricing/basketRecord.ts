/*
 * Puts a priced cart into the shape that the apps read. The amounts were settled in the bill, so
 * the code here only labels them, writes them as text and decides which rows appear. cartAnswer
 * wraps the result for a change of the cart and builds the basket only on request. The lines, the
 * comments and the troubles come from helpers that read the same priced cart.
 */
import type {
  BasketRecord,
  BasketUpdateAnswer,
  CartDiscount,
  CouponRow,
  PriceRow,
} from '#/AppModules/BasketModule/BasketModels';
import { countryOf } from '../data/countries.ts';
import { basketLines, freeItems } from './basketLines.ts';
import { troubleOf } from './basketTrouble.ts';
import { commentsOf } from './commentsOf.ts';
import { asText, type Pence } from './money.ts';
import type { PricedCart } from './priceCart.ts';

/**
 * Sent as the coupon row's message_code when the coupon lifts the tax.
 */
const TAX_EXEMPT = 3301;

export const row = (label: string, amount: Pence): PriceRow => ({ label, value: asText(amount) });

/** Rows that cost and save nothing stay out of the bill. */
const rowIf = (label: string, amount: Pence) => (amount > 0 ? row(label, amount) : undefined);

/**
 * The message keeps its marks unfilled, and the values for them travel beside it in placeholder
 * and message_value. The amount is what the bill really took off, which can be less than the
 * percentage in the label when earlier discounts left too little.
 */
function couponRow({ coupon, bill }: PricedCart): CouponRow | undefined {
  if (!coupon) return undefined;
  const { code, percent, isTaxExempt } = coupon;
  return {
    ...row(percent ? `Coupon ${percent}%` : 'Coupon', bill.couponDiscount),
    message: percent ? 'Coupon <placeholder> (<message_value>%)' : 'Coupon <placeholder>',
    placeholder: code,
    message_value: percent,
    message_code: isTaxExempt ? TAX_EXEMPT : undefined,
  };
}

/**
 * A deal that is still incomplete keeps its row with a saving of 0.00, as deal_applied tells the
 * two apart. The cash discount has no such state and appears only above 0.
 */
function discountRows({ bill }: PricedCart): CartDiscount[] {
  const deals = bill.deals.map(
    ({ id, name, isComplete, saving }): CartDiscount => ({
      ...row(name, saving),
      deal_item_id: id,
      deal_applied: isComplete,
    }),
  );
  return bill.cashDiscount > 0 ? [...deals, row('Cash Discount', bill.cashDiscount)] : deals;
}

/** The basket as the apps read it. */
export function basketRecord(priced: PricedCart): BasketRecord {
  const { cart, takeaway, lines, bill, coupon, earnsGift } = priced;
  // An empty cart ends here, without totals, troubles or a minimum to miss.
  if (lines.length === 0) return { data: [], pre_order_time: cart.slot ?? undefined };
  const { tax } = cart.store.bill ?? {};
  // A store that isn't busy falls back to 0 extra minutes and no reason. With 15 extra minutes and
  // a collection time of 20, the preparation time becomes "35".
  const [extraMinutes, reason] = cart.store.checkout?.isBusy ?? [0];
  // Delivery has a row even when it costs 0.00, as long as the order is delivered; most other
  // charges vanish at 0.
  return {
    item: basketLines(priced),
    sub_total: row('Sub Total', bill.subTotal),
    vat: tax && rowIf(tax.name === 'vat' ? 'VAT' : 'GST', bill.tax),
    delivery_charge: priced.delivery && row('Delivery Charge', bill.delivery),
    carry_bag: rowIf('Carrier Bag', bill.bag),
    restaurant_service_charge: rowIf('Restaurant Charge', bill.service),
    admin_fee: rowIf('Service Charge', bill.admin),
    surcharge: rowIf('Surcharge', bill.surcharge),
    charges: Object.entries(bill.others).map(([label, amount]) => row(label, amount)),
    online_discount: rowIf('Online Discount', bill.onlineDiscount),
    collection_discount: rowIf('Collection Discount', bill.collectionDiscount),
    coupon: couponRow(priced),
    coupon_code: coupon?.code ?? '',
    universal_coupon: coupon?.isUniversal ?? false,
    free_items: freeItems(priced),
    free_gift: earnsGift,
    cart_discounts: discountRows(priced),
    redeem: bill.redeemed > 0,
    redeem_amount: rowIf('Points Redeemed', bill.redeemed),
    driver_tip:
      bill.tip > 0
        ? {
            ...row('Tip', bill.tip),
            percent: cart.tip && 'percent' in cart.tip ? cart.tip.percent : 0,
          }
        : undefined,
    card_service_fee: rowIf('Card Fee', bill.cardFee),
    gift_card: rowIf('Gift Card', bill.fromGiftCard) ?? {},
    total: {
      ...row('Total', bill.total),
      tax_type: tax && tax.percent === undefined ? tax.name : undefined,
    },
    comments: commentsOf(cart),
    order_time: {
      // Only the way: apps add the two, for the time that the takeaway names.
      deliveryTime: Math.max(0, Number(takeaway.delivery_time) - Number(takeaway.collection_time)),
      preparationTime: String(Number(takeaway.collection_time) + extraMinutes),
      preparationTimeReason: reason,
      // Without both, apps explain nothing.
      deliveryTimeReason: reason && 'default delivery time',
    },
    currency_symbol: countryOf(takeaway.country_id).currency.symbol,
    type: cart.service,
    pre_order_time: cart.slot,
    customer_id: cart.customerId,
    ...troubleOf(priced),
  };
}

/** What every change of a cart is answered with; the whole basket only when it was asked for. */
export function cartAnswer(priced: PricedCart, withBasket: boolean): BasketUpdateAnswer {
  // A freeAbove of 0 is a real limit and is sent as "0.00", so it is compared with undefined and
  // not tested for being truthy.
  const { cart, delivery, minimumOrder } = priced;
  return {
    outcome: 'success',
    resource_id: cart.id,
    basket: withBasket ? basketRecord(priced) : undefined,
    minimum_order: asText(minimumOrder),
    charge: delivery && asText(delivery.charge),
    free_delivery_above: delivery?.freeAbove === undefined ? undefined : asText(delivery.freeAbove),
  };
}
