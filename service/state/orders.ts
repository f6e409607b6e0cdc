import { notFound } from '../answers.ts';
import { sampleOrders } from '../data/orders.ts';

/** The orders of all takeaways. */
export function createOrders(now: () => number) {
  const orders = sampleOrders(now());

  return {
    /** Refuses an id that no order has. */
    get(id: string) {
      const order = orders.find((candidate) => String(candidate.id) === id);
      if (!order) throw notFound('This order could not be found.');
      return order;
    },
  };
}
