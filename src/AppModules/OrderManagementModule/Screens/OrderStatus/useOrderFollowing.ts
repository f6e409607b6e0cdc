import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectGuestUserToken,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import { setShowCancelPopup } from '../../OrderHelpActions';
import {
  fetchOrderDetailsAction,
  fetchViewOrderDetailsAction,
  getOrderTrackingDetailsAction,
} from '../../OrderManagementActions';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { VIEW_ORDER_SOURCE } from '../../OrderScreenConstants';
import {
  checkToEnableLiveTrackingMode,
  fetchIntervalBasedOnDistanceInDelivery,
} from '../../Utils/liveTracking';
import { FILED_WITHIN_MS } from '../../Workers/retries';
import {
  type OrderStatusProps,
  selectFollowedDriver,
  selectFollowedReceipt,
} from './followedOrder';
import { setOrderPollPeriod, startOrderPoll } from './orderPoll';

const SOURCE = VIEW_ORDER_SOURCE.ORDER_STATUS;

/** Dishes are replaced until the order is sent, and only the receipt tells of it. */
const POLLS_PER_RECEIPT = 4;

/** Once in the app's run, a driver who has just set out is looked for without waiting for the poll. */
let hasLookedForDriver = false;

interface Followed {
  readonly route: OrderStatusProps['route'];
  readonly order: OrderRecord | null;
}

/** The requests of the page. */
export function useOrderRequests({ route, order }: Followed) {
  const { dispatch, getState } = useAppStore();
  const { orderId, storeID } = route.params ?? {};

  function canFollowDriver() {
    const gates = selectCountryBaseFeatureGateResponse(getState());
    return checkToEnableLiveTrackingMode(order?.status, order?.sending, gates);
  }
  return {
    canFollowDriver,
    fetchOrder: (enableRetryLogic = false) =>
      dispatch(fetchOrderDetailsAction(orderId, storeID, canFollowDriver(), enableRetryLogic)),
    fetchDriver() {
      // A guest hears of him with the order.
      if (selectGuestUserToken(getState()) || !isValidString(orderId)) return;
      if (canFollowDriver()) dispatch(getOrderTrackingDetailsAction(orderId, storeID));
    },
    fetchReceipt: (isPoll = false) =>
      dispatch(fetchViewOrderDetailsAction(storeID, false, orderId, SOURCE, isPoll)),
  };
}

/** Asks while the page is in front; on phones also while others lie above it. */
function usePoll(followed: Followed, goBack: () => true, hasReceiptPane: boolean) {
  const { getState } = useAppStore();
  const isFocused = useIsFocused();
  const requests = useOrderRequests(followed);
  const stopPoll = useRef<() => void>(undefined);
  const { order, route } = followed;
  const hasOrder = order !== null;

  // The receipt beside the order asks for itself, but not again for one that it was opened with.
  const fetchReceipt = useEffectEvent(() => {
    if (!hasReceiptPane || route.params?.isViewOrderHit) requests.fetchReceipt();
  });
  // A back end that doesn't know an order yet has no receipt of it either.
  const receiveOrder = useEffectEvent(() => {
    if (hasOrder && isFocused && !route.params?.isViewOrderHit) fetchReceipt();
  });
  useEffect(() => receiveOrder(), [hasOrder]);

  const polls = useRef(0);
  const focusedAt = useRef(0);
  const ask = useEffectEvent(() => {
    // It takes the place of the first request, which may still wait for a new order.
    requests.fetchOrder(Date.now() < focusedAt.current + FILED_WITHIN_MS);
    polls.current += 1;
    if (!hasOrder || !isFocused) return;
    const hasFailed = getState().orderManagementState.viewOrderFailure;
    const isHeld = selectFollowedReceipt(getState(), route.params) !== null;
    const isMade = Number(order.status) < Number(ORDER_STATUS.SENT);
    const isDue = isMade && polls.current % POLLS_PER_RECEIPT === 0;
    // Without it there is no word of a refund or of other dishes.
    if (hasFailed || !isHeld || isDue) requests.fetchReceipt(true);
  });
  const back = useEffectEvent(goBack);
  const focus = useEffectEvent(() => {
    if (order && focusedAt.current > 0) fetchReceipt();
    focusedAt.current = Date.now();
    requests.fetchOrder(true);
  });

  useEffect(() => {
    if (!isFocused) return;
    focus();
    stopPoll.current = startOrderPoll(() => ask());
    const stopBack = onHardwareBack(() => back());
    return () => {
      stopBack();
      if (isWeb()) stopPoll.current?.();
    };
  }, [isFocused]);
  useEffect(() => () => stopPoll.current?.(), []);

  const isConnected = useAppSelector(getNetworkStatus);
  // Nobody who is back online should look at an old status, or at none, until the next poll.
  useOnChange(isConnected, () => {
    if (isConnected && isFocused) ask();
  });
}

/** Polls more often near the door, and looks again at once for a driver who has moved. */
function useDriver(followed: Followed) {
  const { route, order } = followed;
  const requests = useOrderRequests(followed);
  const driver = useAppSelector((state) => selectFollowedDriver(state, route.params), isDeepEqual);
  const location = driver?.data?.driver?.locations?.[0];
  const held = useRef(location);

  const followMove = useEffectEvent(() => {
    const before = held.current;
    held.current = location;
    if (before?.lat === location?.lat && before?.lng === location?.lng) return;
    if (before && location) setOrderPollPeriod(fetchIntervalBasedOnDistanceInDelivery(driver));
    hasLookedForDriver = true;
    requests.fetchOrder();
  });
  useEffect(() => followMove(), [location?.lat, location?.lng]);

  const setOut = useEffectEvent(() => {
    if (hasLookedForDriver || driver || !requests.canFollowDriver()) return;
    hasLookedForDriver = true;
    requests.fetchDriver();
  });
  // At a cold start the gates come after the order.
  const gates = useAppSelector(selectCountryBaseFeatureGateResponse);
  useEffect(() => setOut(), [order?.status, order?.sending, gates]);
}

/** Looks for other dishes at each stage, and tells of a cancellation, while the order is looked at. */
function useLiveNews({ order }: Followed) {
  const { dispatch } = useAppStore();
  // Another order's page may lie above this one.
  const isFocused = useIsFocused();
  const held = useRef(order);
  const compare = useEffectEvent(() => {
    const before = held.current;
    held.current = order;
    const isNews =
      before?.status && before.status !== order?.status && isSameId(before.id, order?.id);
    if (!isNews || !isFocused || !order) return;
    dispatch(fetchViewOrderDetailsAction(order.store?.id, false, order.id, SOURCE, true));
    if (order.status === ORDER_STATUS.CANCEL_ORDER) dispatch(setShowCancelPopup(true));
  });
  useEffect(() => compare(), [order]);
}

/** Keeps the order fresh for as long as its page is open. */
export function useOrderFollowing(followed: Followed, goBack: () => true, hasReceiptPane: boolean) {
  usePoll(followed, goBack, hasReceiptPane);
  useDriver(followed);
  useLiveNews(followed);

  const requests = useOrderRequests(followed);
  const isUserLoggedIn = useAppSelector(selectHasUserLoggedIn);
  const wasLoggedIn = useRef(isUserLoggedIn);
  const signIn = useEffectEvent(() => requests.fetchOrder());
  useEffect(() => {
    if (isUserLoggedIn && !wasLoggedIn.current) signIn();
    wasLoggedIn.current = isUserLoggedIn;
  }, [isUserLoggedIn]);
}
