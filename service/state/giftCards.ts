import { randomInt } from 'node:crypto';
import { GIFT_CARDS, type GiftCard } from '../data/giftCards.ts';
import { type Pence, toPence } from '../pricing/money.ts';

const SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

const fourSigns = () => Array.from({ length: 4 }, () => SIGNS[randomInt(SIGNS.length)]).join('');

/** How an app names a card to a cart. */
interface Named {
  readonly cardCode?: string;
  readonly cardRefId?: string;
}

const isNamed = ({ provider, code, reference }: GiftCard, { cardCode, cardRefId }: Named) =>
  provider === 'vantor' ? reference === cardRefId : code === cardCode;

/** Gift cards with what is left on them. */
export function createGiftCards() {
  const cards = [...GIFT_CARDS];
  const amounts = new Map(cards.map(({ code, worth }) => [code, toPence(worth)]));
  const left = (code: string | undefined): Pence => amounts.get(code ?? '') ?? 0;

  return {
    all: (): readonly GiftCard[] => cards,
    left,
    add: (code: string, more: Pence) => void amounts.set(code, left(code) + more),
    byCode: (code: string) => cards.find((card) => card.code === code),
    named: (named: Named) => cards.find((card) => isNamed(card, named)),

    /** A new card; one that a takeaway sells holds only there. */
    sell(worth: number, storeId?: number, countryId?: number): GiftCard {
      const code = [fourSigns(), fourSigns(), fourSigns(), fourSigns()].join('-');
      const reference = `gc-${1001 + cards.length}`;
      const card: GiftCard = { code, reference, provider: 'vantor', worth, storeId, countryId };
      cards.push(card);
      amounts.set(code, toPence(worth));
      return card;
    },
  };
}
