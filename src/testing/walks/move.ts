import type { Wishes } from './belief';
import type { Choice } from './choices';
import type { Random } from './random';
import type { World } from './world';

export interface Move {
  /** How often people do it, beside the others. */
  readonly weight: number;
  readonly isPossible: (world: World) => boolean;
  /** Presses what it takes. Tells what has to come of it, unless the app says otherwise. */
  readonly go: (world: World, random: Random) => Promise<Wishes | undefined> | Promise<void>;
  /** What may be another afterwards; all else stays. */
  readonly changes?: readonly Choice[];
  /** Counts for the takeaway in view, so for the basket only where it is of that one. */
  readonly isForShown?: boolean;
  /** Ends what was under way, so nothing has to come of it any more. */
  readonly isEnd?: boolean;
  /** Only meets the next move: nothing is to be awaited yet. */
  readonly isPrelude?: boolean;
}

export const EVERYTHING = [
  'takeaway',
  'dishes',
  'orderType',
  'table',
  'time',
  'address',
  'notes',
  'coupon',
  'tip',
  'giftCard',
  'points',
  'way',
] as const satisfies readonly Choice[];
