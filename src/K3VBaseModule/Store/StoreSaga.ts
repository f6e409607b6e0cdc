import { call } from 'typed-redux-saga';
import { AUTH_TYPE, type setLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import {
  UPDATE_CONNECTION_STATUS,
  type updateConnectionStatusAction,
} from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { fetchAgain, onSignOut } from './keptActions';
import { every } from './policies';

function* giveUpPresses(signOut: ReturnType<typeof setLogoutAction>) {
  yield* call(onSignOut, signOut);
}

function* fetchWhenOnline({ connectionStatus }: ReturnType<typeof updateConnectionStatusAction>) {
  if (connectionStatus) yield* call(fetchAgain);
}

/** Looks after the actions that wait for their workers. */
export function* StoreSaga() {
  yield* every(AUTH_TYPE.SET_LOGOUT_ACTION, giveUpPresses);
  yield* every(UPDATE_CONNECTION_STATUS, fetchWhenOnline);
}
