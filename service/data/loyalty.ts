import { DEMO_ID, POINTS_ID, REGULAR_ID } from './people.ts';

/** What each customer has at first; the last two have never spent what their orders gained. */
export const POINTS: Readonly<Record<number, number>> = {
  [DEMO_ID]: 350,
  [POINTS_ID]: 704,
  [REGULAR_ID]: 5000,
};

/** How points turn into money off an order. */
export const POINTS_PER_UNIT = 100;
export const REDEEMABLE_FROM = 100;
