/*
 * Builds a fixed order page around the given order, with `orderId` taken from it. `props` is
 * merged one level deep: passing `countryBaseFeatureGateResponse` replaces the whole object,
 * `live_tracking` included. The state can't be set through a parameter.
 */
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { OrderScreen } from '#/AppModules/OrderManagementModule/Utils/orderScreenProps';

/** What the page of an order under way gives to its widgets. */
export const orderScreen = (
  orderDetails: OrderRecord,
  props: Partial<OrderScreen['props']> = {},
): OrderScreen => ({
  screenName: 'order_status_screen',
  orderDetails,
  isLandscapeWebMode: false,
  state: {
    orderId: orderDetails.id,
    storeConfig: null,
    showTracking: false,
    customer_lat: null,
    customer_long: null,
    emailChecked: true,
    smsChecked: true,
    showReceiveOffersPopup: false,
  },
  props: {
    route: { key: 'order', name: 'order_tracking' },
    orderTrackingDetails: null,
    viewOrderResponse: null,
    countryBaseFeatureGateResponse: { live_tracking: { status: 'ENABLED' } },
    profileResponse: null,
    networkConnected: true,
    isUserLoggedIn: true,
    ...props,
  },
  // The handlers do nothing, so a widget that calls this one finds `state` unchanged afterwards.
  handleSetState() {},
  updateMapInteraction() {},
  handleChatBotAction() {},
  handleHelpClickAction() {},
});
