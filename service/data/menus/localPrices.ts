import { countryOf } from '../countries.ts';
import type { StoreSeed } from '../storeSeeds.ts';
import { TOWNS } from '../towns.ts';

/** By country: what a pound's worth of food costs there, and the cents that prices step by. */
const PRICE_LEVELS: Readonly<Record<string, readonly [rate: number, step: number]>> = {
  IE: [1.2, 10],
  US: [1.4, 25],
  AU: [1.9, 50],
  NZ: [2, 50],
  MX: [14, 500],
  GT: [7, 100],
};

/** Turns a price in pounds into one that this takeaway would ask. */
export function localPrices(store: StoreSeed) {
  const { iso } = countryOf(TOWNS[store.town].countryId).country;
  const [rate, step] = PRICE_LEVELS[iso.toUpperCase()] ?? [1, 1];
  return (pounds: number) => (Math.round((pounds * rate * 100) / step) * step) / 100;
}
