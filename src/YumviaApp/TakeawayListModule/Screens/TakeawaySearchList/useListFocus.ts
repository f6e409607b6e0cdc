import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { exitApp, onHardwareBack } from '#/platform/device/hardwareBack';
import { device } from '#/platform/device/info';
import { resetOtherListFiltersAction } from '../../TakeawayFilterActions';
import { cancelRefreshTakeawayOnBlur, refreshTakeawayOnFocus } from '../../TakeawayListActions';
import { selectIsOtherListFilterApplied } from '../../TakeawayListSelectors';
import { useOrderPoll } from './useOrderPoll';

/** From this version on, Android puts the app behind the others by itself. */
const FIRST_ANDROID_THAT_LEAVES = 12;

function handleBackButtonClick() {
  if (isAndroid() && Number(device.osVersion) < FIRST_ANDROID_THAT_LEAVES) exitApp();
}

/** What happens whenever the list comes to the front, and when it leaves. */
export function useListFocus(navigation: ScreenNavigation, closeSearch: () => void) {
  const { dispatch, getState } = useAppStore();
  const poll = useOrderPoll();
  const isFocused = useIsFocused();

  const onFocus = useEffectEvent(() => {
    dispatch(setSideMenuActiveAction(SCREEN_OPTIONS.HOME.route_name));
    dispatch(refreshTakeawayOnFocus({ hitTakeawayListOnFocus: true }));
    poll.start();
    if (selectIsOtherListFilterApplied(getState())) dispatch(resetOtherListFiltersAction());
  });

  const onBlur = useEffectEvent(() => {
    const hasLeftTab = (navigation.getState().history?.length ?? 0) > 1;
    if (hasLeftTab) closeSearch();
    poll.stop();
    dispatch(cancelRefreshTakeawayOnBlur());
  });

  useEffect(() => {
    if (!isFocused) return;
    onFocus();
    const stopHearingBack = onHardwareBack(handleBackButtonClick);
    return () => {
      stopHearingBack();
      onBlur();
    };
  }, [isFocused]);
}
