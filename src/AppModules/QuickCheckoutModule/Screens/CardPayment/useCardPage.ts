/*
 * Turns what a payment provider's page does, meaning the addresses it opens and the messages it
 * posts, into one outcome for the order: paid, cancelled, refused or given up. Addresses come in
 * through followAddress and raw messages through takeMessage, and both do nothing once the
 * isDecided ref is set. Each ending goes through closeWebView, which stops the page, restarts the
 * checkout for a basket order and goes back. A paid order then moves on to the orders, while a
 * refusal only sets hasFailed and leaves the page open.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { orderPlacedSuccessfully } from '#/AppModules/BasketModule/BasketActions';
import { selectTotal } from '#/AppModules/BasketModule/BasketPriceSelectors';
import {
  makeGetOrderListAction,
  setPBLOrderProcessing,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { resetReferral } from '#/AppModules/ProfileModule/ProfileActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logBackPress, logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { getGraphQlQuery } from '#/K3VBaseModule/Logs/getGraphQlQuery';
import { newCardPaymentLogAction } from '#/K3VBaseModule/Logs/LogActions';
import { YV_LOG_ERROR_CODE, YV_LOG_TYPE } from '#/K3VBaseModule/Logs/LogConstants';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { urlWithoutSecrets } from '#/K3VBaseModule/Network/redact';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { resetStackAndNavigateToOrders } from '#/K3VBaseModule/Utils/OrderNavigation';
import type { WebViewHandle } from '#/platform/ui/webView';
import {
  restartQuickCheckout,
  trackOrderPlacedEvent,
  trackUserCancelledPayment,
} from '../../QuickCheckoutActions';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { hasMarker } from '../../Utils/addressMarkers';

export type CardPageParams = ParamsOf<'webview_payment'>;

const SCREEN = ANALYTICS_SCREENS.QC_PAYMENT_PAGE;

/** The order that is paid there; a page that was opened by its address knows only the basket. */
const selectPaidId = (state: RootState, { isFromPBL, cartId }: CardPageParams = {}) =>
  isFromPBL ? cartId : (cartId ?? selectBasketID(state));

/** The record of the error log; the page's address may carry a session. */
function logRecord(state: RootState, params: CardPageParams | undefined) {
  // Without a profile response both fields are undefined, and the record is built all the same.
  const { id, phone } = state.profileState.profileResponse ?? {};
  const { url, storeID } = params ?? {};
  return {
    customerID: id,
    phone,
    storeID,
    cartID: selectPaidId(state, params),
    total: selectTotal(state)?.value,
    webViewUrl: url && urlWithoutSecrets(url),
  };
}

