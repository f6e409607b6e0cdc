import { TOWNS } from '../data/towns.ts';
import { momentAt } from '../hours.ts';
import type { Cart } from '../state/carts.ts';

const SECOND = 1000;
export const MINUTE = 60 * SECOND;

/** In their order; they are texts everywhere, since 2.5 and 4.1 are names and not amounts. */
export const STEPS = ['1', '2', '2.5', '3', '3.5', '4'] as const;
export type Step = (typeof STEPS)[number];
export const CANCELLED = '4.1';

/** All moments are in milliseconds since 1970. */
export interface OrderTimes {
  readonly placedAt: number;
  /** When somebody at the takeaway reads it: a closed one does so as it opens. */
  readonly readAt: number;
  /** When it is to be there, or can be fetched. */
  readonly promisedAt: number;
  readonly isPreorder: boolean;
  /** How many minutes the kitchen needs. */
  readonly wait: number;
  /** For how long the takeaway has held it back, and since when it does so now. */
  readonly delay: number;
  readonly heldAt: number | null;
  /** What the takeaway has done ahead of the clock, or had done when it held the order back. */
  readonly reached: Step;
  /** When the driver set out, once that no longer follows from the rest. */
  readonly sentAt: number | null;
}

interface Opening {
  readonly delivery_time?: string;
  readonly collection_time?: string;
  readonly store_status?: Readonly<Record<string, string>>;
  readonly next_open?: string;
}

export function timesFor(
  { service, slot, store }: Pick<Cart, 'service' | 'slot' | 'store'>,
  { delivery_time, collection_time, next_open, store_status = {} }: Opening,
  now: number,
): OrderTimes {
  const wait = Number(collection_time || delivery_time);
  const minutes = service === 'delivery' ? Number(delivery_time || collection_time) : wait;
  const [extraMinutes] = store.checkout?.isBusy ?? [0];
  const { timeZone } = TOWNS[store.town];
  const isOpen = Object.values(store_status).includes('open');
  return {
    placedAt: now,
    readAt: isOpen || !next_open ? now : momentAt(next_open, timeZone),
    promisedAt: slot ? momentAt(slot, timeZone) : now + (minutes + extraMinutes) * MINUTE,
    isPreorder: slot !== null,
    wait,
    delay: 0,
    heldAt: null,
    reached: '1',
    sentAt: null,
  };
}

interface Planned {
  readonly cart: Pick<Cart, 'service'>;
  readonly times: OrderTimes;
}

/** How long a driver is on his way. */
export const RIDE_MS = 10 * MINUTE;

function handoverOf({ cart, times: { delay, promisedAt, sentAt } }: Planned) {
  if (cart.service !== 'delivery') return [promisedAt, promisedAt + 5 * MINUTE] as const;
  const sent = sentAt === null ? promisedAt - RIDE_MS : sentAt - delay;
  return [sent, sent + RIDE_MS] as const;
}

/** When each step is due; none comes before the one ahead of it. */
export function planOf(order: Planned) {
  const { placedAt, readAt, promisedAt, isPreorder, sentAt, wait } = order.times;
  const [sent, received] = handoverOf(order);
  const cooked = isPreorder ? promisedAt - wait * MINUTE : placedAt + 2 * MINUTE;
  const accepted = Math.max(placedAt, Math.min(readAt, cooked)) + 40 * SECOND;
  const before = [placedAt, accepted, cooked];
  const due = [
    // Whoever sends it early has cooked it early.
    ...before.map((at) => (sentAt === null ? at : Math.min(at, sent))),
    sent,
    received,
    received + 5 * MINUTE,
  ];
  return STEPS.map((step, at) => ({ step, at: Math.max(...due.slice(0, at + 1)) }));
}

/** The clock by which an order goes on: it stands still while the takeaway holds it back. */
const ownTime = ({ delay, heldAt }: OrderTimes, now: number) => (heldAt ?? now) - delay;

export function stepAt(order: Planned, now: number): Step {
  const { heldAt, reached } = order.times;
  if (heldAt !== null) return reached;
  const time = ownTime(order.times, now);
  const due = planOf(order).findLast(({ at }) => at <= time)?.step ?? '1';
  return STEPS.indexOf(due) > STEPS.indexOf(reached) ? due : reached;
}

/** How long it takes until the next step by itself; nothing when none follows. */
export function untilNextStep(order: Planned, now: number): number | undefined {
  if (order.times.heldAt !== null) return undefined;
  const current = STEPS.indexOf(stepAt(order, now));
  const next = planOf(order)[current + 1];
  return next && next.at - ownTime(order.times, now);
}

/** When the driver set out. He rides on while the takeaway holds the order back. */
export function departureOf(order: Planned, now: number): number | null {
  const { delay, sentAt } = order.times;
  if (order.cart.service !== 'delivery' || stepAt(order, now) < '3') return null;
  return sentAt ?? (planOf(order)[STEPS.indexOf('3')]?.at ?? 0) + delay;
}

/** The same order, begun so much earlier. */
export const movedBack = (times: OrderTimes, milliseconds: number): OrderTimes => ({
  ...times,
  placedAt: times.placedAt - milliseconds,
  readAt: times.readAt - milliseconds,
  promisedAt: times.promisedAt - milliseconds,
  heldAt: times.heldAt && times.heldAt - milliseconds,
  sentAt: times.sentAt && times.sentAt - milliseconds,
});
