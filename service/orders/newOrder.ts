import { basketRecord } from '../pricing/basketRecord.ts';
import type { PlacedOrder, Placing } from '../state/orders.ts';
import { timesFor } from './life.ts';

const FROM_APP = 1;
const FROM_SITE = 4;

/** A cart at the moment when it becomes an order; from now on its bill is what it is. */
export function newOrder({ priced, ...placing }: Placing, now: number): PlacedOrder {
  const { cart, guest, isEvent, productId, table, token } = placing;
  return {
    ...placing,
    id: cart.id,
    customerId: cart.customerId,
    productId: productId ?? (cart.isFromSite ? FROM_SITE : FROM_APP),
    token: token ?? guest?.token,
    table: table ?? cart.table?.name ?? undefined,
    isEvent: isEvent ?? cart.isEvent,
    bill: priced.bill,
    record: basketRecord(priced),
    times: timesFor(cart, priced.takeaway, now),
    review: null,
    substitutions: {},
    undecided: 0,
  };
}
