/*
 * Gathers the order, the route, the store's state, the customer's position and the page's flags
 * into the one record that the widgets receive. Each source is read by a hook of its own and the
 * results meet in a single memo, so the record is replaced only when one of its parts is. That
 * holds only while the parts keep their identity, which is why some are compared deeply or
 * memoised before they get there.
 */
import { useCallback, useMemo } from 'react';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn, selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import type { OrderRecord } from '../../OrderManagementModels';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import type { OrderScreen } from '../../Utils/orderScreenProps';
import {
  type OrderStatusProps,
  selectFollowedDriver,
  selectFollowedReceipt,
} from './followedOrder';
import { useCustomerPosition } from './useCustomerPosition';
import type { useOrderActions } from './useOrderActions';
import type { useOrderFlags } from './useOrderFlags';

interface Page {
  /**
   * Never null here, unlike in the hooks that fetch or leave: the caller must have an order first.
   */
  readonly order: OrderRecord;
  readonly route: OrderStatusProps['route'];
  readonly actions: ReturnType<typeof useOrderActions>;
  readonly flags: ReturnType<typeof useOrderFlags>['flags'];
  readonly setFlag: ReturnType<typeof useOrderFlags>['setFlag'];
}

/** What the widgets are given; the same record for as long as nothing of it changes. */
export function useOrderScreen({ order, route, actions, flags, setFlag }: Page): OrderScreen {
  const isLandscapeWebMode = useIsWide();
  // May be undefined. The order's own id then serves as orderId, and storeConfig stays undefined.
  const params = route.params;
  // Compared by content, so that a poll that brings the same driver data again in a new object
  // doesn't renew the record.
  const orderTrackingDetails = useAppSelector(
    (state) => selectFollowedDriver(state, params),
    isDeepEqual,
  );
  const viewOrderResponse = useAppSelector((state) => selectFollowedReceipt(state, params));
  const gates = useAppSelector(selectCountryBaseFeatureGateResponse);
  const profileResponse = useAppSelector(selectUserResponse);
  const networkConnected = useAppSelector((state) => Boolean(getNetworkStatus(state)));
  const isUserLoggedIn = useAppSelector(selectHasUserLoggedIn);
  // Keeps its identity until the latitude or longitude changes, so it can be a dependency as a
  // whole.
  const position = useCustomerPosition(order);
  const updateMapInteraction = useCallback(
    (isTouched: boolean) => setFlag('isInteractingWithMap', isTouched),
    [setFlag],
  );
  // Taken out one by one rather than passing on flags, which is a new object after each change.
  // Touching the map sets isInteractingWithMap, and that must not rebuild the record for every
  // widget.
  const { showTracking, smsChecked, emailChecked, showReceiveOffersPopup } = flags;
  const { handleChatBotAction, handleHelpClickAction } = actions;

  // Whatever is added to the record has to be added to the dependencies as well, or the widgets
  // would go on seeing its old value.
  return useMemo(
    () => ({
      screenName: SCREEN_NAME.ORDER_STATUS_SCREEN,
      orderDetails: order,
      isLandscapeWebMode,
      state: {
        orderId: params?.orderId ?? order.id,
        storeConfig: params?.store,
        ...position,
        showTracking,
        smsChecked,
        emailChecked,
        showReceiveOffersPopup,
      },
      props: {
        route,
        orderTrackingDetails,
        viewOrderResponse,
        countryBaseFeatureGateResponse: gates,
        profileResponse,
        networkConnected,
        isUserLoggedIn,
      },
      handleSetState: setFlag,
      updateMapInteraction,
      handleChatBotAction,
      handleHelpClickAction,
    }),
    [
      order,
      isLandscapeWebMode,
      params,
      position,
      showTracking,
      smsChecked,
      emailChecked,
      showReceiveOffersPopup,
      route,
      orderTrackingDetails,
      viewOrderResponse,
      gates,
      profileResponse,
      networkConnected,
      isUserLoggedIn,
      setFlag,
      updateMapInteraction,
      handleChatBotAction,
      handleHelpClickAction,
    ],
  );
}
