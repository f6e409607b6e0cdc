import { updateConfigurationAction } from '#/K3VBaseModule/AppState/StartupActions';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

/** Makes all requests that follow go to this takeaway, where the app has many. */
export function* updateStoreID({
  storeID,
  storeInfo,
}: {
  readonly storeID?: LooseNumber | null;
  readonly storeInfo?: { readonly config_id?: LooseNumber | null } | null;
}) {
  if (isCustomerApp()) return;
  const configuration = yield* select(getConfiguration);
  const basket_store_id = storeID ?? storeInfo?.config_id ?? null;
  yield* put(updateConfigurationAction({ ...configuration, basket_store_id }));
}
