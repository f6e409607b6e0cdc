import type { SavedCard } from '../ProfileModels';

const EXPIRY = /^(\d{2})(\d{2})$/;

/** A card is good to the end of its month; one whose date can't be read counts as good. */
function isExpired({ expiry_date }: SavedCard): boolean {
  const [, month, year] = EXPIRY.exec(String(expiry_date ?? '')) ?? [];
  if (!month || !year) return false;
  return new Date(2000 + Number(year), Number(month), 1).getTime() <= Date.now();
}

export const moveExpiredCardsToBottom = (cards: readonly SavedCard[]): readonly SavedCard[] => [
  ...cards.filter((card) => !isExpired(card)),
  ...cards.filter(isExpired),
];

export const getPrimaryCardId = (cards: readonly SavedCard[]) =>
  cards.find((card) => card.expiry_date && !isExpired(card))?.id ?? null;
