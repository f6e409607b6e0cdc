/** By the card's code: what is left on it. */
export const GIFT_CARDS: Readonly<Record<string, number>> = { 'YV25-GIFT': 25, 'YV05-GIFT': 5 };
