import { type Pence, sum, toPence } from './money.ts';
import type { PricedLine } from './priceLines.ts';

export interface PricedDeal {
  readonly id: number;
  readonly name: string;
  /** False while the basket lacks some of its dishes. */
  readonly isComplete: boolean;
  readonly saving: Pence;
}

/** What the deals save that the basket has a dish of; the dearest dishes go first. */
export function priceDeals(lines: readonly PricedLine[]): PricedDeal[] {
  const deals = new Map(
    lines.flatMap(({ line: { item } }) => (item.deal ? [[item.deal.id, item.deal]] : [])),
  );
  return [...deals.values()].map(({ id, name, quantity, price }) => {
    const prices = lines
      .filter(({ line }) => line.item.deal?.id === id)
      .flatMap((priced) => Array.from({ length: priced.line.quantity }, () => priced.price))
      .toSorted((one, other) => other - one);
    const times = Math.floor(prices.length / quantity);
    const saving = sum(prices.slice(0, times * quantity)) - times * toPence(price);
    return { id, name, isComplete: times > 0, saving: Math.max(0, saving) };
  });
}
