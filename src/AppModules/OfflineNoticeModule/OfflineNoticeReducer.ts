import type { AppAction } from '#/App/allActions';
import { UPDATE_CONNECTION_STATUS } from './OfflineNoticeActions';

export interface OfflineNoticeState {
  readonly connectionStatus: boolean;
}

const initialState: OfflineNoticeState = { connectionStatus: true };

export function offlineNoticeReducer(state = initialState, action: AppAction): OfflineNoticeState {
  return action.type === UPDATE_CONNECTION_STATUS
    ? { connectionStatus: action.connectionStatus }
    : state;
}
