import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';

/** Tells somebody who is offline why nothing happens: a request that fails for it does so in silence. */
export function saysOffline(): boolean {
  if (getNetworkStatus(getStore().getState())) return false;
  showErrorMessage(LOCALIZATION_STRINGS.NO_INTERNET_CONNECTION);
  return true;
}
