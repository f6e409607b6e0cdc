import { unprocessable } from '../answers.ts';
import type { Call } from '../endpoints.ts';
import type { Cart, CartLine } from '../state/carts.ts';
import type { People } from '../state/people.ts';

/** Whether the caller fills somebody else's cart: its creator alone says how it is ordered and paid. */
export const hasJoined = (people: People, call: Call, { group, customerId }: Cart) =>
  group !== undefined && customerId !== null && people.callerOf(call)?.id !== customerId;

export function checkIsCreator(people: People, call: Call, cart: Cart) {
  if (hasJoined(people, call, cart)) {
    throw unprocessable('Only the person who started this group order can do that.');
  }
}

interface LineChange {
  /** Those that are there already. */
  readonly lines?: readonly CartLine[];
  readonly isRemoval?: boolean;
}

/** While a group's order is being paid, its creator may still take something off. */
export function checkLineChange(
  people: People,
  call: Call,
  cart: Cart,
  { lines = [], isRemoval = false }: LineChange = {},
) {
  const { group } = cart;
  if (!group) return;
  const isGuest = hasJoined(people, call, cart);
  const isOpen = group.status === 'ACTIVE' || (group.status === 'LOCKED' && isRemoval && !isGuest);
  if (!isOpen) throw unprocessable('This group order can’t be changed any more.');

  // A change doesn't say which guest it is from, so only customers' lines can be told apart.
  const isOthers = ({ memberId }: CartLine) =>
    typeof memberId === 'number' && memberId !== people.callerOf(call)?.id;
  if (isGuest && lines.some(isOthers)) throw unprocessable('Somebody else has chosen this dish.');
}
