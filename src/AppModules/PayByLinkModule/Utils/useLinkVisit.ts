import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { getProviderForNativePayment } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { selectMenuItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { resetPBLPayment } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { resetPBLAction } from '#/AppModules/ProfileModule/ProfileActions';
import {
  setPrevToCurrentStoreAction,
  updateConfigurationAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import {
  selectBasketStoreConfig,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';

const beginVisit = createTurns();

/** Whatever opens a takeaway changes one of these, long before its menu is there. */
const openedMenu = ({ menuState, uiState }: RootState) => [
  menuState.menuResponse,
  uiState.menuUIState,
  uiState.takeawayDetailsUIState,
];

/**
 * The user goes on filling his own basket: its takeaway, and its gateway, are the current ones again.
 * One whose menu he has opened over the link stays in view.
 */
function returnToBasket({ dispatch, getState }: AppStore, hasOpenedMenu: boolean) {
  const state = getState();
  const own = selectBasketStoreConfig(state);
  if (!own?.id || isCustomerApp()) return;
  const configuration = getConfiguration(state);
  const isCurrent =
    isSameId(own.id, selectStoreConfigResponse(state)?.id) &&
    isSameId(own.id, getStoreId(configuration));
  if (!isCurrent && !hasOpenedMenu) {
    dispatch(setPrevToCurrentStoreAction(own));
    dispatch(updateConfigurationAction({ ...configuration, basket_store_id: own.id }));
    // The one that is held may be of another takeaway. Without any, the basket asks for it itself.
    if (selectMenuItemsObject(state)) dispatch(takeawayListClickAction(own));
  }
  // The gateway is asked for apart from the rest, so it may be the link's even so.
  dispatch(getProviderForNativePayment(own.id));
}

/**
 * While the page of a payment link is open, the app stands at the takeaway that sent the link. A page
 * whose place another link has taken changes nothing as it goes.
 */
export function useLinkVisit() {
  const store = useAppStore();
  useEffect(() => {
    const isNewest = beginVisit();
    const menu = openedMenu(store.getState());
    return () => {
      if (!isNewest()) return;
      store.dispatch(resetPBLAction());
      store.dispatch(resetPBLPayment());
      returnToBasket(store, !shallowEqual(openedMenu(store.getState()), menu));
    };
  }, [store]);
}
