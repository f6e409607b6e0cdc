/*
 * Registers the local endpoints for payments, sample cards, payment links and delivery slots. The
 * helpers `attempts`, `links` and `chosen` build their lists from the back end's state at each
 * call, so the answer to a POST or PUT already contains its change. Amounts are compared as stored
 * and only then turned into text for display.
 */
import type { Hono } from 'hono';
import * as v from 'valibot';
import { BUILT_IN_SETTINGS } from '../../src/platform/build/builtInSettings.ts';
import { notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { LINK_SAMPLES } from '../data/linkedOrders.ts';
import { TEST_CARDS } from '../data/testCards.ts';
import { bodyOf, text } from '../input.ts';
import { asText } from '../pricing/money.ts';
import { knownStore } from '../requestedStore.ts';

const NewLink = v.object({ code: v.picklist(LINK_SAMPLES.map(({ code }) => code)) });
const SlotChange = v.object({ cart: text, end: v.picklist(['full', 'past']) });

const PAY_HOST = BUILT_IN_SETTINGS.webHosts.PAY_LIVE;

/** What the start page shows of payments: the ledger, the sample cards, the links and the times chosen. */
export function addPaymentDesk(service: Hono, backEnd: BackEnd) {
  const { carts, closedSlots, ledger, orders, people, settings, wallets } = backEnd;

  /** With what is wrong: money asked for again, or another amount than the order costs. */
  function attempts() {
    // Needs the attempts oldest first. An id is added after its own attempt has been checked, so
    // the first payment of order 7 is not marked `isAgain`, while any later attempt at order 7 is,
    // even a failed one.
    const paid = new Set<number>();
    return ledger.all().map(({ orderId, total, named, taken, ...attempt }) => {
      const isAgain = paid.has(orderId);
      if (attempt.outcome === 'paid') paid.add(orderId);
      const { card, wallet, cash } = taken;
      // An amount that was named must equal the total whatever the outcome, but the parts are
      // added up only for a paid attempt. With a total of 2500, 2000 by card and 500 from the
      // wallet agree; 2000 and 400 are off.
      const isOff =
        (named !== undefined && named !== total) ||
        (attempt.outcome === 'paid' && card + wallet + cash !== total);
      return {
        ...attempt,
        orderId,
        total: asText(total),
        named: named === undefined ? undefined : asText(named),
        taken: Object.fromEntries(
          Object.entries(taken)
            .filter(([, amount]) => amount > 0)
            .map(([from, amount]) => [from, asText(amount)]),
        ),
        isAgain,
        isOff,
      };
    });
  }

  // The lists are reversed only after they are built, because `isAgain` depends on the earlier
  // attempts.
  service.get('/local/payments', (call) =>
    call.json({
      attempts: attempts().toReversed(),
      refunds: ledger
        .refunds()
        .map((refund) => ({ ...refund, amount: asText(refund.amount) }))
        .toReversed(),
      transfers: ledger
        .transfers()
        .map((transfer) => ({ ...transfer, amount: asText(transfer.amount) }))
        .toReversed(),
    }),
  );

  // Card fields are picked by name, so a field added to the samples is not sent until it is listed
  // here.
  service.get('/local/cards', (call) =>
    call.json({
      cards: TEST_CARDS.map(({ brand, last4, cvv, about }) => ({ brand, last4, cvv, about })),
      wallets: people
        .all()
        .filter(({ id }) => wallets.balance(id) > 0)
        .map(({ id, email }) => ({ email, balance: asText(wallets.balance(id)) })),
    }),
  );

  /** The newest of each kind, at both addresses that a takeaway can send. */
  const links = () =>
    LINK_SAMPLES.map(({ code, about }) => {
      // Later links come last, so `findLast` gets the one that a POST has just added. A sample
      // without any link fails the whole list, not just its own entry.
      const link = orders.links().findLast((one) => one.code === code);
      if (!link) throw notFound(code);
      const { host } = settings.takeaway(knownStore(link.storeId));
      const query = new URLSearchParams({ storeId: String(link.storeId), host });
      return {
        code,
        about,
        id: link.id,
        page: `https://${PAY_HOST}/${link.shortCode}`,
        inApp: `/paybylink/${link.id}?${query}`,
      };
    });
  service.get('/local/links', (call) => call.json(links()));
  service.post('/local/links', async (call) => {
    const { code } = await bodyOf(call, NewLink);
    const sample = LINK_SAMPLES.find((one) => one.code === code);
    if (sample) orders.addLink(sample);
    return call.json(links());
  });

  // Carts without a slot are left out. `end` stays undefined, and so absent from the JSON, until
  // the slot is closed.
  const chosen = () =>
    carts
      .all()
      .flatMap(({ id, store, slot }) =>
        slot
          ? [{ cart: id, takeaway: store.name, slot, end: closedSlots.of(store.id).get(slot) }]
          : [],
      )
      .toReversed();

  service.get('/local/slots', (call) => call.json(chosen()));
  service.put('/local/slots', async (call) => {
    const { cart: id, end } = await bodyOf(call, SlotChange);
    const cart = carts.get(id);
    // The slot is closed for the takeaway, not for this cart alone: other carts there with the
    // same slot show the same `end`.
    if (cart.slot) closedSlots.close(cart.store.id, cart.slot, end);
    return call.json(chosen());
  });
}
