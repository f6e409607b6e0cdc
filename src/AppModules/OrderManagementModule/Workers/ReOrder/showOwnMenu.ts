import { getMenuLastSyncTime } from '#/AppModules/MenuModule/MenuSelectors';
import { makeGetMenuApiCall } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';

/** With the basket from before its takeaway is shown again, but the menu may still be the other's. */
export function* showOwnMenu() {
  const storeConfigResponse = yield* select(selectStoreConfigResponse);
  const held = yield* select(getMenuLastSyncTime);
  const id = storeConfigResponse?.id;
  if (!id || !held || String(held).startsWith(`${id}_`)) return;
  yield* makeGetMenuApiCall({ storeConfigResponse, showShimmer: true });
}
