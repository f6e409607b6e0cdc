import { CUSTOMER_STORE_ID } from './stores.ts';

const MINUTE = 60_000;
const BY_PHONE = 1;
const AT_A_KIOSK = 29;

/** An order that a takeaway wrote down itself, and sent a link to pay it. */
export interface LinkedOrder {
  /** Its cart has the same one. */
  readonly id: number;
  readonly shortCode: string;
  readonly storeId: number;
  readonly isPaid?: boolean;
  /** Milliseconds since 1970. */
  readonly placedAt: number;
  readonly productId: number;
  /** How many of each, by name. */
  readonly dishes: Readonly<Record<string, number>>;
}

/** One ready to be paid, one paid, one that is too old, and one that nobody has put a name to. */
export const linkedOrders = (now: number): LinkedOrder[] => {
  const byPhone = { storeId: CUSTOMER_STORE_ID, productId: BY_PHONE };
  const recently = now - 5 * MINUTE;
  return [
    {
      ...byPhone,
      id: 900001,
      shortCode: 'pay1',
      placedAt: recently,
      dishes: { Minestrone: 2, 'Caprese Salad': 1, Cola: 2 },
    },
    {
      ...byPhone,
      id: 900002,
      shortCode: 'paid',
      isPaid: true,
      placedAt: recently,
      dishes: { Minestrone: 1 },
    },
    {
      ...byPhone,
      id: 900003,
      shortCode: 'old1',
      placedAt: now - 90 * MINUTE,
      dishes: { Minestrone: 3 },
    },
    {
      ...byPhone,
      id: 900004,
      shortCode: 'kiosk',
      placedAt: recently,
      productId: AT_A_KIOSK,
      dishes: { 'Caprese Salad': 1, Cola: 1 },
    },
  ];
};
