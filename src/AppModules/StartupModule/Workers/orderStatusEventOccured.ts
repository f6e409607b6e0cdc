/*
 * Takes an order id from an event, opens the tracking screen with what the order list already
 * knows, and then asks for the order's details.
 */
import { getOrderDetailsAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { orderStatusEventOccuredAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { handleNavigationForOrders } from '#/K3VBaseModule/Utils/OrderNavigation';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { setAppCurrentStateAction } from '#/YumviaApp/HomeModule/YumviaHomeActions';

/** Opens the tracking of the order whose live activity was pressed. */
export function* orderStatusEventOccured({
  payload: orderId,
}: ReturnType<typeof orderStatusEventOccuredAction>) {
  if (!isValidElement(orderId)) return;
  // Both parts come from one snapshot, so fromPushNotification carries the value from before the
  // actions dispatched below.
  const { orderManagementState, yumviaHomeState } = yield* select((state) => state);
  // The list may not be loaded or may lack this order. The empty object then leaves store and
  // sending undefined, and the screen still opens with the order id alone.
  const { store, sending } = orderManagementState.orderListObject?.[String(orderId)] ?? {};
  handleNavigationForOrders(handleNavigation, SCREEN_OPTIONS.ORDER_TRACKING.route_name, {
    orderId,
    storeID: store?.id,
    name: getTakeawayName(store?.name),
    analyticsObj: { order_id: orderId },
    fromPushNotification: yumviaHomeState.isAppOpen,
    sending,
    store,
  });
  yield* put(getOrderDetailsAction(orderId, false, undefined, true));
  yield* put(setAppCurrentStateAction(true));
}
