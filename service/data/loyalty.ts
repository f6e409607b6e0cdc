import { DEMO_ID } from './people.ts';

/** What each customer has at first. */
export const POINTS: Readonly<Record<number, number>> = { [DEMO_ID]: 350 };

/** How points turn into money off an order. */
export const POINTS_PER_UNIT = 100;
export const REDEEMABLE_FROM = 100;
