import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { onAppStateChange } from '#/platform/device/appState';
import { renewTakeawayListAction } from '../TakeawayListActions';

/** A phone keeps an app for days, and a laptop its tabs: whoever is back finds today's takeaways. */
export function useFreshList() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // A device that wakes up is often without a line at first.
  const isConnected = useAppSelector(getNetworkStatus);
  useEffect(() => {
    if (!isFocused || !isConnected) return;
    dispatch(renewTakeawayListAction());
    return onAppStateChange((state) => {
      if (state === 'active') dispatch(renewTakeawayListAction());
    });
  }, [isFocused, isConnected, dispatch]);
}
