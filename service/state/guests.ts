import type { Guest } from './orders.ts';

/** Who orders without an account, by the order that the details were given for. */
export function createGuests() {
  const guests = new Map<string, Guest>();
  return {
    of: (orderId: string | number) => guests.get(String(orderId)),
    note: (orderId: string, guest: Guest) => void guests.set(orderId, guest),
  };
}
