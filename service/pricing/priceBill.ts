import type { CouponSeed } from '../data/coupons.ts';
import type { Menu } from '../data/menus/buildMenu.ts';
import { couponWorth } from './coupons.ts';
import { type PricedDeal, priceDeals } from './deals.ts';
import { type Pence, shareOf, sum } from './money.ts';
import type { PricedLine } from './priceLines.ts';

export interface Discount {
  readonly percent: number;
  /** The sub-total from which it holds. */
  readonly from: Pence;
  /** 0 for no limit. */
  readonly atMost: Pence;
}

/** What a takeaway asks for an order beside its dishes, and what it takes off. */
export interface BillTerms {
  /** Absent when nobody brings it. */
  readonly delivery?: { readonly charge: Pence; readonly freeAbove?: Pence };
  readonly bag: Pence;
  readonly service: Pence;
  readonly admin: Pence;
  readonly surcharge: Pence;
  readonly cardFee: Pence;
  /** Further charges, by their label. */
  readonly others: Readonly<Record<string, Pence>>;
  /** The best of them counts. */
  readonly discounts: readonly Discount[];
  readonly collectionPercent: number;
  readonly cashPercent: number;
  /** Only tax that comes on top of the prices. */
  readonly taxPercent: number;
}

export type Tip = { readonly percent: number } | { readonly amount: Pence };

export interface BillChoices {
  readonly paysCash: boolean;
  readonly coupon?: CouponSeed;
  readonly tip?: Tip;
  /** What the customer's points are worth, when they are to be used. */
  readonly points: Pence;
  readonly giftCard: Pence;
}

const discountOf = (subTotal: Pence, { percent, from, atMost }: Discount): Pence =>
  subTotal < from ? 0 : Math.min(shareOf(subTotal, percent), atMost || Infinity);

function tipOf(subTotal: Pence, tip: Tip | undefined): Pence {
  if (!tip) return 0;
  return 'percent' in tip ? shareOf(subTotal, tip.percent) : tip.amount;
}

/** Takes amounts off a sum, but never more than it holds. */
function createPurse(held: Pence) {
  let left = held;
  return {
    left: () => left,
    put(amount: Pence) {
      left += amount;
      return amount;
    },
    take(amount: Pence) {
      const taken = Math.min(amount, left);
      left -= taken;
      return taken;
    },
  };
}

/** Every amount that counts towards the total, which is exactly their sum. */
export function priceBill(
  menu: Menu,
  lines: readonly PricedLine[],
  terms: BillTerms,
  { paysCash, coupon, tip, points, giftCard }: BillChoices,
) {
  const subTotal = sum(lines.map(({ total }) => total));
  const purse = createPurse(subTotal);

  const best = Math.max(0, ...terms.discounts.map((discount) => discountOf(subTotal, discount)));
  const onlineDiscount = purse.take(best);
  const collectionDiscount = purse.take(shareOf(subTotal, terms.collectionPercent));
  const deals = priceDeals(lines).map(
    (deal): PricedDeal => ({ ...deal, saving: purse.take(deal.saving) }),
  );
  const couponDiscount = purse.take(coupon ? couponWorth(coupon, menu, lines) : 0);
  const cashDiscount = purse.take(paysCash ? shareOf(subTotal, terms.cashPercent) : 0);

  const tax = purse.put(coupon?.isTaxExempt ? 0 : shareOf(purse.left(), terms.taxPercent));
  const { charge = 0, freeAbove = Infinity } = terms.delivery ?? {};
  const delivery = purse.put(subTotal > freeAbove ? 0 : charge);
  const { bag, service, admin, surcharge, others } = terms;
  for (const amount of [bag, service, admin, surcharge, ...Object.values(others)]) {
    purse.put(amount);
  }
  const cardFee = purse.put(paysCash ? 0 : terms.cardFee);
  const tipAmount = purse.put(paysCash ? 0 : tipOf(subTotal, tip));
  const redeemed = purse.take(points);
  const fromGiftCard = purse.take(giftCard);

  return {
    subTotal,
    onlineDiscount,
    collectionDiscount,
    deals,
    couponDiscount,
    cashDiscount,
    tax,
    delivery,
    bag,
    service,
    admin,
    surcharge,
    others,
    cardFee,
    tip: tipAmount,
    redeemed,
    fromGiftCard,
    total: purse.left(),
  };
}

export type Bill = ReturnType<typeof priceBill>;
