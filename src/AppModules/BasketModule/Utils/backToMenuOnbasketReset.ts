import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import {
  checkIfScreenInStack,
  getCurrentPageFromNavigation,
  handleGoBack,
  handleNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';

/** Leads away from a basket that was emptied while the user looked at it. */
export function backToMenuOnbasketReset({
  town,
  slug_name,
}: Pick<StoreConfiguration, 'town' | 'slug_name'>) {
  const route = getCurrentPageFromNavigation();
  if (route === 'basket_location_request_modal') handleGoBack();
  if (route !== 'basket' && route !== 'checkout') return;
  const open = checkIfScreenInStack('menu_screen') ? handleNavigation : handleReplace;
  open('menu_screen', {
    town: seoFriendlyUrl(town, true, town),
    slug_name: seoFriendlyUrl(slug_name),
  });
}
