import { useEffect, useState } from 'react';
import type { AppStateStatus } from 'react-native';
import {
  makeGetOrderListAction,
  refreshPendingOrderDetailsAction,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { STATUS_FETCH_TIMEOUT } from '#/AppModules/OrderManagementModule/OrderScreenConstants';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { onAppStateChange } from '#/platform/device/appState';
import { backgroundTimer } from '#/platform/device/backgroundTimer';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';

/** One for all lists that are mounted. */
let foregroundTimer: ReturnType<typeof setInterval> | undefined;
const stopForegroundPoll = () => clearInterval(foregroundTimer);

/** Keeps the user's pending and recent orders fresh. The screen starts and stops it with its focus. */
export function useOrderPoll() {
  const { dispatch, getState } = useAppStore();
  const [appState, setAppState] = useState<AppStateStatus>('active');
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const pendingCount = useAppSelector(
    (state) => state.orderManagementState.pendingOrderArrayID?.length,
  );

  function makeOrderTrackingCall() {
    const state = getState();
    if (!selectHasUserLoggedIn(state)) return;
    // After a restart nothing says which orders are under way.
    if (!isWeb() && !state.orderManagementState.orderListArrayId)
      dispatch(makeGetOrderListAction());
    const tick = () => dispatch(refreshPendingOrderDetailsAction());
    if (!isWeb() && appState === 'active') {
      stopForegroundPoll();
      foregroundTimer = setInterval(tick, STATUS_FETCH_TIMEOUT);
    } else if (!isWeb() && appState === 'background') {
      backgroundTimer.start(tick, STATUS_FETCH_TIMEOUT);
    } else {
      dispatch(makeGetOrderListAction(undefined, undefined, true));
    }
  }

  useEffect(
    () =>
      onAppStateChange((next) => {
        if (next === 'active') {
          backgroundTimer.stop();
          // A device that slept has held the timers.
          if (!isWeb()) dispatch(refreshPendingOrderDetailsAction());
        }
        setAppState(next);
      }),
    [dispatch],
  );

  useOnChange(pendingCount, (before) => {
    if (!isWeb() && before === undefined) dispatch(refreshPendingOrderDetailsAction());
    dispatch(getRecentOrders());
  });

  useOnChange(isSignedIn && appState, () => {
    if (isSignedIn) return makeOrderTrackingCall();
    stopForegroundPoll();
    backgroundTimer.stop();
  });

  return { start: makeOrderTrackingCall, stop: stopForegroundPoll };
}
