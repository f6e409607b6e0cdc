/*
 * Keeps the version numbers from the last successful answer, for the update dialog to compare.
 */
import type { AppAction } from '#/App/allActions';
import { VERSION_UPDATE_API } from './UpdateActions';

export interface UpdateState {
  readonly forcedVersionNumber?: string;
  readonly optionalVersionNumber?: string;
}

const initialState: UpdateState = {};

export function updateReducer(state = initialState, action: AppAction): UpdateState {
  if (action.type !== VERSION_UPDATE_API.GET_VERSION_UPDATE_SUCCESS) return state;
  const { data } = action.payload;
  // Both fields are replaced together, so an answer without data clears the numbers known before.
  return { forcedVersionNumber: data?.last_forced_version, optionalVersionNumber: data?.name };
}
