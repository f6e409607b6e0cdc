import { CODE, notFound, Refusal } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import { franchiseOf } from '../data/sites.ts';
import type { Call } from '../endpoints.ts';
import { requestedStore } from '../requestedStore.ts';
import type { Orders, PlacedOrder } from '../state/orders.ts';

const noSuchOrder = () => notFound('Request OrderArchive resource cannot be found');

type Owned = Pick<PlacedOrder, 'customerId' | 'guest'>;

function ownOf<Order extends Owned>(caller: Customer, order: Order | undefined): Order {
  if (!order) throw noSuchOrder();
  if (order.customerId === caller.id) return order;
  throw new Refusal(403, CODE.FORBIDDEN, 'This order is not yours.');
}

/** To look at: an order of nobody is whose who has its link, and a guest's opens by its token. */
export function seenBy<Order extends Owned>(caller: Customer, order: Order | undefined): Order {
  const isNobodys = order?.customerId === null && !order.guest;
  return isNobodys ? order : ownOf(caller, order);
}

/** Refused when it isn't the customer's. */
export const ownOrderOf = (caller: Customer, id: string, orders: Orders): PlacedOrder =>
  ownOf(caller, orders.placed(id));

/** The caller's order of this id. */
export const ownOrder = (call: Call, id: string, { orders, people }: BackEnd): PlacedOrder =>
  ownOrderOf(people.signedIn(call), id, orders);

/** The caller's orders, the newest first; a franchise or a takeaway's own app gets only its own. */
export function ordersSeenBy(call: Call, { orders, people }: BackEnd): readonly PlacedOrder[] {
  const all = orders.ofCustomer(people.signedIn(call).id);
  if (call.req.query('app_name') === 'CUSTOMER') {
    const { id } = requestedStore(call);
    return all.filter(({ cart }) => cart.store.id === id);
  }
  const franchise = franchiseOf(call.req.header('franchise'));
  return franchise === undefined
    ? all
    : all.filter(({ cart }) => cart.store.franchiseId === franchise);
}

/** The order that the token in the query opens, for those who have no account. */
export function withToken(call: Call, { orders }: BackEnd): PlacedOrder {
  const order = orders.withToken(call.req.query('token') ?? '');
  if (order) return order;
  const message = 'User is not authorized to access this resource with an explicit deny';
  throw new Refusal(403, CODE.FORBIDDEN, message);
}

/** One that was made at a table or a till, whose receipt anyone there may read. */
export function inHouseOrder(id: string, { orders }: BackEnd): PlacedOrder {
  const order = orders.placed(id);
  if (order?.cart.service !== 'restaurant') throw noSuchOrder();
  return order;
}
