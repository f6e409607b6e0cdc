import { runningOrders } from '../data/runningOrders.ts';
import type { Till } from '../pricing/priceCart.ts';
import type { Carts } from '../state/carts.ts';
import type { Orders } from '../state/orders.ts';
import { MINUTE, planOf, RIDE_MS } from './life.ts';
import { makeOrder } from './sampleOrder.ts';

interface Makers extends Till {
  readonly carts: Carts;
  readonly orders: Orders;
}

const RIDES: Readonly<Record<string, number>> = { '3': MINUTE, '3.5': RIDE_MS };

/** Makes the sample orders that are under way, in place of those that were made before. */
export function makeRunningOrders({ carts, orders, ...till }: Makers) {
  const now = till.now();
  for (const order of orders.all()) if (order.about) orders.remove(order);
  // The first is the newest, as everywhere.
  for (const { minutesAgo, step, ...seed } of runningOrders().toReversed()) {
    const order = makeOrder({ ...seed, id: carts.newId() }, now - minutesAgo * MINUTE, till);
    const ride = RIDES[step];
    const times = { ...order.times, sentAt: ride === undefined ? null : now - ride };
    // Held since it came to this step.
    const due = planOf({ ...order, times }).find((one) => one.step === step)?.at ?? now;
    // A closed takeaway would have come to it only tomorrow.
    orders.keep({ ...order, times: { ...times, reached: step, heldAt: Math.min(due, now) } });
  }
}
