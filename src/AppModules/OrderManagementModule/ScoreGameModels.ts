import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

/** A match of the score game. */
export interface GameMatch extends ServerRecord {
  readonly id?: LooseNumber;
  readonly team_A?: string;
  readonly team_B?: string;
  readonly team_A_flag?: string;
  readonly team_B_flag?: string;
  readonly team_A_final_score?: LooseNumber | null;
  readonly team_B_final_score?: LooseNumber | null;
  readonly stage?: string;
  readonly match_order?: LooseNumber;
  readonly match_date?: string;
}

/** What the customer expects of a match, and what came of it. */
export interface MatchPrediction extends ServerRecord {
  readonly match_id?: LooseNumber;
  readonly match?: GameMatch | null;
  readonly team_A_prediction?: LooseNumber | null;
  readonly team_B_prediction?: LooseNumber | null;
  readonly prediction_result?: boolean | string | null;
}
