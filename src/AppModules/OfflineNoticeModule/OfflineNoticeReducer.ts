import {
  UPDATE_CONNECTION_STATUS,
  type updateConnectionStatusAction,
} from './OfflineNoticeActions';

export interface OfflineNoticeState {
  readonly connectionStatus: boolean;
}

const initialState: OfflineNoticeState = { connectionStatus: true };

export function offlineNoticeReducer(
  state = initialState,
  action: ReturnType<typeof updateConnectionStatusAction>,
): OfflineNoticeState {
  return action.type === UPDATE_CONNECTION_STATUS
    ? { connectionStatus: action.connectionStatus }
    : state;
}
