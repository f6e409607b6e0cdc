import { CODE, notFound, Refusal } from '../answers.ts';
import { invalid } from '../input.ts';
import { type Pence, sum, toPence } from '../pricing/money.ts';
import type { Menus } from '../state/menus.ts';
import { type Cancellation, type PlacedOrder, paidIn } from '../state/orders.ts';
import type { Purses } from '../state/purses.ts';
import { MINUTE, movedBack, type OrderTimes, STEPS, stepAt } from './life.ts';
import type { OrderNews } from './news.ts';
import { statusOf, timeText } from './orderRecord.ts';
import { type Counter, giveBack } from './refunds.ts';

interface Takeaway extends Counter {
  readonly now: () => number;
  readonly menus: Menus;
  readonly news: OrderNews;
  readonly purses: Purses;
}

/** How long a takeaway thinks about a new delivery time, and what it then adds. */
const THINKS_MS = 5000;
const DELAYED_BY = 15 * MINUTE;

const unprocessable = (message: string) => new Refusal(422, CODE.UNPROCESSABLE, message);

/** What the takeaways do with their orders, by hand; without it each goes on by the clock. */
export function createDesk({ now, menus, news, purses, ...counter }: Takeaway) {
  const { orders } = counter;

  const stepOf = ({ cart, times }: PlacedOrder) => stepAt({ service: cart.service, times }, now());
  const isRunning = (order: PlacedOrder) => statusOf(order, now()) < '4';

  function running(id: number | string): PlacedOrder {
    const order = orders.placed(id);
    if (!order) throw notFound(`There is no order ${id}.`);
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

    const addOns = (line.addons ?? []).map(
      ({ price, quantity }) => toPence(Number(price)) * Number(quantity ?? 1),
    );
    const each: Pence = toPence(Number(line.price)) + sum(addOns);
    const dearer = Math.max(0, each - toPence(dish?.price ?? 0)) * Number(line.quantity);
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

  return {
    /** The newest first. */
    running: () =>
      orders
        .all()
        .filter(isRunning)
        .toSorted((one, other) => other.times.placedAt - one.times.placedAt),

    /** Whether new orders wait for somebody at the desk. */
    holdsNew: orders.holdsNew,
    holdNew: orders.holdNew,

    /** Accepts it, cooks it, sends it, hands it over, closes it. */
    next(id: number | string) {
      const order = running(id);
      retimed(order, { reached: STEPS[STEPS.indexOf(stepOf(order)) + 1] ?? '4' });
    },

    hold(id: number | string) {
      const order = running(id);
      if (order.times.heldAt === null) retimed(order, { heldAt: now() });
    },

    goOn: (id: number | string) => void goOn(running(id)),

    /** Apps read the device's clock, so it is the order that grows older. */
    speedUp(id: number | string, minutes: number) {
      const order = running(id);
      news.tell(orders.keep({ ...order, times: movedBack(order.times, minutes * MINUTE) }));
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

    /**
     * When a late delivery will come: empty while the takeaway thinks about it, and nothing for an
     * order that it isn't asked about.
     */
    newDeliveryTime(order: PlacedOrder): string | undefined {
      const { asked, cart, times } = order;
      const status = statusOf(order, now());
      if (cart.service !== 'delivery' || !['2', '2.5'].includes(status)) return undefined;
      if (times.promisedAt > now()) {
        return asked?.isAnswered ? timeText(order, times.promisedAt) : undefined;
      }
      if (!asked || asked.isAnswered) {
        orders.keep({ ...order, asked: { at: now(), isAnswered: false } });
        return '';
      }
      if (now() < asked.at + THINKS_MS) return '';
      const promisedAt = Math.ceil((now() + DELAYED_BY) / MINUTE) * MINUTE;
      const answered = { ...order, asked: { ...asked, isAnswered: true } };
      return timeText(
        retimed(answered, { promisedAt, delay: 0, reached: stepOf(order) }),
        promisedAt,
      );
    },
  };
}

export type Desk = ReturnType<typeof createDesk>;
