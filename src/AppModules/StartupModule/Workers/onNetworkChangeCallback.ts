import type { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { selectHasStartFailed } from '../StartupSelectors';
import { makeStoreConfigCall } from './storeConfiguration';

/** Back from a dead spot, a failed start may succeed, and the takeaway may have opened or closed. */
export function* onNetworkChangeCallback({
  connectionStatus,
  oldConnectionStatus,
}: ReturnType<typeof updateConnectionStatusAction>) {
  const isBack = connectionStatus === true && connectionStatus !== oldConnectionStatus;
  if (!isBack) return;
  if (yield* select(selectHasStartFailed)) yield* put(appInitialSetupAction());
  // Nothing here waits for the answer: a connection that breaks and comes back meanwhile must count as well.
  if (isCustomerApp() && (yield* select(selectS3Response))) yield* beside(makeStoreConfigCall);
}
