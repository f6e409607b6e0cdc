import type { CouponSeed } from '../data/coupons.ts';
import { GIFT_CARDS } from '../data/giftCards.ts';
import { POINTS, POINTS_PER_UNIT } from '../data/loyalty.ts';
import { type Pence, toPence } from '../pricing/money.ts';

interface Spent {
  readonly orderId: number;
  readonly customerId: number | null;
  readonly points: Pence;
  readonly giftCard?: { readonly code: string; readonly amount: Pence };
  readonly coupon?: CouponSeed;
}

interface Cancelled {
  readonly id: number;
  readonly customerId: number | null;
  readonly bill: { readonly redeemed: Pence };
}

const pointsFor = (worth: Pence) => (worth * POINTS_PER_UNIT) / 100;

/** What an order can be made cheaper with, and is then used up: points, gift cards, coupons. */
export function createPurses() {
  const points = new Map(Object.entries(POINTS));
  const giftCards = new Map(
    Object.entries(GIFT_CARDS).map(([code, worth]) => [code, toPence(worth)]),
  );
  /** By customer and code: the order that it was used for. */
  const usedCoupons = new Map<string, number>();

  const pointsOf = (customerId: number | null) => points.get(String(customerId)) ?? 0;
  const left = (code: string | undefined): Pence => giftCards.get(code ?? '') ?? 0;

  const addPoints = (customerId: number | null, more: number) =>
    void points.set(String(customerId), pointsOf(customerId) + more);

  return {
    points: pointsOf,
    addPoints,
    /** What is left on the card. */
    giftCard: left,
    /** A customer's coupon holds for one order of his. */
    hasUsed: ({ code }: CouponSeed, customerId: number | null) =>
      usedCoupons.has(`${customerId} ${code}`),

    spend({ orderId, customerId, points: worth, giftCard, coupon }: Spent) {
      if (worth) addPoints(customerId, -pointsFor(worth));
      if (giftCard) giftCards.set(giftCard.code, left(giftCard.code) - giftCard.amount);
      if (coupon?.isForCustomers) usedCoupons.set(`${customerId} ${coupon.code}`, orderId);
    },

    returnToGiftCard: (code: string, amount: Pence) =>
      void giftCards.set(code, left(code) + amount),

    /** A cancelled order has used up neither points nor a coupon. */
    giveBack({ id, customerId, bill }: Cancelled) {
      if (bill.redeemed) addPoints(customerId, pointsFor(bill.redeemed));
      for (const [use, orderId] of usedCoupons) if (orderId === id) usedCoupons.delete(use);
    },
  };
}

export type Purses = ReturnType<typeof createPurses>;
