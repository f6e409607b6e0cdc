/*
 * Decides where a press on the home's basket button leads. A signed-in user or a guest with a
 * profile goes straight on; anyone else has the basket noted as the route to return to, and then
 * either goes on as well, where instant checkout is enabled, or is asked to sign in. Going on
 * means opening the menu first and the basket on top of it.
 */
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { getInstantCheckoutEnabledStatus } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectBasketStoreConfig,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';

/** The basket's takeaway may not be known yet; then it is the one that is open. */
const selectTakeawayOfBasket = (state: RootState) => {
  const ofBasket = selectBasketStoreConfig(state);
  return isValidElement(ofBasket?.id) ? ofBasket : selectStoreConfigResponse(state);
};

/** The way back from the basket is the menu of its takeaway. */
function openAboveMenu({ dispatch, getState }: AppStore) {
  const takeaway = selectTakeawayOfBasket(getState());
  // With an id from neither source nothing is dispatched and no screen opens.
  if (!isValidElement(takeaway?.id)) return;
  // Comes before the navigation, so that the basket's takeaway has been chosen by the time its
  // menu is asked for.
  dispatch(takeawayListClickAction(takeaway, false));
  handleNavigation('menu_screen', { isFromReOrder: false, isFromCartIcon: true });
  handleNavigation('basket');
}

export function openBasketFromHome(store: AppStore) {
  // Taken once, so the instant checkout test below reads the state from before the redirect was
  // dispatched; openAboveMenu reads the state afresh.
  const state = store.getState();
  if (selectHasUserLoggedIn(state) || selectGuestUserProfile(state)) {
    openAboveMenu(store);
    return;
  }
  store.dispatch(redirectRouteAction('basket'));
  if (getInstantCheckoutEnabledStatus(state)) openAboveMenu(store);
  else handleNavigation('social_login_modal');
}
