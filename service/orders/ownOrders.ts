import { CODE, notFound, Refusal } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import { franchiseOf } from '../data/sites.ts';
import type { Call } from '../endpoints.ts';
import { requestedStore } from '../requestedStore.ts';
import type { Orders, PlacedOrder } from '../state/orders.ts';

const noSuchOrder = () => notFound('Request OrderArchive resource cannot be found');

type Owned = Pick<PlacedOrder, 'customerId' | 'guest'>;

type Filing = 'files_orders_after' | 'files_receipts_after';

/** Some services can tell of an order, and of its receipt, only a while after it was paid. */
function isFiled({ times }: PlacedOrder, { now, settings }: BackEnd, filing: Filing) {
  const habits = settings.habits();
  return now() >= times.placedAt + Math.max(habits.files_orders_after, habits[filing]) * 1000;
}

/** The same order, once it can be asked for. */
export const filed = (
  order: PlacedOrder | undefined,
  backEnd: BackEnd,
  filing: Filing = 'files_orders_after',
) => (order && isFiled(order, backEnd, filing) ? order : undefined);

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
export const ownOrder = (call: Call, id: string, backEnd: BackEnd): PlacedOrder =>
  ownOf(backEnd.people.signedIn(call), filed(backEnd.orders.placed(id), backEnd));

/** The caller's orders, the newest first; a franchise or a takeaway's own app gets only its own. */
export function ordersSeenBy(call: Call, backEnd: BackEnd): readonly PlacedOrder[] {
  const all = backEnd.orders
    .ofCustomer(backEnd.people.signedIn(call).id)
    .filter((order) => filed(order, backEnd));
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
export function withToken(call: Call, backEnd: BackEnd, filing?: Filing): PlacedOrder {
  const token = call.req.query('token') ?? '';
  const order = filed(backEnd.orders.withToken(token), backEnd, filing);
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
