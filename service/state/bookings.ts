import type { StoreSeed } from '../data/storeSeeds.ts';

/** A table for a party, as it was asked for. */
export interface Booking {
  readonly store: StoreSeed;
  /** The day on which the evening begins. */
  readonly date: string;
  readonly time: string;
  readonly people: number;
  readonly name: string;
  readonly phone: string;
  readonly email: string;
  readonly notes: string;
}

export function createBookings(now: () => number) {
  const bookings: (Booking & { readonly at: number })[] = [];
  return {
    add: (booking: Booking) => void bookings.push({ ...booking, at: now() }),
    all: () => [...bookings],
  };
}
