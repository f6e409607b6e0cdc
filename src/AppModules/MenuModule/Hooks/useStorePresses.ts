import { showHideOrderTypeAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { getStoreConfigAction } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { handleAboutPress } from '../Utils/menuNavigation';

/** Opens the information page of the takeaway whose menu is open. */
export function useAboutPress() {
  const store = useAppStore();
  return () =>
    handleAboutPress(
      selectStoreConfigResponse(store.getState()),
      () => store.dispatch(getStoreConfigAction()),
      (isShown) => store.dispatch(showHideOrderTypeAction(isShown)),
    );
}

/** Opens the choice of a time; meanwhile the chosen one is checked again. */
export function useSchedulePress() {
  const store = useAppStore();
  return () => {
    store.dispatch(slotValidationAction(selectStoreConfigResponse(store.getState())?.id));
    handleNavigation('schedule_order_modal');
  };
}
