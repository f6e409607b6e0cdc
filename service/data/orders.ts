import type { StoreSeed } from './storeSeeds.ts';
import { CUSTOMER_STORE_ID, findStore } from './stores.ts';

const MINUTE = 60_000;

export interface Order {
  readonly id: number;
  readonly store: StoreSeed;
  readonly payment: number;
  /** Milliseconds since 1970. */
  readonly placedAt: number;
  readonly total: number;
}

/** Orders that wait to be paid by link: one ready, one paid, one that is too old. */
export function sampleOrders(now: number): Order[] {
  const store = findStore(CUSTOMER_STORE_ID);
  if (!store) throw new Error('The takeaway of the sample orders is gone.');
  return [
    { id: 900001, store, payment: 1, placedAt: now - 5 * MINUTE, total: 24.5 },
    { id: 900002, store, payment: 3, placedAt: now - 5 * MINUTE, total: 18 },
    { id: 900003, store, payment: 1, placedAt: now - 90 * MINUTE, total: 31.2 },
  ];
}
