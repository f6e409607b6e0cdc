import { CUSTOMER_STORE_ID } from './stores.ts';

const MINUTE = 60_000;
const BY_PHONE = 1;
const AT_A_KIOSK = 29;

/** An order that a takeaway wrote down itself, and sent a link to pay it. */
export interface Order {
  /** Its cart has the same one. */
  readonly id: number;
  readonly shortCode: string;
  readonly storeId: number;
  /** 1 waits, 3 is paid. */
  readonly payment: number;
  /** Milliseconds since 1970. */
  readonly placedAt: number;
  readonly productId: number;
  /** How many of each, by name. */
  readonly dishes: Readonly<Record<string, number>>;
}

/** One ready to be paid, one paid, one that is too old, and one that nobody has put a name to. */
export const sampleOrders = (now: number): Order[] => {
  const byPhone = { storeId: CUSTOMER_STORE_ID, productId: BY_PHONE };
  const recently = now - 5 * MINUTE;
  return [
    {
      ...byPhone,
      id: 900001,
      shortCode: 'pay1',
      payment: 1,
      placedAt: recently,
      dishes: { Minestrone: 2, 'Caprese Salad': 1, Cola: 2 },
    },
    {
      ...byPhone,
      id: 900002,
      shortCode: 'paid',
      payment: 3,
      placedAt: recently,
      dishes: { Minestrone: 1 },
    },
    {
      ...byPhone,
      id: 900003,
      shortCode: 'old1',
      payment: 1,
      placedAt: now - 90 * MINUTE,
      dishes: { Minestrone: 3 },
    },
    {
      ...byPhone,
      id: 900004,
      shortCode: 'kiosk',
      payment: 1,
      placedAt: recently,
      productId: AT_A_KIOSK,
      dishes: { 'Caprese Salad': 1, Cola: 1 },
    },
  ];
};
