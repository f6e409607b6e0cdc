import type { CouponSeed } from '../data/coupons.ts';
import { POINTS, POINTS_PER_UNIT, pointsFor, SPENT_POINTS } from '../data/loyalty.ts';
import type { Pence } from '../pricing/money.ts';
import { createGiftCards } from './giftCards.ts';

interface Spent {
  readonly orderId: number;
  readonly customerId: number | null;
  readonly points: Pence;
  /** What the order is charged for; it earns points. */
  readonly total: Pence;
  readonly giftCard?: { readonly code: string; readonly amount: Pence };
  readonly coupon?: CouponSeed;
}

interface Cancelled {
  readonly id: number;
  readonly customerId: number | null;
  readonly bill: { readonly redeemed: Pence };
}

const pointsWorth = (worth: Pence) => (worth * POINTS_PER_UNIT) / 100;

/** What an order can be made cheaper with, and is then used up: points, gift cards, coupons. */
export function createPurses() {
  const points = new Map(Object.entries(POINTS));
  const spentPoints = new Map(Object.entries(SPENT_POINTS));
  /** By order, what it has earned since the start; the samples' points are in `POINTS`. */
  const earned = new Map<number, number>();
  const giftCards = createGiftCards();
  /** By customer and code: the order that it was used for. */
  const usedCoupons = new Map<string, number>();

  const pointsOf = (customerId: number | null) => points.get(String(customerId)) ?? 0;

  const addPoints = (customerId: number | null, more: number) =>
    void points.set(String(customerId), pointsOf(customerId) + more);

  const spentBy = (customerId: number | null) => spentPoints.get(String(customerId)) ?? 0;

  function redeem(customerId: number | null, worth: Pence) {
    addPoints(customerId, -pointsWorth(worth));
    spentPoints.set(String(customerId), spentBy(customerId) + pointsWorth(worth));
  }

  return {
    points: pointsOf,
    spentPoints: spentBy,
    addPoints,
    giftCards,
    /** A customer's coupon holds for one order of his. */
    hasUsed: ({ code }: CouponSeed, customerId: number | null) =>
      usedCoupons.has(`${customerId} ${code}`),

    /** Settles a new order, which earns points in its turn. */
    spend({ orderId, customerId, points: worth, total, giftCard, coupon }: Spent) {
      if (customerId !== null) {
        redeem(customerId, worth);
        earned.set(orderId, pointsFor(total));
        addPoints(customerId, pointsFor(total));
      }
      if (giftCard) giftCards.add(giftCard.code, -giftCard.amount);
      if (coupon?.isForCustomers) usedCoupons.set(`${customerId} ${coupon.code}`, orderId);
    },

    /** A cancelled order has earned no points, and used up neither points nor a coupon. */
    giveBack({ id, customerId, bill }: Cancelled) {
      if (customerId !== null) {
        redeem(customerId, -bill.redeemed);
        addPoints(customerId, -(earned.get(id) ?? 0));
      }
      for (const [use, orderId] of usedCoupons) if (orderId === id) usedCoupons.delete(use);
    },
  };
}

export type Purses = ReturnType<typeof createPurses>;
