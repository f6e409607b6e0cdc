import type { Pence } from '../pricing/money.ts';
import { DEMO_ID, NO_POINTS_ID, POINTS_ID, REGULAR_ID } from './people.ts';

/** What each customer has at first; `POINTS_ID` and `REGULAR_ID` have never spent any. */
export const POINTS: Readonly<Record<number, number>> = {
  [DEMO_ID]: 350,
  [POINTS_ID]: 749,
  [REGULAR_ID]: 5000,
};

/** By the sample order that uses points. */
export const SPENT_POINTS: Readonly<Record<number, number>> = { [DEMO_ID]: 350 };

/** Whose points a takeaway with the newer scheme still has to take over. */
export const IN_OLDER_SCHEME: readonly number[] = [DEMO_ID];

/** For whom the newer scheme is off. */
export const WITHOUT_SCHEME: readonly number[] = [NO_POINTS_ID];

/** How points turn into money off an order. */
export const POINTS_PER_UNIT = 100;
export const REDEEMABLE_FROM = 100;

/** What an order earns: a point for each whole pound. */
export const pointsFor = (total: Pence) => Math.floor(total / 100);

interface BonusSeed {
  readonly points: number;
  /** As the service writes them. */
  readonly days: readonly string[];
  /** The places of the menu's categories; without any it is for whatever is ordered. */
  readonly categories?: readonly number[];
  /** Only for so many of the first dishes of each. */
  readonly dishes?: number;
}

interface TierSeed {
  readonly name: string;
  readonly from: number;
  readonly bonuses: readonly BonusSeed[];
}

const WEEKEND = ['FRIDAY', 'SATURDAY', 'SUNDAY'];

/** From the lowest on; the last has no end. */
export const TIERS: readonly TierSeed[] = [
  { name: 'SILVER', from: 0, bonuses: [{ points: 10, days: ['MONDAY', 'TUESDAY'] }] },
  {
    name: 'GOLD',
    from: 500,
    bonuses: [
      { points: 15, days: ['MONDAY', 'TUESDAY'] },
      { points: 20, days: ['WEDNESDAY'], categories: [0] },
    ],
  },
  {
    name: 'PLATINUM',
    from: 1000,
    bonuses: [
      { points: 25, days: ['MONDAY', 'TUESDAY', 'WEDNESDAY'] },
      { points: 30, days: ['THURSDAY'], categories: [0, 1] },
      { points: 40, days: WEEKEND, categories: [1], dishes: 2 },
    ],
  },
  {
    name: 'DIAMOND',
    from: 2500,
    bonuses: [
      { points: 50, days: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY'] },
      { points: 80, days: WEEKEND, categories: [0], dishes: 3 },
    ],
  },
];
