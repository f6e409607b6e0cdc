import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import {
  restartAppAction,
  updateConfigurationAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { restart } from '#/platform/device/restart';

/**
 * Starts the app anew against another back end. The session goes in the same moment as the address
 * changes: the old one's tokens are nothing for the new one.
 */
export async function switchEnvironment(record: EnvConfigRecord) {
  const { dispatch, persistor } = getStore();
  dispatch(restartAppAction());
  dispatch(updateConfigurationAction(record));
  await persistor?.flush();
  restart();
}
