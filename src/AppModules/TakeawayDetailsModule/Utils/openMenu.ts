import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';

/** Opens the menu of a takeaway whose configuration is there. */
export const menuParams = (storeConfig: StoreConfiguration) => ({
  isFromReOrder: false,
  isFromRecentTakeAway: false,
  storeConfig,
  ...routePlace(storeConfig),
});

/** From a takeaway's page to what it sells. */
export const openMenu = (storeConfig: StoreConfiguration) =>
  handleNavigation('menu_screen', menuParams(storeConfig));
