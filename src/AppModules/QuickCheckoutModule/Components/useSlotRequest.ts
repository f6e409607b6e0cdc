import { getPreorderSlotsFormAPISAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';

/** Loads anew for which times the takeaway takes orders; an event has its own. */
export function useSlotRequest() {
  const { dispatch, getState } = useAppStore();
  return () => {
    const state = getState();
    const takeaway = selectStoreConfigResponse(state);
    if (!takeaway || selectIsEventOrder(state)) return;
    const { id: storeId, host } = takeaway;
    dispatch(getPreorderSlotsFormAPISAction({ storeId, host, configType: selectEnvConfig(state) }));
  };
}
