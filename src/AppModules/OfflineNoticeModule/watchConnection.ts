import { NETINFO_CONSTANTS } from '#/K3VBaseModule/Constants/Constants';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { connectivity } from '#/platform/network/connectivity';
import { updateConnectionStatusAction } from './OfflineNoticeActions';

const { REACHABILITY_URL, APP_TIMEOUT, WEB_TIMEOUT } = NETINFO_CONSTANTS;

/**
 * Keeps the store's connection status true to the device's, for the whole life of the app: a status
 * that nobody renews would stay "offline" for good. Returns how to stop.
 */
export function watchConnection(): () => void {
  const { dispatch, getState } = getStore();
  connectivity.configure({
    address: REACHABILITY_URL,
    timeout: isWeb() ? WEB_TIMEOUT : APP_TIMEOUT,
  });
  let isFirst = true;
  return connectivity.follow((isConnected) => {
    const before = getNetworkStatus(getState());
    if (isFirst || isConnected !== before)
      dispatch(updateConnectionStatusAction(isConnected, before));
    isFirst = false;
  });
}
