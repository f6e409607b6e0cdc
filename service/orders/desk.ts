import { notFound, unprocessable } from '../answers.ts';
import { invalid } from '../input.ts';
import { toPence } from '../pricing/money.ts';
import type { Attendance } from '../state/attendance.ts';
import type { Menus } from '../state/menus.ts';
import { type Cancellation, type PlacedOrder, paidIn } from '../state/orders.ts';
import type { Purses } from '../state/purses.ts';
import { payClaim } from './claims.ts';
import { createLateOrders } from './lateOrders.ts';
import { departureOf, MINUTE, movedBack, type OrderTimes, STEPS, stepAt } from './life.ts';
import type { OrderNews } from './news.ts';
import { statusOf } from './orderRecord.ts';
import { type Counter, giveBack } from './refunds.ts';
import { isClaimOpen } from './refundTarget.ts';
import { eachPrice, paidShare } from './soldLines.ts';

interface Takeaway extends Counter {
  readonly attendance: Attendance;
  readonly menus: Menus;
  readonly news: OrderNews;
  readonly purses: Purses;
}

/** What the takeaways do with their orders, by hand; without it each goes on by the clock. */
export function createDesk({ attendance, menus, news, purses, ...counter }: Takeaway) {
  const { now, orders } = counter;

  const stepOf = (order: PlacedOrder) => stepAt(order, now());
  const departure = (order: PlacedOrder) => departureOf(order, now());
  const isRunning = (order: PlacedOrder) => statusOf(order, now()) < '4';

  function known(id: number | string): PlacedOrder {
    const order = orders.placed(id);
    if (!order) throw notFound(`There is no order ${id}.`);
    return order;
  }

  function running(id: number | string): PlacedOrder {
    const order = known(id);
    if (!isRunning(order)) throw unprocessable('This order has come to its end.');
    return order;
  }

  const retimed = (order: PlacedOrder, times: Partial<OrderTimes>) =>
    orders.keep({ ...order, times: { ...order.times, ...times } });

  function goOn(order: PlacedOrder) {
    const { heldAt, delay } = order.times;
    return heldAt === null
      ? order
      : retimed(order, { heldAt: null, delay: delay + now() - heldAt });
  }

  function refundLine(id: number | string, lineId: number | string, replacedBy?: string) {
    const order = running(id);
    const line = order.record.item?.find((one) => String(one.id) === String(lineId));
    if (!line) throw invalid('line');
    if (order.substitutions[String(lineId)]) throw unprocessable('This line has been changed.');
    const dish = [...menus.of(order.cart.store).items.values()].find(
      ({ name }) => name === replacedBy,
    );
    if (replacedBy && !dish) throw invalid('dish');

    const saved = Math.max(0, eachPrice(line) - toPence(dish?.price ?? 0));
    const dearer = paidShare(order, saved * Number(line.quantity));
    const refund = giveBack(order, dearer, 'substitution', counter);
    const substitution = { replacedBy: dish, refunded: refund.given };
    const changed = orders.keep({
      ...refund.order,
      substitutions: { ...order.substitutions, [String(lineId)]: substitution },
    });
    news.tell(
      changed,
      replacedBy
        ? `${line.name} has been substituted with ${replacedBy}.`
        : `${line.name} has sold out and could not be substituted.`,
    );
  }

  const start = now();
  const lateOrders = createLateOrders({ attendance, now, orders, running });
  /** Whoever waits for an answer stands first, and the samples last, as they were made. */
  const rank = (order: PlacedOrder) => {
    if (lateOrders.isWaiting(order)) return Number.MAX_SAFE_INTEGER;
    return order.about ? order.id : order.times.placedAt;
  };
  /** The newest first. */
  const listed = (isWanted: (order: PlacedOrder) => boolean) =>
    orders
      .all()
      .filter(isWanted)
      .toSorted((one, other) => rank(other) - rank(one));

  return {
    running: () => listed(isRunning),
    /** Those of this run, and older ones for which a refund was asked. */
    ended: () =>
      listed((order) => {
        const isRecent = order.times.placedAt >= start || order.about !== undefined;
        return !isRunning(order) && (isRecent || isClaimOpen(order));
      }),

    /** Whether new orders wait for somebody at the desk. */
    holdsNew: orders.holdsNew,
    holdNew: orders.holdNew,

    /** Accepts it, cooks it, sends it, hands it over, closes it. */
    next(id: number | string) {
      const order = running(id);
      const reached = STEPS[STEPS.indexOf(stepOf(order)) + 1] ?? '4';
      const sentAt = reached === '3' ? now() : departure(order);
      retimed(order, { reached, sentAt });
    },

    /** All that is left to do, so that it can be rated. */
    finish(id: number | string) {
      const order = running(id);
      retimed(order, { reached: '4', heldAt: null, sentAt: departure(order) ?? now() });
    },

    hold(id: number | string) {
      const order = running(id);
      if (order.times.heldAt === null) {
        retimed(order, { heldAt: now(), reached: stepOf(order), sentAt: departure(order) });
      }
    },

    goOn: (id: number | string) => void goOn(running(id)),

    /** Apps read the device's clock, so it is the order that grows older. */
    speedUp(id: number | string, minutes: number) {
      const order = running(id);
      const older = orders.keep({ ...order, times: movedBack(order.times, minutes * MINUTE) });
      // A step that this brings has been told already.
      if (stepOf(older) === stepOf(order)) news.tell(older);
    },

    cancel(id: number | string, cancelled: Cancellation) {
      const order = running(id);
      const refund = giveBack(order, paidIn(order.paid), 'cancelled', counter);
      purses.giveBack(order);
      orders.keep({ ...refund.order, cancelled });
    },

    substitute: (id: number | string, lineId: number | string, dish: string) =>
      refundLine(id, lineId, dish),
    markSoldOut: (id: number | string, lineId: number | string) => refundLine(id, lineId),

    /** Gives back what a customer has asked for, and tells him. */
    payClaim: (id: number | string) => news.tellOfRefund(payClaim(known(id), counter)),

    /** Somebody looks at the desk. */
    look: attendance.look,
    ...lateOrders,
  };
}
