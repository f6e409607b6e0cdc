import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import type { NextSlots } from '../PreorderModels';

/** The first time for which such an order can be placed ahead, with its date. */
export function firstSlot(next: NextSlots | Missing, orderType: Text): string | null {
  const { date, slots } = next?.[orderType ?? ''] ?? {};
  return date && slots?.[0] ? `${date} ${slots[0]}` : null;
}
