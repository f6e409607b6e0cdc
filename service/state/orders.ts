import { notFound } from '../answers.ts';
import { itemNamed } from '../data/menus/buildMenu.ts';
import { type Order, sampleOrders } from '../data/orders.ts';
import { knownStore } from '../requestedStore.ts';
import type { Carts } from './carts.ts';
import type { Menus } from './menus.ts';

/** The orders of all takeaways. What is in them is kept as a cart, which also prices them. */
export function createOrders(now: () => number, carts: Carts, menus: Menus) {
  const orders = sampleOrders(now());

  function find(fits: (order: Order) => boolean) {
    const order = orders.find(fits);
    if (!order) throw notFound('This order could not be found.');
    return order;
  }

  for (const { id, storeId, dishes } of orders) {
    const store = knownStore(storeId);
    const menu = menus.of(store);
    const lines = Object.entries(dishes).map(([name, quantity], at) =>
      carts.newLine({
        item: itemNamed(menu, name),
        quantity,
        addOns: [],
        comments: '',
        sequence: at + 1,
      }),
    );
    carts.open({ id, store, lines, service: 'collection', isFromSite: false, customerId: null });
  }

  return {
    /** Refuses an id that no order has. */
    get: (id: string) => find((order) => String(order.id) === id),
    byShortCode: (code: string) => find(({ shortCode }) => shortCode === code),
  };
}
