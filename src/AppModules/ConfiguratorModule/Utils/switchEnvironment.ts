import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import {
  restartAppAction,
  updateConfigurationAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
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
  if ((await persistor?.flush()) === false) {
    // The restart brings the old back end back, but not before this was read.
    showFailedPress(LOCALIZATION_STRINGS.NOTIFICATION_SAVE_FAILED);
    await new Promise((goOn) => setTimeout(goOn, FAILED_PRESS_MS));
  }
  restart();
}
