import { unprocessable } from '../answers.ts';
import { type Pence, sum } from '../pricing/money.ts';
import type { Settings } from '../settings.ts';
import type { Ledger } from '../state/ledger.ts';
import { type CardOrWallet, type Orders, type PlacedOrder, paidIn } from '../state/orders.ts';
import { cardGoesToWallet, isMarketplaceCustomers, targetOf } from './refundTarget.ts';

export interface Counter {
  readonly now: () => number;
  readonly orders: Orders;
  readonly ledger: Ledger;
  readonly settings: Settings;
}

type Reason = 'cancelled' | 'missing items' | 'substitution';

/** An order from before the back end's start comes into the books when it first matters. */
export function noteEarlierPayment(order: PlacedOrder, ledger: Ledger) {
  const { id, customerId, cart, paid, way, bill, substitutions } = order;
  if (paidIn(ledger.taken(id)) > 0 || paidIn(paid) === 0) return;
  const amount = sum(Object.values(substitutions).map(({ refunded }) => refunded));
  ledger.attempt({
    orderId: id,
    customerId,
    takeaway: cart.store.name,
    way,
    total: bill.total,
    slot: cart.slot,
    giftCard: cart.giftCard,
    taken: paid,
    outcome: 'paid',
  });
  if (amount > 0) ledger.refund({ orderId: id, amount, to: 'CARD', reason: 'substitution' });
}

/**
 * Gives back so much of what was paid, never more than is left of it: first what came from the
 * card, then from the wallet, then from the gift card. The order that it answers is to be kept.
 */
export function giveBack(order: PlacedOrder, wanted: Pence, reason: Reason, counter: Counter) {
  const { ledger, settings } = counter;
  noteEarlierPayment(order, ledger);
  const orderId = order.id;
  let left = wanted;
  const take = (amount: Pence) => {
    const taken = Math.max(0, Math.min(left, amount));
    left -= taken;
    return taken;
  };
  const giveTo = (to: 'CARD' | 'WALLET' | 'GIFT_CARD', amount: Pence) => {
    if (amount > 0) ledger.refund({ orderId, amount, to, reason });
  };

  const { wallet } = ledger.taken(orderId);
  const fromWallet = wallet - ledger.refunded(orderId, 'WALLET');
  const fromCard = take(ledger.refundable(orderId, 'CARD'));
  const goesThere = cardGoesToWallet(order, settings);
  // Only of a cancelled order do the apps ask where the card's share is to go.
  const waits = isMarketplaceCustomers(order) && !goesThere && reason === 'cancelled';
  if (!waits) giveTo(goesThere ? 'WALLET' : 'CARD', fromCard);
  giveTo('WALLET', take(fromWallet));
  giveTo('GIFT_CARD', take(ledger.refundable(orderId, 'GIFT_CARD')));

  const given = wanted - left;
  const isTold = given > 0 && reason !== 'substitution';
  const refundTo = isTold ? targetOf(order, settings) : order.refundTo;
  return { order: { ...order, refundTo, undecided: waits ? fromCard : 0 }, given };
}

/** The customer says where the card's share goes, once. */
export function chooseDestination(order: PlacedOrder, to: CardOrWallet, counter: Counter) {
  const { ledger, orders } = counter;
  noteEarlierPayment(order, ledger);
  if (order.undecided === 0) {
    throw unprocessable('No refund of this order waits for a choice.');
  }
  ledger.refund({ orderId: order.id, amount: order.undecided, to, reason: 'chosen' });
  return orders.keep({ ...order, undecided: 0, refundTo: to });
}
