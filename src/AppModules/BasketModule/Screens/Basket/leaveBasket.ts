import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import {
  checkIfScreenInStack,
  handleNavigation,
  leaveFor,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { selectIsGuestParticipant } from '../../BasketGroupSelectors';
import { getInstantCheckoutEnabledStatus } from '../../BasketPaymentSelectors';
import { selectBasketViewItems } from '../../BasketSelectors';
import { openMenuInstead } from '../../Utils/openMenuInstead';
import type { BasketVisit } from './visit';

/** An empty basket that stayed below would send whoever comes back to it here again. */
const redirectToHome = () => leaveFor(isCustomerApp() ? 'home_screen' : 'takeaway_list_screen');

const takeawayOf = ({ store }: Pick<BasketVisit, 'store'>) =>
  selectStoreConfigResponse(store.getState());

/** The back button, a hardware key or an offer that lacks its partner; answers that a key was heard. */
export function handleAddMoreItemClick(visit: BasketVisit): true {
  const { params, store } = visit;
  const takeaway = takeawayOf(visit);
  const storeID = params.reOrderActionParams?.storeID ?? takeaway?.id;
  const isKnown = isValidElement(storeID) || (takeaway?.town && takeaway.slug_name);
  const menu = {
    ...params,
    isFromReOrder: true,
    isFromCartIcon: false,
    storeID,
    ...routePlace(takeaway),
  };
  if (!isKnown) redirectToHome();
  else if (checkIfScreenInStack('menu_screen')) handleNavigation('menu_screen', menu);
  else if (selectIsNewDineInFlow(store.getState()))
    handleNavigation('takeaway_list_screen', { screen: 'menu_screen' });
  else openMenuInstead(menu);
  return true;
}

/** To the menu of a basket that is no longer the user's. */
export function handleBackCheckout(visit: Pick<BasketVisit, 'store'>) {
  const place = routePlace(takeawayOf(visit));
  if (checkIfScreenInStack('menu_screen')) handleNavigation('menu_screen', place);
  else openMenuInstead(place);
}

/** Whether the user may hold a basket here, and has one. */
export function mayStay({ store, params }: BasketVisit): boolean {
  const state = store.getState();
  const isAllowed =
    selectHasUserLoggedIn(state) ||
    selectIsGuestUser(state) ||
    getInstantCheckoutEnabledStatus(state) ||
    selectIsGuestParticipant(state) ||
    selectIsAtTable(state);
  const hasContent =
    state.basketState.localCartItemQuantityAndPrice !== null ||
    isArrayNonEmpty(selectBasketViewItems(state)) ||
    Boolean(params.isFromReOrder);
  return Boolean(isAllowed) && hasContent;
}

/** There is nothing to show, or the user may hold no basket. */
export function handleEmptyCartBasketScreen(visit: Pick<BasketVisit, 'store' | 'params'>) {
  const takeaway = takeawayOf(visit);
  const { id, town, slug_name } = takeaway ?? {};
  if (!isValidElement(id) && !(town && slug_name)) {
    redirectToHome();
    return;
  }
  openMenuInstead({
    ...visit.params,
    isFromReOrder: false,
    isFromCartIcon: false,
    storeID: id,
    ...routePlace(takeaway),
  });
}
