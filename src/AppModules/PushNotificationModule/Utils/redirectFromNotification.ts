/*
 * Leads from a tapped push to the order it names. The push must have data, a user must be signed
 * in and an order id must be there; only then does it wait for the navigation and move. A refund
 * opens the order's own page, anything else its tracking.
 */
import { getOrderDetailsAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import {
  handleReplace,
  navigateReset,
  navigationRef,
  type ResetRoute,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';
import type { PushData } from '#/platform/services/push/types';
import { setAppCurrentStateAction } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { isAboutSubstitution } from './pushMessages';

const { VIEW_ORDER, ORDER_HISTORY, ORDER_TRACKING, TAKEAWAY_LIST_SCREEN } = SCREEN_OPTIONS;

/**
 * Lies below the tracking page, so going back from there leads to the orders.
 */
const orders: ResetRoute = { name: ORDER_HISTORY.route_name };
/** In the wide layout the orders have no tab. */
const ordersBelow: ResetRoute = isLandscapeDevice
  ? orders
  : { name: TAKEAWAY_LIST_SCREEN.route_name, state: { routes: [orders] } };

/** The tap that starts the app comes before there is a screen to leave. */
const whenScreensAreThere = () =>
  new Promise<void>((done) => {
    // A later 'ready' event changes nothing, since a promise settles only once.
    if (navigationRef.isReady()) done();
    else navigationRef.addListener('ready', () => done());
  });

/** Opens what a tapped push is about. */
export async function redirectFromNotification(data: PushData | undefined) {
  const store = getStore();
  if (!data || !selectHasUserLoggedIn(store.getState())) return;
  // Comes before the order id is checked, so it also happens for a push without an order.
  store.dispatch(setAppCurrentStateAction(true));
  const orderId = data.order_info_id;
  if (!isValidString(orderId)) return;

  await whenScreensAreThere();
  if (data.type === 'Refund') {
    handleReplace(VIEW_ORDER.route_name, { orderId, fromPushNotification: true });
    return;
  }
  const params = {
    orderId,
    analyticsObj: { order_id: orderId },
    fromPushNotification: true,
    isFromItemSubstitution: isAboutSubstitution(data),
  };
  // The index counts from zero: 1 makes the tracking page the active one and leaves the orders
  // beneath it.
  navigateReset(1, [ordersBelow, { name: ORDER_TRACKING.route_name, params }]);
  store.dispatch(getOrderDetailsAction(orderId, false, undefined, true));
}
