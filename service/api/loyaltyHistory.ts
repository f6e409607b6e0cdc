/*
 * Lists the orders by which a customer gained or spent points, once as a plain list with the
 * balance, and once page by page. Both calls start from the orders that the caller may see, drop
 * the cancelled ones and work the points out again from each bill, so no separate history is kept.
 * Paging keeps no state either: an answer carries the id of its last order, and the next call
 * sends it back to say where to go on.
 */
import * as v from 'valibot';
import type { LoyaltyTransactionsPage } from '#/AppModules/ProfileModule/ProfileModels';
import type { Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { POINTS_PER_UNIT, pointsFor } from '../data/loyalty.ts';
import type { Api } from '../endpoints.ts';
import { invalid, number, queryOf } from '../input.ts';
import { timeText } from '../orders/orderRecord.ts';
import { ordersSeenBy } from '../orders/ownOrders.ts';
import { asText } from '../pricing/money.ts';
import type { PlacedOrder } from '../state/orders.ts';

const Key = v.object({ orderId: number });
const PageQuery = v.object({ limit: number, lastEvaluatedKey: v.optional(v.string()) });

/** The apps give the key of the last page back packed twice. */
function keyIn(packed: string) {
  // Undoes the packing from the outside in: a JSON text, its percent encoding, then the JSON of
  // the key. Broken JSON, a bad escape and a missing order id all end in the same refusal.
  try {
    return v.parse(Key, JSON.parse(decodeURIComponent(JSON.parse(packed))));
  } catch {
    throw invalid('lastEvaluatedKey');
  }
}

/**
 * Bills are in hundredths. If a unit cost 10 points, a bill with 500 redeemed would have spent 500
 * * 10 / 100 = 50 points.
 */
const spentOn = ({ bill }: PlacedOrder) => (bill.redeemed * POINTS_PER_UNIT) / 100;

/**
 * The field points holds what was gained even if the order spent some too; what was spent stands
 * in debitPoints and changes the type.
 */
function entryOf(order: PlacedOrder): ServerRecord {
  const [gained, spent] = [pointsFor(order.bill.total), spentOn(order)];
  return {
    orderId: order.id,
    type: spent > 0 ? 'Credit-Debit' : 'Credit',
    points: gained,
    reason: 'Order',
    transactions_meta: {
      orderId: order.id,
      orderAmount: asText(order.bill.total),
      takeawayName: order.cart.store.name,
      creditPoints: gained,
      debitPoints: spent,
    },
  };
}

/** How a customer's points were gained and spent, in both schemes. */
export function addLoyaltyHistory(api: Api, backEnd: BackEnd) {
  const { people, purses } = backEnd;
  // A cancelled order loses its points in the balance, so it must not show up as a gain here.
  const hasCounted = ({ cancelled }: PlacedOrder) => !cancelled;

  api.get('/consumer/loyalty_transactions', (call) =>
    json<Outcome & { data: LoyaltyTransactionsPage & ServerRecord }>({
      outcome: 'success',
      data: {
        point_available: purses.points(people.signedIn(call).id),
        transactions: ordersSeenBy(call, backEnd)
          .filter(hasCounted)
          .map((order) => ({
            order_placed_on: timeText(order, order.times.placedAt),
            total: asText(order.bill.total),
            points_gained: pointsFor(order.bill.total),
          })),
        category_info: [{ id: 1, name: 'Order' }],
      },
    }),
  );

  api.get('/loyalty/v1/loyalty_schemes/:kind/:id/customers/:customer/transactions', (call) => {
    const { kind, id, customer } = call.req.param();
    // The text "null" is not accepted here, unlike in the scheme's configuration: the path must
    // name the signed-in customer.
    if (customer !== String(people.signedIn(call).id)) throw invalid('customer');
    const { limit, lastEvaluatedKey } = queryOf(call, PageQuery);
    // For the kind "customer" the id is a takeaway's, and orders from elsewhere drop out. Other
    // kinds ignore the id.
    const isFromHere = ({ cart: { store } }: PlacedOrder) =>
      kind !== 'customer' || String(store.id) === id;
    const entries = ordersSeenBy(call, backEnd).filter(
      (order) => hasCounted(order) && isFromHere(order),
    );
    const after = lastEvaluatedKey && keyIn(lastEvaluatedKey).orderId;
    // Without a key nothing is found, and -1 + 1 starts at the first entry. A key found at index
    // 29 makes the next page begin at 30.
    const begin = entries.findIndex((order) => order.id === after) + 1;
    const page = entries.slice(begin, begin + limit);
    // With 75 entries and a limit of 30, the page from 60 reaches past the end and gets no key.
    // Equality counts as the end too, so a full last page does not promise an empty one.
    const isLast = begin + limit >= entries.length;
    return json<{ data: ServerRecord }>({
      data: {
        items: page.map(entryOf),
        lastEvaluatedKey: isLast ? undefined : { orderId: page.at(-1)?.id },
      },
    });
  });
}
