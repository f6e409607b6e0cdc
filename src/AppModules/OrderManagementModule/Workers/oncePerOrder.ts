import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

interface OrderAction {
  readonly type: string;
  readonly orderId: LooseNumber;
}

const running = new Set<string>();

/**
 * Drops a press while the same one still runs for that order: it would be refused, and told as a
 * failure. Another order's has nothing to do with it.
 */
export const oncePerOrder = <Action extends OrderAction>(worker: (action: Action) => Generator) =>
  function* (action: Action) {
    const press = `${action.type} ${action.orderId}`;
    if (running.has(press)) return;
    running.add(press);
    try {
      yield* worker(action);
    } finally {
      running.delete(press);
    }
  };
