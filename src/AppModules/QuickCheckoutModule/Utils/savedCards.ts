import { DeliveryAddressConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidElement, safeArray } from '#/K3VBaseModule/Utils/Guards';

type Cards = readonly SavedCard[] | Missing;

export const getCardItem = (cards: Cards, id: LooseNumber | Missing): SavedCard | undefined =>
  cards?.find((card) => isSameId(id, card.id));

const EXPIRY = /^(\d{2})(\d{2})$/;

/** Month and year of an expiry such as "0128". */
function partsOf(expiry: Text) {
  const [, month, year] = EXPIRY.exec(String(expiry ?? '').trim()) ?? [];
  return month && year ? { month, year } : undefined;
}

/** A card is good to the end of its month; one whose date can't be read counts as good. */
export function isCardExpired(expiry?: Text): boolean {
  const end = partsOf(expiry);
  return Boolean(end) && new Date(2000 + Number(end?.year), Number(end?.month), 1) <= new Date();
}

/** As "01/28"; null for what can't be read. */
export function formatExpiryDate(expiry?: Text): string | null {
  const end = partsOf(expiry);
  return end ? `${end.month}/${end.year}` : null;
}

const isExpired = ({ expiry_date }: SavedCard) => isCardExpired(expiry_date);

/** The cards that can pay. */
export const getGoodCards = (cards: Cards): readonly SavedCard[] =>
  safeArray(cards).filter((card) => !isExpired(card));

export const moveExpiredCardsToBottom = (cards: Cards): readonly SavedCard[] => [
  ...getGoodCards(cards),
  ...safeArray(cards).filter(isExpired),
];

/** The first card that is known to be good. */
export const getPrimaryCardId = (cards: Cards) =>
  safeArray(cards).find(({ expiry_date }) => expiry_date && !isCardExpired(expiry_date))?.id ??
  null;

/** The card that the user has made his first; else the first of the list. */
export function getPrimaryCardDetails(cards: Cards): SavedCard | null {
  const isPrimary = ({ id, is_primary }: SavedCard) =>
    is_primary === DeliveryAddressConstants.YES && isValidElement(id);
  const held = safeArray(cards);
  return held.find(isPrimary) ?? held[0] ?? null;
}
