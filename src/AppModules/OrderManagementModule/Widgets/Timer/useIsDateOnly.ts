import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

/** Whether the takeaway promises days, not times. */
export function useIsDateOnly(store: StoreConfiguration | Missing): boolean {
  return useAppSelector((state) => {
    // The takeaway that was opened last may be another one.
    const opened = selectStoreConfigResponse(state);
    const own = isSameId(opened?.id, store?.id) ? opened : store;
    return own?.set_preorder_to_select_date_only === Constants.ENABLED;
  });
}
