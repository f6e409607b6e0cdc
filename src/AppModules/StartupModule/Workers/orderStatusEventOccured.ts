import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { handleNavigationForOrders } from '#/K3VBaseModule/Utils/OrderNavigation';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { HOME_TYPE } from '#/YumviaApp/HomeModule/YumviaHomeActions';

/** Opens the tracking of the order whose live activity was pressed. */
export default function* orderStatusEventOccured({
  payload: orderId,
}: {
  readonly payload?: LooseNumber | null;
}) {
  if (!isValidElement(orderId)) return;
  const { orderManagementState, yumviaHomeState } = yield* select((state) => state);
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
  yield* put({
    type: ORDER_MANAGEMENT_TYPE.ORDER_DETAILS,
    orderId,
    refreshDriver: false,
    isFromNotification: true,
  });
  yield* put({ type: HOME_TYPE.SET_APP_CURRENT_STATE, payload: true });
}
