import { countryOf } from '../data/countries.ts';

/** Whole pence, cents or centavos: only the answers write amounts with a point. */
export type Pence = number;

export const toPence = (amount: number): Pence => Math.round(amount * 100);

/** Half a penny goes up. */
export const halfOf = (amount: Pence): Pence => Math.round(amount / 2);

export const shareOf = (amount: Pence, percent: number): Pence =>
  Math.round((amount * percent) / 100);

export const sum = (amounts: readonly Pence[]): Pence =>
  amounts.reduce((total, amount) => total + amount, 0);

export const asText = (amount: Pence) => (amount / 100).toFixed(2);

/** As a sentence names it, in the country's currency. */
export const priceText = (amount: Pence, countryId: number) =>
  `${countryOf(countryId).currency.symbol}${asText(amount)}`;
