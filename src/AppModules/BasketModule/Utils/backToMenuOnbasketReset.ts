/*
 * Looks at the current page and acts only if it depends on the basket: the location request is
 * closed, and the basket or checkout gives way to the menu.
 */
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import {
  checkIfScreenInStack,
  getCurrentPageFromNavigation,
  handleGoBack,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { openMenuInstead } from './openMenuInstead';

/** Leads away from a basket that was emptied while the user looked at it. */
export function backToMenuOnbasketReset(
  takeaway: Pick<StoreConfiguration, 'town' | 'slug_name'> | Missing,
) {
  const route = getCurrentPageFromNavigation();
  if (route === 'basket_location_request_modal') handleGoBack();
  // route still names the page from before going back, so closing the location request ends here.
  if (route !== 'basket' && route !== 'checkout') return;
  const place = routePlace(takeaway);
  // A menu already in the stack is returned to with the takeaway's place.
  if (checkIfScreenInStack('menu_screen')) handleNavigation('menu_screen', place);
  else openMenuInstead(place);
}
