import { useCallback, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { setGuestUserTokenFromRoute } from '#/AppModules/AuthModule/AuthActions';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { hideChatButton } from '#/K3VBaseModule/Utils/SupportChat';
import {
  fetchViewOrderDetailsAction,
  getKioskReceipt,
  resetReceiptResponse,
  setOrderIDAction,
} from '../../OrderManagementActions';
import { selectKeyTo, selectOrderID } from '../../OrderManagementSelectors';
import { VIEW_ORDER_SOURCE } from '../../OrderScreenConstants';
import { disableReorderButtonAction } from '../../ReOrderActions';
import { isReceiptLink, type ReceiptRoute, selectReceiptOf } from './receiptRoute';

/** Asks for the receipt that the route names; the same function until it names another one. */
export function useReceiptLoad(route: ReceiptRoute) {
  const { dispatch, getState } = useAppStore();
  const { orderId, storeID, source, token, isViewOrderHit } = route.params ?? {};
  const isLink = isReceiptLink(route);
  return useCallback(() => {
    if (isLink && token) {
      // An answer still on its way for another order must not take this one's place.
      dispatch(setOrderIDAction(orderId));
      dispatch(getKioskReceipt(token));
      return;
    }
    const isHeld = isViewOrderHit && selectReceiptOf(getState(), { params: { orderId, token } });
    const isFromWallet = source === VIEW_ORDER_SOURCE.WALLET;
    if (!isHeld) dispatch(fetchViewOrderDetailsAction(storeID, isFromWallet, orderId, source));
  }, [dispatch, getState, isLink, orderId, storeID, source, token, isViewOrderHit]);
}

/** What happens once, as the receipt opens and as it closes. */
export function useReceiptVisit(route: ReceiptRoute) {
  const { dispatch, getState } = useAppStore();
  const { orderId, token, isFromOrderStatusScreen = false } = route.params ?? {};
  useEffect(() => logScreen(ANALYTICS_SCREENS.VIEW_ORDER), []);
  // The chat that was opened from here shall not float over what follows.
  useEffect(() => hideChatButton, []);

  // Before the first load, which goes by it.
  useLayoutEffect(() => {
    if (selectDineInQuickOrder(getState())) return;
    const key = selectKeyTo(getState(), { orderId, token });
    dispatch(setGuestUserTokenFromRoute(key));
    return () => {
      // The receipt that took this one's place has set its own; the order's page still needs it.
      if (!isFromOrderStatusScreen && getState().authState.guestUserTokenFromRoute === key)
        dispatch(setGuestUserTokenFromRoute(null));
    };
  }, [dispatch, getState, orderId, token, isFromOrderStatusScreen]);

  const close = useEffectEvent(() => {
    const { orderId, isFromOrderStatusScreen } = route.params ?? {};
    const state = getState();
    const isKept = isFromOrderStatusScreen && !selectDineInQuickOrder(state);
    const isReplaced = !token && !isSameId(selectOrderID(state), orderId);
    // The page of a receipt's link clears it itself.
    if (!isKept && !isReplaced && !isReceiptLink(route)) dispatch(resetReceiptResponse());
    dispatch(disableReorderButtonAction(false));
  });
  useEffect(() => () => close(), []);
}
