/*
 * Keeps the address books in memory by customer id. Adding and updating build a whole record and
 * hand it to `keep`, which replaces the address with the same id, sorts by id and sees to the
 * primary mark. Updating and removing first find the address through `own`, so they reach only the
 * customer's own book. Each change stores a new array, so a list handed out before stays as it
 * was.
 */
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { notFound } from '../answers.ts';
import { DEMO_ADDRESSES, type SavedAddress, STRANGERS_ADDRESS } from '../data/addresses.ts';
import { BANNED_ID, type Customer, DEMO_ID } from '../data/people.ts';
import type { Settings } from '../settings.ts';

/**
 * Must stay above the ids of the first addresses, since `keep` would replace one with the same id.
 */
const FIRST_NEW_ID = 6001;

/** Each customer's address book; at most one of its addresses is the primary one. */
export function createAddresses(now: () => number, settings: Settings) {
  const books = new Map<number, readonly SavedAddress[]>([
    [DEMO_ID, Object.values(DEMO_ADDRESSES).toReversed()],
    [BANNED_ID, [STRANGERS_ADDRESS]],
  ]);
  let nextId = FIRST_NEW_ID;

  const of = (customer: Customer) => books.get(customer.id) ?? [];
  const timeText = () => new Date(now()).toISOString().slice(0, 19).replace('T', ' ');

  /** Another customer's address is refused like one that doesn't exist. */
  function own(customer: Customer, id: string) {
    // Compares as text, so "06001" doesn't find 6001.
    const address = of(customer).find((candidate) => String(candidate.id) === id);
    if (!address) throw notFound('This address could not be found.');
    return address;
  }

  function keep(customer: Customer, address: SavedAddress) {
    const others = of(customer)
      .filter(({ id }) => id !== address.id)
      .map((other) => (address.is_primary === 'YES' ? { ...other, is_primary: 'NO' } : other));
    books.set(
      customer.id,
      [...others, address].toSorted((a, b) => a.id - b.id),
    );
    return address;
  }

  return {
    /** The oldest first. */
    of,

    add(customer: Customer, fields: AddressRecord) {
      const times = { created_at: timeText(), updated_at: timeText() };
      // The order matters: the fields may override the primary mark, but not the times or the id.
      return keep(customer, { is_primary: 'NO', ...fields, ...times, id: nextId++ });
    },

    /** What the fields don't name keeps its value. */
    update(customer: Customer, id: string, fields: AddressRecord) {
      const held = own(customer, id);
      const changed = { ...held, ...fields, updated_at: timeText(), id: held.id };
      // With this setting an edited address gets a new id, say 6002 for 6001. The old one must be
      // removed first, as `keep` drops only an equal id and both would stay.
      if (!settings.habits().renews_address_ids) return keep(customer, changed);
      this.remove(customer, id);
      return keep(customer, { ...changed, id: nextId++ });
    },

    /** The first address of the one who gets them stays the primary one. */
    move(from: number, to: number) {
      const moved = (books.get(from) ?? []).map((address) => ({ ...address, is_primary: 'NO' }));
      books.set(
        to,
        [...(books.get(to) ?? []), ...moved].toSorted((a, b) => a.id - b.id),
      );
      books.delete(from);
    },

    remove(customer: Customer, id: string) {
      const held = own(customer, id);
      books.set(
        customer.id,
        of(customer).filter((other) => other !== held),
      );
    },
  };
}
