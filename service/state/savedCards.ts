import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { notFound } from '../answers.ts';
import { SAVED_CARDS } from '../data/savedCards.ts';

const FIRST_NEW_ID = 7101;

/** The cards that each customer has saved. */
export function createSavedCards() {
  let nextId = FIRST_NEW_ID;
  const cards = new Map<number, readonly SavedCard[]>(SAVED_CARDS);
  const of = (customerId: number) => cards.get(customerId) ?? [];

  return {
    of,

    add(customerId: number, card: Omit<SavedCard, 'id'>) {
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
      cards.set(to, [...of(to), ...of(from)]);
      cards.delete(from);
    },
  };
}
