import * as v from 'valibot';
import { unprocessable } from '../answers.ts';
import { invalid, text } from '../input.ts';
import { type Pence, sum, toPence } from '../pricing/money.ts';
import type { PlacedOrder } from '../state/orders.ts';
import { type Counter, giveBack } from './refunds.ts';
import { isClaimOpen } from './refundTarget.ts';

const MISSING = 'MISSING';

const Reported = { id: text, type: v.nullish(v.string()) };

/** The lines of a receipt, of which those count that are marked, and their marked add-ons. */
export const MissingItems = v.object({
  item: v.pipe(
    v.array(v.object({ ...Reported, addons: v.nullish(v.array(v.object(Reported)), []) })),
    v.nonEmpty(),
  ),
});
type ReportedLine = v.InferOutput<typeof MissingItems>['item'][number];

const pence = (amount: unknown): Pence => toPence(Number(amount ?? 0));

function entryFor({ record, substitutions }: PlacedOrder, reported: ReportedLine) {
  const line = record.item?.find(({ id }) => String(id) === reported.id);
  if (!line) throw invalid('item');
  const quantity = Number(line.quantity);
  const addOns = line.addons ?? [];
  const isWhole = reported.type === MISSING;
  const missing = (reported.addons ?? [])
    .filter(({ type }) => type === MISSING)
    .map(({ id }) => {
      const addOn = addOns.find((one) => String(one.id) === id);
      if (!addOn) throw invalid('item');
      return addOn;
    });
  if (!isWhole && missing.length === 0) throw invalid('item');
  const priceOf = (some: typeof addOns) =>
    sum(some.map(({ price, quantity: each }) => pence(price) * Number(each ?? 1)));
  const each = isWhole ? pence(line.price) + priceOf(addOns) : priceOf(missing);
  const refunded = substitutions[reported.id]?.refunded ?? 0;
  return {
    amount: Math.max(0, each * quantity - refunded),
    entry: {
      item_id: line.item_id,
      type: isWhole ? MISSING : null,
      name: line.name,
      // By their number the apps tell apart two lines of one dish.
      order_item_addon_refund_log: addOns.map((addOn) => ({
        item_addon_id: addOn.item_addon_id,
        type: missing.includes(addOn) ? MISSING : null,
        name: addOn.name,
      })),
    },
  };
}

/** Notes what did not come, at the prices of the order itself; the takeaway pays it later. */
export function claimMissing(
  order: PlacedOrder,
  reported: readonly ReportedLine[],
  { now, orders }: Counter,
) {
  if (order.way === 'CASH') throw unprocessable('Please ask the takeaway for your money back.');
  if (order.cancelled)
    throw unprocessable('This order was cancelled, and your money is on its way back.');
  if (order.claim) throw unprocessable('A refund has already been requested for this order.');
  const lines = new Map(reported.map((line) => [line.id, entryFor(order, line)]));
  const entries = [...lines.values()];
  orders.keep({
    ...order,
    claim: {
      entries: entries.map(({ entry }) => entry),
      worth: sum(entries.map(({ amount }) => amount)),
      at: now(),
    },
  });
}

export function payClaim(order: PlacedOrder, counter: Counter) {
  const { claim } = order;
  if (!claim || !isClaimOpen(order))
    throw unprocessable('Nobody waits for a refund of this order.');
  const refund = giveBack(order, claim.worth, 'missing items', counter);
  const paid = { amount: refund.given, at: counter.now() };
  return counter.orders.keep({ ...refund.order, claim: { ...claim, paid } });
}
