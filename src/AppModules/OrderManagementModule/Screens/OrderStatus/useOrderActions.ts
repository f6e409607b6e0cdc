/*
 * Builds the handlers for the presses on an order's page: chat, help, viewing the order, closing
 * popups and moving a refund to the wallet. The handlers are made once and read the current order,
 * route and callbacks from a ref at the time of the press, and the store's state through getState.
 * Help falls back to the chat where its own conditions aren't met, and the transfer closes the
 * cancel popup on its way. Because their identity stays the same, they can be listed as
 * dependencies elsewhere without causing new work.
 */
import { useLayoutEffect, useMemo, useRef } from 'react';
import type { RootState } from '#/App/rootReducer';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { convertProfileResponseToAnalytics } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { getOrderHelpFeatureEnabled } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectHasUserLoggedIn,
  selectLanguageKey,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isNonEmptyString, isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { startHelp, startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { setShowCancelPopup } from '../../OrderHelpActions';
import type { OrderRecord } from '../../OrderManagementModels';
import { VIEW_ORDER_SOURCE } from '../../OrderScreenConstants';
import { getOrderStatusText } from '../../Utils/getOrderStatusText';
import { helpHostOf } from '../../Utils/helpHost';
import { isHelpVisibleHours } from '../../Utils/helpRules';
import { openWalletTransfer, transferableRefund } from '../../Utils/openWalletTransfer';
import { getPaymentType } from '../../Utils/paymentTexts';
import { type OrderStatusProps, selectFollowedReceipt } from './followedOrder';
import type { useOrderFlags } from './useOrderFlags';

const SCREEN = ANALYTICS_SCREENS.ORDER_STATUS;

/**
 * Sends one set of properties to two analytics channels. Nothing is sent without a profile,
 * whereas a missing order only leaves its fields empty, as with an order_id of ''.
 */
function logDislike(state: RootState, order: OrderRecord | null) {
  const profile = selectUserResponse(state);
  if (!profile) return;
  const { businessType, payment, store, id, status } = order ?? {};
  const properties = {
    payment_mode: getPaymentType(payment),
    store_id: String(store?.id ?? ''),
    order_id: String(id ?? ''),
    ...convertProfileResponseToAnalytics(profile, selectCountryIso(state)),
    order_status: getOrderStatusText(status, undefined, false, isNotRestaurant(businessType)),
  };
  // Each channel gets a copy of its own, so that neither can change the record the other holds.
  trackEvent(SEGMENT_EVENTS.THUMBS_DOWN_CLICKED, { ...properties });
  logEvent(SCREEN, SEGMENT_EVENTS.DISLIKE_TAKEAWAY_ORDER, { ...properties });
}

interface Host {
  readonly route: OrderStatusProps['route'];
  /**
   * Null until the order is there; each handler has to cope with that by itself.
   */
  readonly order: OrderRecord | null;
  /** Opens the help beside the order, where there is room for it. */
  readonly openHelpPane?: (host: string | undefined) => void;
  readonly setFlag: ReturnType<typeof useOrderFlags>['setFlag'];
}

/** What the presses on the page do; the same functions as long as it is open. */
export function useOrderActions(host: Host) {
  const { dispatch, getState } = useAppStore();
  const latest = useRef(host);
  // Without a dependency list this runs after every render, before the browser paints, so a press
  // finds the host of the page that is on the screen.
  useLayoutEffect(() => {
    latest.current = host;
  });

  // Inside, latest.current must be read within a handler. Read here, outside of them, it would
  // stay the host of the first render. useOrderScreen lists two of these functions among the
  // dependencies of its own record, which would be rebuilt at each render if they changed.
  return useMemo(() => {
    function handleChatBotAction() {
      const { order } = latest.current;
      const state = getState();
      if (isValidString(order?.id) || isNotRestaurant(order?.businessType))
        startLiveChat({
          profileResponse: selectUserResponse(state),
          orderID: order?.id,
          showNewChatbot: selectIsNewChatBot(state),
        });
      // Logged whether or not a chat was started above.
      logDislike(state, order);
    }

    function handleHelpClickAction() {
      const { order, route, openHelpPane } = latest.current;
      if (!order) return;
      const state = getState();
      const gates = selectCountryBaseFeatureGateResponse(state);
      // With the gate off this is true at any hour. With it on, the hours decide: an order outside
      // them gives false, and the press goes to the chat instead.
      const isCovered =
        !getOrderHelpFeatureEnabled(gates) ||
        isHelpVisibleHours(gates, order.order_placed_on, order.time_zone);
      if (!isCovered || isNotRestaurant(order.businessType)) return handleChatBotAction();
      // At a cold start the profile comes later.
      if (!selectHasUserLoggedIn(state)) return;
      // How the order was paid is taken from the receipt, and is undefined as long as none is
      // held.
      const paidWhere = selectFollowedReceipt(state, route.params)?.online_offline;
      const paid = { ...order, payment: safeStringValue(order.payment), online_offline: paidWhere };
      const helpHost = helpHostOf(paid, state);
      // A page with a pane ends here, and startHelp is left to pages without one. With the gate
      // off the pane still opens, but gets no host.
      if (openHelpPane)
        return openHelpPane(getOrderHelpFeatureEnabled(gates) ? helpHost : undefined);
      const { orderId, storeID } = route.params ?? {};
      // The store named by the route wins; the order's own store serves when the route has no
      // valid one.
      const store = isValidString(storeID) ? storeID : order.store?.id;
      startHelp(
        selectUserResponse(state),
        store,
        selectLanguageKey(state),
        gates,
        orderId,
        helpHost,
      );
    }

    function handleViewOrderClick() {
      const { order, route } = latest.current;
      // Counted before the order is checked, so a press that leads nowhere is logged too.
      logEvent(SCREEN, ANALYTICS_EVENTS.VIEW_ORDER_BUTTON_CLICKED);
      if (!order || !isValidString(order.id)) return;
      const { storeID, name, token } = route.params ?? {};
      // The name of the configured store stands in when the route brings an empty name or none.
      const ownName = selectStoreConfigResponse(getState())?.name;
      handleNavigation(SCREEN_OPTIONS.VIEW_ORDER.route_name, {
        data: order,
        orderId: order.id,
        storeID,
        token,
        sending: order.sending,
        name: isNonEmptyString(name) ? name : ownName,
        source: VIEW_ORDER_SOURCE.ORDER_STATUS,
        delivery_time: order.delivery_time,
        isViewOrderHit: true,
        isFromOrderStatusScreen: true,
      });
    }

    // The popup is held in two places, the store, where useOrderFollowing switches it on after a
    // cancellation, and a flag of the page. Both are cleared, or one could keep it open.
    function closeCancelPopup() {
      dispatch(setShowCancelPopup(false));
      latest.current.setFlag('showCancelOrder', false);
    }

    function onClickTransferMessage() {
      const { order } = latest.current;
      // Closes the popup even when there is no order to transfer a refund for.
      closeCancelPopup();
      if (order) openWalletTransfer({ dispatch, getState }, transferableRefund(order));
    }

    return {
      handleChatBotAction,
      handleHelpClickAction,
      handleViewOrderClick,
      closeCancelPopup,
      closeSubstitutions: () => latest.current.setFlag('showItemsSubstitutedPopup', false),
      onClickTransferMessage,
    };
  }, [dispatch, getState]);
}
