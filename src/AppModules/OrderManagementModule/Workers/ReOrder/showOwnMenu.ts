import { getMenuLastSyncTime } from '#/AppModules/MenuModule/MenuSelectors';
import { makeGetMenuApiCall } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';

/** With the basket from before its takeaway is shown again, but the menu may still be the other's. */
export function* showOwnMenu() {
  const storeConfigResponse = yield* select(selectStoreConfigResponse);
  const id = storeConfigResponse?.id;
  if (!id) return;
  if ((yield* select()).uiState.menuUIState === UI_STATE_TYPES.LOADING) {
    // A page has begun to load the other's, which would come in under this one's name.
    yield* put(takeawayListClickAction(storeConfigResponse));
    return;
  }
  const held = yield* select(getMenuLastSyncTime);
  if (!held || String(held).startsWith(`${id}_`)) return;
  yield* makeGetMenuApiCall({ storeConfigResponse, showShimmer: true });
}
