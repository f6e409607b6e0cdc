import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import { SAVED_CARDS_TYPE } from './SavedCardsActions';

export interface SavedCardsState {
  /** True once the service has confirmed that every card is gone. */
  readonly allCardsDeleted: boolean | null;
}

const initialState: SavedCardsState = { allCardsDeleted: null };

export function savedCardsReducer(
  state = initialState,
  action: Act<typeof SAVED_CARDS_TYPE.DELETE_ALL_SAVED_CARDS_SUCCESS, { allCardsDeleted: boolean }>,
): SavedCardsState {
  return action.type === SAVED_CARDS_TYPE.DELETE_ALL_SAVED_CARDS_SUCCESS
    ? { ...state, allCardsDeleted: action.allCardsDeleted }
    : state;
}
