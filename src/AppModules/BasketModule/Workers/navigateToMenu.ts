import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import {
  checkIfScreenInStack,
  getCurrentPageFromNavigation,
  handleGoBack,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { openMenuInstead } from '../Utils/openMenuInstead';

/** Opens the takeaway's menu; the action that starts it comes from the cart's icon. */
export function* navigateToMenu(
  isFromCartIcon: unknown = false,
  replace = false,
  isFromClearCart = false,
) {
  const storeConfig = yield* select(selectStoreConfigResponse);
  if (!storeConfig) {
    handleNavigation('home');
    return;
  }
  const params = {
    isFromCartIcon: Boolean(isFromCartIcon),
    isFromReOrder: false,
    isFromRecentTakeAway: false,
    storeConfig,
    isLoading: Boolean(isFromCartIcon),
    ...routePlace(storeConfig),
    storeID: storeConfig.id,
    isFromClearCart,
  };
  // After a reload no menu is below the basket, which must not stay below this one.
  const isAboveBasket = checkIfScreenInStack('basket') && !checkIfScreenInStack('menu_screen');
  if (!replace && !isAboveBasket) {
    handleNavigation('menu_screen', params);
    return;
  }
  if (getCurrentPageFromNavigation() === 'basket_location_request_modal') handleGoBack();
  openMenuInstead(params);
}
