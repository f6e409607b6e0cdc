import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { isEventOrderFlow } from '#/K3VBaseModule/Utils/isEventOrderFlow';
import type { StoreConfigOverride } from '../EventOrderModels';

/** The takeaway's configuration as the chosen event has it. */
export function processStoreConfigResponse<Store extends StoreConfiguration | null | undefined>(
  store: Store,
  changes: StoreConfigOverride | null = null,
  isEvent = false,
): Store {
  if (!isEventOrderFlow(isEvent) || !store || !changes) return store;
  const collection = { ...(store.preorder_hours?.collection as object), ...changes.collection };
  return {
    ...store,
    ...changes.general,
    preorder_hours: { ...store.preorder_hours, collection },
  };
}
