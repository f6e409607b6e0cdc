import type { AppAction } from '#/App/allActions';
import { SAVED_CARDS_TYPE } from './SavedCardsActions';

export interface SavedCardsState {
  /** True once the service has confirmed that every card is gone. */
  readonly allCardsDeleted: boolean | null;
}

const initialState: SavedCardsState = { allCardsDeleted: null };

export function savedCardsReducer(state = initialState, action: AppAction): SavedCardsState {
  return action.type === SAVED_CARDS_TYPE.DELETE_ALL_SAVED_CARDS_SUCCESS
    ? { ...state, allCardsDeleted: action.allCardsDeleted }
    : state;
}
