import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { setSideMenuActiveAction } from '#/K3VBaseModule/AppState/StartupActions';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { isTabStack } from '#/K3VBaseModule/Utils/ScreenModes';
import { exitApp, onHardwareBack } from '#/platform/device/hardwareBack';
import { device } from '#/platform/device/info';
import { resetOtherListFiltersAction } from '../../TakeawayFilterActions';
import { cancelRefreshTakeawayOnBlur, refreshTakeawayOnFocus } from '../../TakeawayListActions';
import { selectIsOtherListFilterApplied } from '../../TakeawayListSelectors';
import { useFreshList } from '../../Utils/useFreshList';
import type { ListPageProps } from './ListPage';
import { selectIsSimpleListing } from './listRoute';
import { useOrderPoll } from './useOrderPoll';

/** From this version on, Android puts the app behind the others by itself. */
const FIRST_ANDROID_THAT_LEAVES = 12;

function handleBackButtonClick() {
  if (isAndroid() && Number(device.osVersion) < FIRST_ANDROID_THAT_LEAVES) exitApp();
}

/** What happens whenever the list comes to the front, and when it leaves. */
export function useListFocus({ navigation, route }: ListPageProps, closeSearch: () => void) {
  const { dispatch, getState } = useAppStore();
  const poll = useOrderPoll();
  const isFocused = useIsFocused();
  useFreshList();

  const onFocus = useEffectEvent(() => {
    dispatch(setSideMenuActiveAction(SCREEN_OPTIONS.HOME.route_name));
    const hitTakeawayListOnFocus = !selectIsSimpleListing(getState(), route);
    dispatch(refreshTakeawayOnFocus({ hitTakeawayListOnFocus }));
    poll.start();
    if (selectIsOtherListFilterApplied(getState())) dispatch(resetOtherListFiltersAction());
  });

  const onBlur = useEffectEvent(() => {
    const { type, index = 0, routes } = navigation.getState();
    // A takeaway that opens above the tabs leaves this one as it is.
    if (isTabStack(type) && routes[index]?.key !== route.key) closeSearch();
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
