/*
 * Keeps each customer's cards as a read-only list in a map; changes put a new list in place of the
 * old one, so the seeded lists stay untouched. A second map remembers when a card was added here,
 * which lets the delayed listing hide it for a while.
 */
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { notFound } from '../answers.ts';
import { SAVED_CARDS } from '../data/savedCards.ts';
import type { Settings } from '../settings.ts';

const FIRST_NEW_ID = 7101;

/** The cards that each customer has saved. */
export function createSavedCards(now: () => number, settings: Settings) {
  let nextId = FIRST_NEW_ID;
  const savedAt = new Map<SavedCard['id'], number>();
  const cards = new Map<number, readonly SavedCard[]>(SAVED_CARDS);
  const of = (customerId: number) => cards.get(customerId) ?? [];

  return {
    of,

    /** Some services list a new one a while later. */
    listed(customerId: number) {
      const wait = settings.habits().lists_cards_after * 1000;
      // A card without a saved moment counts as saved at 0. With a wait of 5 seconds, one saved at
      // 10000 ms is listed from 15000 ms on.
      return of(customerId).filter(({ id }) => now() >= (savedAt.get(id) ?? 0) + wait);
    },

    add(customerId: number, card: Omit<SavedCard, 'id'>) {
      savedAt.set(nextId, now());
      // The id goes up only here, after savedAt has used it, so both maps know the card by the
      // same number.
      cards.set(customerId, [...of(customerId), { ...card, id: nextId++ }]);
    },

    /** Another customer's card is refused like one that doesn't exist. */
    remove(customerId: number, cardId: string) {
      const left = of(customerId).filter(({ id }) => String(id) !== cardId);
      if (left.length === of(customerId).length) throw notFound('This card could not be found.');
      cards.set(customerId, left);
    },

    removeAll: (customerId: number) => void cards.delete(customerId),

    move(from: number, to: number) {
      // The cards keep their ids, so a wait that has begun goes on under the new customer.
      cards.set(to, [...of(to), ...of(from)]);
      cards.delete(from);
    },
  };
}