/** The text that a raw data page gives as the reason. */
function errorIn(message: string): string | undefined {
  try {
    // A message of {"error":"Declined"} gives "Declined"; {"error":42} and an empty error give
    // undefined. The text "null" parses to null, which can't be destructured, hence the empty
    // object. Text that is no JSON at all ends in the catch.
    const { error } = JSON.parse(message) ?? {};
    return typeof error === 'string' && error ? error : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Decides by the addresses of a payment provider's page what has become of the payment. The first
 * decision counts: redirects and messages may still come in while the screen closes.
 */
export function useCardPage(
  params: CardPageParams | undefined,
  page: RefObject<WebViewHandle | null>,
) {
  const { url, storeID, isFromPBL = false, cartId } = params ?? {};
  const store = useAppStore();
  const { dispatch } = store;
  // A ref and not state, because it must change at once: a second redirect can come before the
  // next render and has to find the decision already made.
  const isDecided = useRef(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Reads the store at the moment of the call, so a handler that runs long after the render still
  // gets the current basket.
  const paidId = () => selectPaidId(store.getState(), params);

  // As an effect event it sees the latest params without being a dependency, so the effect below
  // doesn't log a new start whenever the params object is replaced.
  const logStart = useEffectEvent(() => {
    const log = logRecord(store.getState(), params);
    const { NEW_CARD_PAYMENT_INITIATED } = YV_LOG_TYPE;
    const { NEW_CARD_PAYMENT_ERROR_CODE } = YV_LOG_ERROR_CODE;
    dispatch(
      newCardPaymentLogAction(
        getGraphQlQuery(NEW_CARD_PAYMENT_INITIATED, log, NEW_CARD_PAYMENT_ERROR_CODE),
      ),
    );
  });
  // Runs once for each url. The cleanup therefore runs on a change of url as well as on unmount,
  // and clears the processing flag both times.
  useEffect(() => {
    logScreen(SCREEN);
    logStart();
    return () => {
      dispatch(setPBLOrderProcessing(false));
      logBackPress(SCREEN);
    };
  }, [dispatch, url]);

  // A reason marks an ending without payment: it is logged and tracked for a basket order. succeed
  // passes none, so a paid order leaves no cancellation behind.
  function closeWebView(reason?: string) {
    page.current?.stopLoading();
    setIsLeaving(false);
    // A page opened for a PBL order skips this block, so the checkout of the customer's own basket
    // isn't restarted and no cancellation is recorded against it.
    if (!isFromPBL) {
      dispatch(restartQuickCheckout());
      if (reason) {
        const log = logRecord(store.getState(), params);
        const { NEW_CARD_PAYMENT_CANCELLED } = YV_LOG_TYPE;
        const { NEW_CARD_PAYMENT_ERROR_CODE } = YV_LOG_ERROR_CODE;
        dispatch(
          newCardPaymentLogAction(
            getGraphQlQuery(NEW_CARD_PAYMENT_CANCELLED, log, NEW_CARD_PAYMENT_ERROR_CODE),
          ),
        );
        // Opens a group that was locked for the payment, too.
        const id = paidId();
        const { NEW_CARD } = PAYMENT_TYPE;
        if (isValidElement(id))
          dispatch(trackUserCancelledPayment(NEW_CARD, reason, { id, storeId: storeID }));
      }
    }
    dispatch(setPBLOrderProcessing(false));
    handleGoBack();
  }

  // The decision is set before closing, so an address that arrives while the page is being stopped
  // is ignored.
  function cancel() {
    isDecided.current = true;
    closeWebView(SEGMENT_STRINGS.TRANSACTION_CANCELLED);
    if (!isFromPBL) logEvent(SCREEN, ANALYTICS_EVENTS.CANCEL_CARD_PAYMENT);
  }

  function succeed() {
    const state = store.getState();
    const orderId = paidId();
    // Without a usable id nothing is decided: the page stays open, and a later address may still
    // settle the payment.
    if (!isValidElement(orderId)) return;
    // Whoever pays an order by its link keeps a basket of his own.
    const isBaskets = isSameId(orderId, selectBasketID(state));
    // The state and the comparison above were taken before this point, so the dispatches made
    // while closing can't alter whose order it is.
    isDecided.current = true;
    closeWebView();
    if (isBaskets) dispatch(trackOrderPlacedEvent(undefined, { id: orderId, storeId: storeID }));
    // Follows the step back in closeWebView, so the payment page has been asked to close before
    // the stack is rebuilt.
    resetStackAndNavigateToOrders({
      cartID: orderId,
      storeID,
      isUserLoggedIn: Boolean(selectHasUserLoggedIn(state)),
    });
    if (!isFromPBL) dispatch(makeGetOrderListAction());
    if (isBaskets) dispatch(orderPlacedSuccessfully());
    makeHapticFeedback(selectCountryBaseFeatureGateSelector(state), HapticFrom.ORDER_PLACED);
    dispatch(resetReferral());
  }

  function followAddress(address: string) {
    if (!address || isDecided.current) return;
    const ends = ['order-tracking', 'track_display.php'];
    // With a cartId of 123 this adds "orders/123/success"; without a valid one the marker is left
    // out, so no address can match on an undefined id.
    if (isValidElement(cartId)) ends.push(`orders/${cartId}/success`);
    // The order of the tests matters: an address that matches both a cancel marker and an end
    // marker counts as cancelled.
    if (hasMarker(address, 'do=cancel', 'retry=yes')) cancel();
    else if (hasMarker(address, ...ends)) succeed();
    else if (hasMarker(address, 'payment/cancelled')) {
      logEvent(SCREEN, ANALYTICS_EVENTS.CANCEL_CARD_PAYMENT);
      // isDecided stays false here, so an address that follows on the same page can still turn the
      // refusal into a success or a cancellation.
      setHasFailed(true);
    }
  }

  /** Only a raw data page sends one: the payment has ended on it. */
  function takeMessage(message: string) {
    if (isDecided.current) return;
    isDecided.current = true;
    const error = errorIn(message);
    // A message without a readable error closes the page as a cancelled transaction, and then no
    // error message is shown to the customer.
    closeWebView(error ?? SEGMENT_STRINGS.TRANSACTION_CANCELLED);
    if (error) showPaymentErrorMessage(error);
  }

  function leave() {
    isDecided.current = true;
    closeWebView(SEGMENT_STRINGS.USER_CANCEL);
  }

  return {
    paidId: paidId(),
    hasFailed,
    isLeaving,
    followAddress,
    takeMessage,
    stay: () => setIsLeaving(false),
    leave,
    // Asks before leaving by raising isLeaving; the caller answers with stay or leave.
    handleBackPress() {
      logBackPress(SCREEN);
      // After a refusal there is nothing to give up.
      if (hasFailed) leave();
      else setIsLeaving(true);
    },
  };
}
