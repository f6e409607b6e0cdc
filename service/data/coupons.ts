/** What a code takes off an order, at every takeaway. */
export interface CouponSeed {
  readonly code: string;
  /** For the start page, which lists them. */
  readonly about: string;
  readonly percent?: number;
  readonly amount?: number;
  /** How many of a dish are free, by its name. */
  readonly free?: Readonly<Record<string, number>>;
  readonly isTaxExempt?: boolean;
  /** Paid for by the marketplace, not by the takeaway. */
  readonly isUniversal?: boolean;
  readonly isForCustomers?: boolean;
  readonly isForFirstOrder?: boolean;
  /** The order value from which it holds. */
  readonly from?: number;
  /** Its last day. */
  readonly until?: string;
}

export const COUPONS: readonly CouponSeed[] = [
  { code: 'TASTY10', about: '10% off; alcohol is excluded', percent: 10 },
  { code: 'FIVER', about: '5.00 off', amount: 5 },
  { code: 'EVERYWHERE', about: '15% off, a universal coupon', percent: 15, isUniversal: true },
  {
    code: 'THIRSTY',
    about: 'two Colas and a Still Water free',
    free: { Cola: 2, 'Still Water': 1 },
  },
  { code: 'MEMBERS', about: '20% off, asks to sign in', percent: 20, isForCustomers: true },
  {
    code: 'XHXUI',
    about: '20% off a customer’s first order, from 15.00',
    percent: 20,
    from: 15,
    isForCustomers: true,
    isForFirstOrder: true,
  },
  { code: 'NOTAX', about: 'no tax, where tax is added', isTaxExempt: true },
  { code: 'BIGORDER', about: '8.00 off from 40.00', amount: 8, from: 40 },
  { code: 'LASTYEAR', about: 'has expired', percent: 50, until: '2025-12-31' },
];

export const findCoupon = (code: string) =>
  COUPONS.find((coupon) => coupon.code === code.trim().toUpperCase());
