import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { oncePer } from '#/K3VBaseModule/Store/oncePer';

interface OrderAction {
  readonly orderId: LooseNumber;
}

/**
 * Drops a press while the same one still runs for that order: it would be refused, and told as a
 * failure. Another order's has nothing to do with it.
 */
export const oncePerOrder = <Action extends OrderAction>(worker: (action: Action) => Generator) =>
  oncePer<Action>(({ orderId }) => String(orderId), worker);
