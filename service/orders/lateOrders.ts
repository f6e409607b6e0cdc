import { unprocessable } from '../answers.ts';
import type { Attendance } from '../state/attendance.ts';
import type { Orders, PlacedOrder } from '../state/orders.ts';
import { MINUTE, stepAt } from './life.ts';
import { statusOf, timeText } from './orderRecord.ts';

/** How long a takeaway thinks about a new delivery time, and what it then adds. */
const THINKS_MS = 5000;
const DELAYED_BY = 15;

/** Somebody who sits at the desk gets longer; after that the customer has given up. */
const DECIDES_MS = 90_000;

interface Clerk {
  readonly attendance: Attendance;
  readonly now: () => number;
  readonly orders: Orders;
  readonly running: (id: number | string) => PlacedOrder;
}

/** What a takeaway says when it is asked where a late delivery is. */
export function createLateOrders({ attendance, now, orders, running }: Clerk) {
  /** Only of a delivery that is being made. */
  const canAsk = (order: PlacedOrder) =>
    order.cart.service === 'delivery' && ['2', '2.5'].includes(statusOf(order, now()));
  const isWaiting = (order: PlacedOrder) =>
    canAsk(order) &&
    order.asked !== undefined &&
    !order.asked.answer &&
    now() < order.asked.at + DECIDES_MS;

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
      times: { ...order.times, promisedAt, heldAt, delay: 0, reached: stepAt(order, now()) },
    });
  }

  const isDeciding = ({ at }: NonNullable<PlacedOrder['asked']>) =>
    now() < at + (attendance.isAtDesk() ? DECIDES_MS : THINKS_MS);

  return {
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
      const { asked: question, times } = order;
      // What nobody has answered stays open, also once the food is there.
      if (!canAsk(order)) return question && !question.answer ? '' : undefined;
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
