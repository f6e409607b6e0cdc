import type { FoodName } from '../pictures/foods.ts';
import type { Emblem } from '../pictures/lettering.ts';
import type { CUISINES } from './cuisines.ts';
import type { TownKey } from './towns.ts';
import type { WEEKS } from './weeks.ts';

/** What is written down of a takeaway; the rest follows from it and from the clock. */
export interface StoreSeed {
  readonly id: number;
  readonly name: string;
  readonly town: TownKey;
  readonly address: readonly [number: string, street: string, postcode: string];
  readonly at: readonly [latitude: number, longitude: number];
  readonly cuisines: readonly (keyof typeof CUISINES)[];
  /** Of its logo, banner and site; the colour must carry white text. Without an emblem the logo is a monogram. */
  readonly look: readonly [colour: string, emblem?: Emblem];
  /** On its banner and in its gallery, the best first. */
  readonly shows: readonly [FoodName, FoodName, FoodName, FoodName];
  readonly week: keyof typeof WEEKS;
  readonly rating: readonly [stars: number, reviews: number];
  /** Minutes until it comes, and until it can be fetched; null where that isn't offered. */
  readonly minutes: readonly [delivery: number | null, collection: number | null];
  readonly delivery: readonly [charge: number, minimumOrder: number];
  readonly about: string;
  /** Percent off every order. */
  readonly discount?: number;
  /** Percent off from an order value, on some week days only (1 for Monday). */
  readonly offers?: readonly { percent: number; from: number; days: string }[];
  readonly hygiene?: number;
  readonly brand?: string;
  readonly kind?: 'grocery' | 'gift';
  readonly isNew?: boolean;
  readonly franchiseId?: number;
}
