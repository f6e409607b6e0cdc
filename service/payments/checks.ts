/*
 * Decides whether an order may go ahead, and throws a refusal with words for the customer at the
 * first rule that fails. The main check takes a priced cart through its contents, phone and table,
 * then its link or its time, and last the way of payment. Whose order it is and which takeaway was
 * meant are separate checks for the caller to make. A check that passes returns nothing, so the
 * order of the steps decides which message is seen.
 */
import { CODE, FieldRefusal, Refusal, unprocessable } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { isBusyAt, type VolumeKind } from '../data/busyTimes.ts';
import type { LinkedOrder } from '../data/linkedOrders.ts';
import type { Customer } from '../data/people.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import type { StoreRecord } from '../data/stores.ts';
import { localTime, momentAt } from '../hours.ts';
import { troubleOf } from '../pricing/basketTrouble.ts';
import type { PricedCart } from '../pricing/priceCart.ts';
import type { Cart } from '../state/carts.ts';
import type { Way } from '../state/orders.ts';

/** The apps look for these words, and then ask whether the order went through. */
export const alreadyPaid = () => unprocessable('This order is already paid.');

/** How long a takeaway waits for who got its link. */
const LINK_HOLDS_MS = 45 * 60_000;

/**
 * The limit itself is outside: after exactly 45 minutes the link has expired.
 */
export const hasExpired = ({ placedAt }: LinkedOrder, now: number) =>
  now - placedAt >= LINK_HOLDS_MS;

function checkLink(link: LinkedOrder, now: number) {
  // Comes before the age, so a payment under way is never called expired, however old its link.
  if (link.fate === 'processing') throw unprocessable('This payment is still being processed.');
  if (hasExpired(link, now)) throw unprocessable('This payment link has expired.');
}

/** A device without a user can't pay what a customer has filled, with his points and coupons. */
export function checkOwner({ customerId }: Pick<Cart, 'customerId'>, customer: Customer | null) {
  // A cart without a customer may be paid by anybody. A missing customer gives undefined, which
  // equals no id, and so falls through to the refusals.
  if (customerId === null || customerId === customer?.id) return;
  if (!customer) throw new Refusal(401, CODE.NOT_REGISTERED, 'Please sign in first.');
  throw unprocessable('This order belongs to somebody else.');
}

/** A kitchen that is named by mistake would cook for nobody. */
export function checkTakeaway({ store }: Pick<Cart, 'store'>, named: readonly StoreSeed[] = []) {
  // With no takeaway named this holds for the empty list and nothing is refused; with several
  // named, each has to be the cart's.
  if (named.every(({ id }) => id === store.id)) return;
  throw unprocessable('This order belongs to another takeaway.');
}

/** A takeaway may have such orders no longer, while its hours go on. */
const isOffered = (takeaway: StoreRecord, service: Cart['service']) =>
  (service !== 'delivery' && service !== 'collection') || Number(takeaway[`show_${service}`]) !== 0;

/**
 * Waiting is enough if either delivery or collection is open. Neither of these is "waiting"
 * itself, so the recursion ends after one step.
 */
const isOpenFor = (takeaway: StoreRecord, service: Cart['service']): boolean =>
  service === 'waiting'
    ? isOpenFor(takeaway, 'delivery') || isOpenFor(takeaway, 'collection')
    : isOffered(takeaway, service) && takeaway.store_status[service].toLowerCase() === 'open';

const OTHER: Partial<Record<Cart['service'], Cart['service']>> = {
  delivery: 'collection',
  collection: 'delivery',
};

function closedText(takeaway: StoreRecord, service: Cart['service']) {
  const other = OTHER[service];
  // The other service is offered only if it is open now; a service without a counterpart gets the
  // plain text.
  return other && isOpenFor(takeaway, other)
    ? `Sorry, ${service} is closed at the moment. You can choose ${other}.`
    : 'Sorry, we are closed at the moment.';
}

/** Where only a day is chosen, its time means nothing. */
function isFull(cart: Cart, slot: string, takeaway: StoreRecord, { now, closedSlots }: BackEnd) {
  if (takeaway.set_preorder_to_select_date_only === 'ENABLED') return false;
  // A slot is full if it is marked so for this store or if its volume is busy; either is enough.
  return closedSlots.of(cart.store.id).get(slot) === 'full' || isBusy(cart, slot, takeaway, now());
}

