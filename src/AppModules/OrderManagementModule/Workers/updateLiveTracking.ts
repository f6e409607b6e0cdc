/*
 * Passes the running orders to the phone when the feature gate, the app flavour and a configurator
 * flag all allow it: a live activity on iOS, a notification on Android. The orders are read from
 * the store by walking the list of ids, so an id whose order isn't loaded is dropped. The checks
 * come first, so a switched-off feature costs no work on the orders. A failure along the way ends
 * in a report instead of reaching the caller.
 */
import type { RootState } from '#/App/rootReducer';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { convertFloat } from '#/K3VBaseModule/Utils/Guards';
import { startLiveActivityIOS } from '#/K3VBaseModule/Utils/LiveActivities';
import { isAndroid, isIOS } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';
import { liveOrderNotification } from '#/platform/device/liveOrderNotification';
import { getLiveOrdersForPushNotification } from '../Utils/liveOrders';

/** The first system with live activities. */
const FIRST_IOS = 16.1;

/** The listed orders, in the list's order. */
const getOrdersFromReducer = ({ orderManagementState }: RootState) =>
  (orderManagementState.orderListArrayId ?? []).flatMap(
    (id) => orderManagementState.orderListObject?.[id] ?? [],
  );

/** Shows the running orders outside of the app: on the lock screen, or in a notification. */
export function* updateLiveTracking() {
  try {
    const gate = (yield* select(selectCountryBaseFeatureGateResponse))?.liveBackgroundTracking;
    const isHidden = yield* select(
      ({ appConfiguratorState }) => appConfiguratorState.hide_timer_in_order_tracking,
    );
    // The gate has to say true outright, so one that hasn't loaded counts as switched off.
    if (gate?.enable !== true || !isYumviaApp() || isHidden) return;
    const orders = yield* select(getOrdersFromReducer);

    if (isIOS() && gate.options?.enableInIos === true) {
      if (convertFloat(device.osVersion) >= FIRST_IOS)
        startLiveActivityIOS(getLiveOrdersForPushNotification(orders));
    } else if (isAndroid() && gate.options?.enableInAndroid === true) {
      const live = getLiveOrdersForPushNotification(orders);
      // Android is called with at least one running order, whereas iOS is handed an empty list as
      // well.
      if (live.length > 0)
        liveOrderNotification()?.triggerLiveOrderPushNotification(JSON.stringify(live));
    }
  } catch (failure) {
    // The orders themselves are shown all the same.
    reportUnexpected(failure);
  }
}
