/*
 * Replaces the navigation stack once an order is placed, and forwards typed navigation calls. The
 * reset builds its candidate routes first, then picks the stack by sign-in and device. The first
 * number given to `navigateReset` is the index of the active route, so it must be the position of
 * the tracking in the list.
 */
import { navigateReset, type ResetRoute } from '#/K3VBaseModule/Navigation/NavigationService';
import { type RouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ParamsArgument } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { reportFailure } from '#/platform/services/reportFailure';
import { isLandscapeDevice } from './ScreenModes';

interface PlacedOrder {
  readonly cartID: LooseNumber;
  readonly storeID?: LooseNumber | null;
  readonly isUserLoggedIn?: boolean;
}

/** Leaves only the tracking of the order, over the user's orders: no way back into the checkout. */
export function resetStackAndNavigateToOrders({ cartID, storeID, isUserLoggedIn }: PlacedOrder) {
  const tracking: ResetRoute = {
    name: SCREEN_OPTIONS.ORDER_TRACKING.route_name,
    params: { orderId: cartID, storeID, analyticsObj: { order_id: cartID, store_id: storeID } },
  };
  const orders: ResetRoute = {
    name: SCREEN_OPTIONS.ORDER_HISTORY.route_name,
    params: { orderId: cartID, storeID },
  };
  // Nests the orders in the state of the tab screen, so that going back from the tracking leads to
  // the orders inside the tabs.
  const ordersInTabs: ResetRoute = {
    name: SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name,
    state: { routes: [orders] },
  };
  // A guest gets no orders screen below, so the tracking is the only route.
  if (!isUserLoggedIn) return navigateReset(0, [tracking]);
  // On a landscape device the orders are first tried as a route of their own. If that call throws,
  // the failure is reported and control goes on to the reset with tabs, so the user still leaves
  // the checkout.
  if (isLandscapeDevice) {
    try {
      return navigateReset(1, [orders, tracking]);
    } catch (failure) {
      reportFailure(failure);
    }
  }
  navigateReset(1, [ordersInTabs, tracking]);
}

export const handleNavigationForOrders = <Name extends RouteName>(
  navigate: ScreenNavigation['navigate'],
  route: Name,
  ...params: ParamsArgument<Name>
): void => navigate(route, ...params);