function isBusy({ service }: Cart, slot: string, takeaway: StoreRecord, now: number) {
  const { date } = localTime(now, takeaway.time_zone);
  const own = service === 'collection' ? 'collection' : 'to';
  // With split volumes only the cart's own kind counts, so a rush of collections leaves delivery
  // free. Without the split, either kind fills the slot for both.
  const kinds: readonly VolumeKind[] =
    takeaway.SPLIT_DELIVERY_PICKUP === 'ENABLED' ? [own] : ['collection', 'to'];
  return kinds.some((kind) => isBusyAt(slot, kind, date));
}

function checkTime({ cart, takeaway }: PricedCart, backEnd: BackEnd) {
  const { now, closedSlots, events } = backEnd;
  const { isEvent, slot, store, service } = cart;
  // An event has times of its own, so opening hours, preorders and full slots are not looked at.
  if (isEvent) {
    if (events.takes(store, slot)) return;
    throw unprocessable('The event takes no orders for this time. Please choose another one.');
  }
  // An order for now needs the service open at this moment. One for later only needs it to be
  // offered, so it can be placed while the takeaway is closed.
  const isServed = slot === null ? isOpenFor : isOffered;
  if (!isServed(takeaway, service)) throw unprocessable(closedText(takeaway, service));
  if (slot === null) return;
  if (takeaway.preorder !== 'ENABLED') throw unprocessable('Sorry, we take no orders for later.');
  const isPast = closedSlots.of(store.id).get(slot) === 'past';
  // The slot list and the clock are both asked, and a slot that begins right now counts as past.
  if (isPast || momentAt(slot, takeaway.time_zone) <= now()) {
    throw unprocessable('The time that you chose has passed. Please choose another one.');
  }
  if (isFull(cart, slot, takeaway, backEnd)) {
    throw unprocessable('The time that you chose is fully booked. Please choose another one.');
  }
}

function checkCash(
  { delivery, takeaway, lines }: PricedCart,
  customer: Customer | null,
  till: BackEnd,
) {
  const hasAlcohol = lines.some(({ line }) => line.item.alcohol);
  if (takeaway.cash_payment !== 'YES' || delivery?.hasOutsideDriver) {
    throw unprocessable('We don’t take cash.');
  }
  if (hasAlcohol && takeaway.DISABLE_CASH_FOR_ALCOHOL === 'ENABLED') {
    throw unprocessable('Alcohol can’t be paid for in cash.');
  }
  // With an orders_count of 3, a count of 2 is still new and 3 is not. A guest has no count, so
  // this rule passes him by.
  const isNew = customer && till.orders.countOf(customer.id) < takeaway.orders_count;
  // Where cards aren't taken, a new customer may pay in cash from the first order.
  if (isNew && takeaway.card_payment === 'YES') {
    throw unprocessable(`We take cash after ${takeaway.orders_count} orders.`);
  }
}

/**
 * WALLET and CASH are not among these, so they don't depend on the takeaway taking cards.
 */
const BY_CARD: readonly Way[] = ['CARD', 'PARTIAL_PAYMENT', 'GOOGLE_PAY', 'APPLE_PAY'];

/** Refuses an order that can't be placed as it stands, however it is paid. */
export function checkOrder(priced: PricedCart, way: Way, customer: Customer | null, till: BackEnd) {
  if (priced.lines.length === 0) throw unprocessable('Your basket is empty.');
  // Only the first trouble is told, even if there are more.
  const [error] = troubleOf(priced).errors ?? [];
  if (error) throw unprocessable(error);
  // A number on the cart will do for a customer who has none of his own; without a customer no
  // phone is asked for here.
  if (customer && !(customer.phone || priced.cart.phone)) {
    throw new FieldRefusal({ phone: ['The phone field is required.'] });
  }
  const { cart, takeaway } = priced;
  const isEatenThere = cart.isEvent || cart.service === 'restaurant';
  // A table is required only where the takeaway lists tables to choose from.
  if (isEatenThere && takeaway.table_selections.length > 0 && !cart.table) {
    throw unprocessable('Please choose your table.');
  }
  const link = till.orders.linkOf(cart.id);
  // The takeaway has taken such an order itself, so it is open for it.
  if (link) checkLink(link, till.now());
  else checkTime(priced, till);
  if (way === 'CASH') checkCash(priced, customer, till);
  if (BY_CARD.includes(way) && priced.takeaway.card_payment !== 'YES') {
    throw unprocessable('We don’t take cards.');
  }
}
