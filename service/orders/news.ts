import type { Devices } from '../state/devices.ts';
import type { Orders, PlacedOrder } from '../state/orders.ts';
import type { Pushes, PushMessage } from '../state/pushes.ts';
import { MINUTE, untilNextStep } from './life.ts';
import { statusOf } from './orderRecord.ts';

const MESSAGES: Readonly<Record<string, string>> = {
  '1': 'has your order.',
  '2': 'has accepted your order.',
  '2.5': 'is preparing your order.',
  '3.5': 'hopes that you enjoy your meal.',
  '4': 'thanks you for your order.',
  // Also for whoever has cancelled it himself.
  '4.1': 'is sorry that your order was cancelled.',
};

const sentMessage = ({ cart }: PlacedOrder) =>
  cart.service === 'delivery' ? 'has sent your order on its way.' : 'has your order ready for you.';

/** Timers end at 24 days; a pre-order may lie further ahead. */
const LONGEST_WAIT = 60 * MINUTE;

interface Senders {
  readonly now: () => number;
  readonly orders: Orders;
  readonly devices: Devices;
  readonly pushes: Pushes;
}

/** Tells the customer's devices of each step of an order, when the clock brings it. */
export function createOrderNews({ now, orders, devices, pushes }: Senders) {
  /** What was told last of each order that still goes on. */
  const told = new Map<number, string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function push({ id, cart, customerId }: PlacedOrder, message: string, data: PushMessage['data']) {
    for (const token of devices.tokensOf(customerId)) {
      pushes.send({
        token,
        notification: { title: cart.store.name, body: message },
        data: { order_info_id: String(id), message, ...data },
      });
    }
  }

  function tell(order: PlacedOrder, text?: string) {
    const status = statusOf(order, now());
    told.set(order.id, status);
    const message = text ?? `${order.cart.store.name} ${MESSAGES[status] ?? sentMessage(order)}`;
    push(order, message, { type: 'TRACKING', status });
  }

  const tellOfRefund = (order: PlacedOrder) =>
    push(order, `${order.cart.store.name} has paid your refund.`, { type: 'Refund' });

  function followOn() {
    clearTimeout(timer);
    const waits = [...told.keys()].flatMap((id) => {
      const order = orders.placed(id);
      const wait = order && untilNextStep(order, now());
      return wait === undefined ? [] : [wait];
    });
    if (waits.length === 0) return;
    timer = setTimeout(catchUp, Math.min(LONGEST_WAIT, ...waits));
    timer.unref();
  }

  /** Tells what has happened by now; a timer calls it, and so may whoever moves the clock. */
  function catchUp() {
    if (told.size === 0) return;
    for (const [id, last] of told) {
      const order = orders.placed(id);
      const status = order && statusOf(order, now());
      if (order && status !== last) tell(order);
      if (!status || status >= '4') told.delete(id);
    }
    followOn();
  }

  orders.listen((order) => {
    const status = statusOf(order, now());
    if (!told.has(order.id) && status < '4') told.set(order.id, status);
    catchUp();
  });

  return { tell, tellOfRefund, catchUp };
}

export type OrderNews = ReturnType<typeof createOrderNews>;
