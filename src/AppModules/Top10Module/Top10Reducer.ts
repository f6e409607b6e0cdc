/*
 * Keeps the top-10 lists and their loading flag. Null means that none were ever set, an empty
 * array that there are none to show. Setting lists also ends the loading.
 */
import type { AppAction } from '#/App/allActions';
import { TOP10_TYPES } from './Top10Actions';
import type { Top10State } from './Top10Models';

const initialState: Top10State = { top10List: null, top10ListFetching: false };

export function top10Reducer(state = initialState, action: AppAction): Top10State {
  switch (action.type) {
    case TOP10_TYPES.SET_TOP_10_LIST:
      return { top10List: action.payload, top10ListFetching: false };
    case TOP10_TYPES.SET_TOP_10_LIST_FETCHING:
      return { ...state, top10ListFetching: action.payload };
    default:
      return state;
  }
}
