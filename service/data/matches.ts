import { DEMO_ORDER_ID } from './pastOrders.ts';
import { DEMO_ID } from './people.ts';
import { pictureUrl } from './pictureUrls.ts';

interface Match {
  readonly id: number;
  readonly team_A: string;
  readonly team_B: string;
  readonly team_A_flag: string;
  readonly team_B_flag: string;
  readonly stage: string;
  readonly match_order: number;
  /** How many days ahead it is played; always, so there is one to guess on any day. */
  readonly day: number;
  readonly ended?: Scores;
}

export type Scores = readonly [teamA: number, teamB: number];

/** What a customer expects of a match. */
export interface Prediction {
  readonly customerId: number;
  readonly orderId: string;
  readonly matchId: number;
  readonly scores: Scores;
}

const FLAGS = {
  Northmark: pictureUrl('promotion', 'flag-northmark'),
  Sudlandia: pictureUrl('promotion', 'flag-sudlandia'),
  Westria: pictureUrl('promotion', 'flag-westria'),
  Ostmere: pictureUrl('promotion', 'flag-ostmere'),
};
type Team = keyof typeof FLAGS;

const match = (id: number, team_A: Team, team_B: Team, day: number, ended?: Scores): Match => ({
  id,
  team_A,
  team_B,
  team_A_flag: FLAGS[team_A],
  team_B_flag: FLAGS[team_B],
  stage: 'Group stage',
  match_order: id,
  day,
  ended,
});

/** Two to guess, and those that were played. */
export const MATCHES: readonly Match[] = [
  match(1, 'Northmark', 'Sudlandia', 1),
  match(2, 'Westria', 'Northmark', 2),
  match(3, 'Northmark', 'Ostmere', -8, [2, 1]),
  match(4, 'Westria', 'Sudlandia', -5, [1, 3]),
  match(5, 'Ostmere', 'Westria', -2, [0, 0]),
];

const ofDemo = (matchId: number, scores: Scores): Prediction => ({
  customerId: DEMO_ID,
  // Orders from before the first of these matches.
  orderId: String(DEMO_ORDER_ID + 4 + matchId),
  matchId,
  scores,
});

/** One right, one wrong, and one of a match without a goal. */
export const EARLIER_PREDICTIONS: readonly Prediction[] = [
  ofDemo(3, [2, 1]),
  ofDemo(4, [2, 2]),
  ofDemo(5, [0, 0]),
];
