import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';

const ORDERS = SCREEN_OPTIONS.ORDER_HISTORY.route_name;

/** Orders are a screen of their own in wide layouts, and a tab elsewhere. */
export function navigationToOrdersPage(isOwnScreen = false) {
  if (isOwnScreen) handleNavigation(ORDERS);
  else handleNavigation(SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name, { screen: ORDERS });
}
