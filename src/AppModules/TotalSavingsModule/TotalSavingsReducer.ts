/*
 * Keeps the latest savings answer as a whole record. It is null until a first success, and each
 * later success replaces it outright; other actions return the same state, so nothing redraws for
 * them.
 */
import type { AppAction } from '#/App/allActions';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { TOTAL_SAVING_TYPE } from './TotalSavingsActions';

export interface TotalSavingsAnswer extends ServerRecord {
  readonly totalSavings?: LooseNumber;
}

export interface TotalSavingsState {
  readonly totalSavingsResponse: TotalSavingsAnswer | null;
}

const initialState: TotalSavingsState = { totalSavingsResponse: null };

export function totalSavingsReducer(state = initialState, action: AppAction): TotalSavingsState {
  return action.type === TOTAL_SAVING_TYPE.TOTAL_SAVING_SUCCESS
    ? { totalSavingsResponse: action.payload }
    : state;
}
