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

/** What an order can be made cheaper with, and is then used up: points, gift cards, coupons. */
export function createPurses() {
  const points = new Map(Object.entries(POINTS));
  const giftCards = new Map(
    Object.entries(GIFT_CARDS).map(([code, worth]) => [code, toPence(worth)]),
  );
  const usedCoupons = new Set<string>();
  const giftCardOfOrder = new Map<number, string>();

  const pointsOf = (customerId: number | null) => points.get(String(customerId)) ?? 0;
  const left = (code: string | undefined): Pence => giftCards.get(code ?? '') ?? 0;

  return {
    points: pointsOf,
    /** What is left on the card. */
    giftCard: left,
    /** A customer's coupon holds for one order of his. */
    hasUsed: ({ code }: CouponSeed, customerId: number | null) =>
      usedCoupons.has(`${customerId} ${code}`),

    spend({ orderId, customerId, points: worth, giftCard, coupon }: Spent) {
      const spentPoints = (worth * POINTS_PER_UNIT) / 100;
      if (spentPoints) points.set(String(customerId), pointsOf(customerId) - spentPoints);
      if (giftCard?.amount) {
        giftCards.set(giftCard.code, left(giftCard.code) - giftCard.amount);
        giftCardOfOrder.set(orderId, giftCard.code);
      }
      if (coupon?.isForCustomers) usedCoupons.add(`${customerId} ${coupon.code}`);
    },

    /** Puts money back on the card that an order was paid with. */
    returnToGiftCard(orderId: number, amount: Pence) {
      const code = giftCardOfOrder.get(orderId);
      if (code) giftCards.set(code, left(code) + amount);
    },
  };
}

export type Purses = ReturnType<typeof createPurses>;
