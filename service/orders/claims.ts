/*
 * Turns a report of what did not arrive into a claim kept on the order, and pays that claim in a
 * later, separate step. `claimMissing` first refuses orders that cannot have one, then lets
 * `entryFor` check and price each reported line, and stores the total without moving money.
 * `payClaim` hands that stored total to `giveBack` and notes on the claim what was given.
 */
import * as v from 'valibot';
import { unprocessable } from '../answers.ts';
import { invalid, text } from '../input.ts';
import { sum } from '../pricing/money.ts';
import type { PlacedOrder } from '../state/orders.ts';
import { statusOf } from './orderRecord.ts';
import { type Counter, giveBack } from './refunds.ts';
import { isClaimOpen } from './refundTarget.ts';
import { addOnsPrice, eachPrice, paidShare } from './soldLines.ts';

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

/**
 * Prices one reported line from the order's record, never from the report. With 2 dishes at 500,
 * of which `paidShare` leaves 900, and 300 given back for a substitution, the amount is 600.
 */
function entryFor(order: PlacedOrder, reported: ReportedLine) {
  const { record, substitutions } = order;
  const line = record.item?.find(({ id }) => String(id) === reported.id);
  if (!line) throw invalid('item');
  const addOns = line.addons ?? [];
  const isWhole = reported.type === MISSING;
  const ids = new Set(reported.addons?.filter(({ type }) => type === MISSING).map(({ id }) => id));
  const missing = addOns.filter(({ id }) => ids.has(String(id)));
  // `ids` is a set, so an add-on named twice counts once; fewer matches than ids means that one is
  // not on this line. A line with nothing marked is refused too, and with it the whole report.
  if (missing.length < ids.size || (!isWhole && missing.length === 0)) throw invalid('item');
  const each = isWhole ? eachPrice(line) : addOnsPrice(missing);
  const refunded = substitutions[reported.id]?.refunded ?? 0;
  // Held at 0, so that a line refunded beyond its share takes nothing from the others in the sum.
  return {
    amount: Math.max(0, paidShare(order, each * Number(line.quantity)) - refunded),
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
  if (order.cancelled) {
    throw unprocessable('This order was cancelled, and your money is on its way back.');
  }
  // The statuses are compared as texts: "3" is refused, "3.5" and "4" pass.
  if (statusOf(order, now()) < '3.5') throw unprocessable('This order has not arrived yet.');
  if (order.claim) throw unprocessable('A refund has already been requested for this order.');
  // Keyed by line id, so a line reported twice is paid once, and its last report counts.
  const lines = new Map(reported.map((line) => [line.id, entryFor(order, line)]));
  const entries = [...lines.values()];
  const worth = sum(entries.map(({ amount }) => amount));
  if (worth === 0) throw unprocessable('Nothing was paid for this, or it was refunded already.');
  const claim = { entries: entries.map(({ entry }) => entry), worth, at: now() };
  orders.keep({ ...order, claim });
}

export function payClaim(order: PlacedOrder, counter: Counter) {
  const { claim } = order;
  if (!claim || !isClaimOpen(order)) {
    throw unprocessable('Nobody waits for a refund of this order.');
  }
  // `refund.given` is noted rather than `claim.worth`, as the two need not be equal. The order is
  // then built on `refund.order`, since spreading the old `order` would drop what the refund
  // changed.
  const refund = giveBack(order, claim.worth, 'missing items', counter);
  const paid = { amount: refund.given, at: counter.now() };
  return counter.orders.keep({ ...refund.order, claim: { ...claim, paid } });
}
