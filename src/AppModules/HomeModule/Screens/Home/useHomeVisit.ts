/*
 * Ties the home's fetching to its life on the screen. Mounting logs the screen, joins the shared
 * poll, listens to the app's state and asks for the order list; unmounting undoes the poll and the
 * listening and resets the reorder flags. Each focus, the first included, syncs the dashboard for
 * the current store. In the customer app, a return to the front also fetches the store
 * configuration.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import type { AppStateStatus } from 'react-native';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import {
  disableReorderButtonAction,
  resetReOrderFlags,
} from '#/AppModules/OrderManagementModule/ReOrderActions';
import { askForNotifications } from '#/AppModules/PushNotificationModule/Utils/askForNotifications';
import { getStoreConfigAction } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { onAppStateChange } from '#/platform/device/appState';
import { dashboardSync } from '../../HomeActions';
import { joinHomePoll } from './homePoll';

// Also known to the next home: the app may have gone to the back under the last one.
let lastAppState: AppStateStatus = 'active';

/** Fetches what the home shows: as it opens, whenever it comes to the front, and then by itself. */
export function useHomeVisit() {
  const store = useAppStore();
  const { dispatch, getState } = store;

  const onAppState = useEffectEvent((next: AppStateStatus) => {
    // Going from active to inactive to background and back fetches once, at the step that ends in
    // active. The last state must be stored after this comparison, or no return would ever be
    // noticed.
    const isBack = lastAppState !== 'active' && next === 'active';
    if (isCustomerApp() && isBack) dispatch(getStoreConfigAction());
    lastAppState = next;
  });

  const open = useEffectEvent(() => {
    logScreen(ANALYTICS_SCREENS.HOME_SCREEN);
    const leavePoll = joinHomePoll(store);
    const stopListening = onAppStateChange(onAppState);
    if (isAndroid()) askForNotifications();
    dispatch(makeGetOrderListAction());
    // The reorder flags are shared in the store, so they are reset here and don't carry over to
    // the next home.
    return () => {
      leavePoll();
      stopListening();
      dispatch(resetReOrderFlags());
      dispatch(disableReorderButtonAction(false));
    };
  });
  useEffect(() => open(), []);

  // The callback has to stay the same between draws, as useFocusEffect runs again whenever it gets
  // a new one, and each draw would then sync. The store id is read at the focus itself.
  useFocusEffect(
    useCallback(() => {
      dispatch(dashboardSync(selectStoreId(getState())));
    }, [dispatch, getState]),
  );
}
