import { unprocessable } from '../answers.ts';
import type { Orders, PlacedOrder } from '../state/orders.ts';
import { MINUTE, type Step } from './life.ts';
import { statusOf, timeText } from './orderRecord.ts';

/** How long a takeaway thinks about a new delivery time, and what it then adds. */
const THINKS_MS = 5000;
const DELAYED_BY = 15;

/** Somebody who sits at the desk gets longer, and is there for a while after each look at it. */
const DECIDES_MS = 90_000;
const STAYS_MS = 10_000;

interface Clerk {
  readonly now: () => number;
  readonly orders: Orders;
  readonly running: (id: number | string) => PlacedOrder;
  readonly stepOf: (order: PlacedOrder) => Step;
}

/** What a takeaway says when it is asked where a late delivery is. */
export function createLateOrders({ now, orders, running, stepOf }: Clerk) {
  let lastLook = Number.NEGATIVE_INFINITY;

  const isWaiting = ({ asked }: PlacedOrder) => asked?.answer === undefined && Boolean(asked);

  function asked(id: number | string) {
    const order = running(id);
    if (order.asked && isWaiting(order)) return { ...order, asked: order.asked };
    throw unprocessable('Nobody waits for an answer about this order.');
  }

  /** From now on it is due then, however long it was held back. */
  function promise(order: PlacedOrder, minutes: number) {
    const promisedAt = Math.ceil((now() + minutes * MINUTE) / MINUTE) * MINUTE;
    const heldAt = order.times.heldAt && now();
    return orders.keep({
      ...order,
      asked: { at: now(), answer: 'time' },
      times: { ...order.times, promisedAt, heldAt, delay: 0, reached: stepOf(order) },
    });
  }

  function isDeciding({ at }: NonNullable<PlacedOrder['asked']>) {
    const isAtDesk = now() - lastLook < STAYS_MS;
    return now() < at + (isAtDesk ? DECIDES_MS : THINKS_MS);
  }

  return {
    /** Somebody looks at the desk. */
    look() {
      lastLook = now();
    },

    isWaiting,
    newTime: (id: number | string, minutes: number) => void promise(asked(id), minutes),
    refuseTime(id: number | string) {
      const order = asked(id);
      orders.keep({ ...order, asked: { ...order.asked, answer: 'refused' } });
    },

    /**
     * When a late delivery will come: empty while the takeaway thinks about it, and nothing when it
     * refuses, or for an order that it isn't asked about.
     */
    newDeliveryTime(order: PlacedOrder): string | undefined {
      const { asked: question, cart, times } = order;
      const status = statusOf(order, now());
      if (cart.service !== 'delivery' || !['2', '2.5'].includes(status)) return undefined;
      if (times.promisedAt > now()) {
        return question?.answer === 'time' ? timeText(order, times.promisedAt) : undefined;
      }
      if (question?.answer === 'refused') {
        // Whoever asks again is heard again.
        orders.keep({ ...order, asked: undefined });
        return undefined;
      }
      if (!question || question.answer) {
        orders.keep({ ...order, asked: { at: now() } });
        return '';
      }
      if (isDeciding(question)) return '';
      const promised = promise(order, DELAYED_BY);
      return timeText(promised, promised.times.promisedAt);
    },
  };
}
