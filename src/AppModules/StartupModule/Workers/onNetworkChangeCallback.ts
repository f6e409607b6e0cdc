import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { makeStoreConfigCall } from './storeConfiguration';

interface ConnectionChange {
  readonly connectionStatus?: boolean | null;
  readonly oldConnectionStatus?: boolean | null;
}

/** Back from a dead spot, the takeaway may have opened or closed. */
export default function* onNetworkChangeCallback({
  connectionStatus,
  oldConnectionStatus,
}: ConnectionChange) {
  const isBack = connectionStatus === true && connectionStatus !== oldConnectionStatus;
  // Nobody waits for it: a connection that breaks and comes back meanwhile must count as well.
  if (isBack && isCustomerApp() && (yield* select(selectS3Response)))
    yield* beside(makeStoreConfigCall);
}
