/*
 * Opens the menu so that the user can add to a basket that is too small, then makes the picked
 * address the order's. How the menu opens depends on the case: a reorder replaces the current
 * page, a guest outside the customer app navigates, and the others get a reset stack. Navigation
 * comes first, and the store is touched only if an address was picked.
 */
import type { AppStore } from '#/App/createAppStore';
import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  handleNavigation,
  handleReplace,
  navigateReset,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { updateBasketAction } from '../../BasketActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';

/**
 * Partial, because the popup may have been opened without params.
 */
type Params = Partial<ParamsOf<'minimum_order_popup_modal'>>;

/** Leaves the menu above the page where the app begins. */
function resetToMenu(params: ParamsOf<'menu_screen'>, isWide: boolean) {
  const menu = { name: 'menu_screen', params } as const;
  // The number is the index of the page in front: 1 puts the menu above the list, so that going
  // back leads there. On a narrow customer app the only route is the list, and the menu sits in
  // its nested state.
  if (!isCustomerApp()) navigateReset(1, [{ name: 'takeaway_list_screen' }, menu]);
  else if (!isWide) navigateReset(0, [{ name: 'takeaway_list_screen', state: { routes: [menu] } }]);
  else if (isWeb()) navigateReset(1, [{ name: 'home_screen' }, menu]);
  // On a tablet the menu itself is that page.
  else navigateReset(0, [menu]);
}

/** To the menu, for what the order still lacks; it then goes to the address that was picked. */
export function openMenuForMore(
  { dispatch, getState }: AppStore,
  { isFromReOrder, isFromBasket, reOrderActionParams, selectedAddress, ...takeaway }: Params,
  isWide: boolean,
) {
  // Shared by all three ways of opening; the reorder branch overrides two of the flags and adds
  // the store's id.
  const menu = {
    isFromReOrder: false,
    isFromCartIcon: true,
    fromMinimumOrderPopUp: true,
    town: seoFriendlyUrl(takeaway.town),
    slug_name: seoFriendlyUrl(takeaway.slug_name),
  };
  // Checked before the guest status, so a guest's reorder also replaces the page. Without reorder
  // params storeID is undefined.
  if (isFromReOrder) {
    const storeID = reOrderActionParams?.storeID;
    handleReplace('menu_screen', { ...menu, isFromReOrder, isFromCartIcon: false, storeID });
  } else if (selectIsGuestUser(getState()) && !isCustomerApp()) {
    // Keeps the guest's existing stack instead of resetting it.
    handleNavigation('menu_screen', menu);
  } else {
    resetToMenu(menu, isWide);
  }

  // Without a picked address the order type and the basket stay as they are.
  if (!selectedAddress) return;
  // Dispatched ahead of the basket update below, which concerns the order with its new type and
  // address.
  dispatch(
    updateSelectedOrderType({
      selectedOrderType: ORDER_TYPE.DELIVERY,
      selectedPostcode: selectedAddress.postcode,
      selectedAddressId: selectedAddress.id,
      resetDeliveryLookUp: true,
    }),
  );
  dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  if (isFromBasket) dispatch(setIsNewUserLOcation(false));
}
