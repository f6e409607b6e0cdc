import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { getGroupOrderStatus, viewBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { setPreselectedAddonId } from '#/AppModules/BasketModule/BasketLineActions';
import { clearRecommendation } from '#/AppModules/HomeModule/HomeActions';
import { resetUpsell } from '#/AppModules/UpsellingModule/UpsellingActions';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useInterval } from '#/K3VBaseModule/Utils/useInterval';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import { getFavouriteTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { selectURLTown } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { updateUrlTownAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { MenuPageProps } from './menuRoute';
import { useDropLoad } from './useTakeawayLoad';

const GROUP_POLL_MS = 10_000;

/** The way back from the menu; answers that a hardware key was heard. */
export function useMenuBack({ navigation }: Pick<MenuPageProps, 'navigation'>, isDineIn: boolean) {
  const dropLoad = useDropLoad();
  return function onBackClickHandler(): true {
    dropLoad();
    if (!isDineIn) return handleSafeGoBack(navigation);
    handleNavigation('dine-in');
    return true;
  };
}

/** What the menu does when it opens, while it is in front, and when it leaves. */
export function useMenuFocus({ route }: MenuPageProps, back: () => true) {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const isGroupOrder = Boolean(useAppSelector(selectGroupOrdering));
  const town = route.params?.town;

  // The suggestions for an added item outlive a short look elsewhere.
  useEffect(() => {
    dispatch(resetUpsell(isFocused));
  }, [isFocused, dispatch]);

  // An add-on that a free item brought along isn't for the items that are opened from here.
  useEffect(() => {
    if (isFocused) dispatch(setPreselectedAddonId(null));
  }, [isFocused, dispatch]);

  const open = useEffectEvent(() => {
    if (selectHasUserLoggedIn(getState()) && !isCustomerApp())
      dispatch(getFavouriteTakeawayAction());
  });
  const close = useEffectEvent(() => {
    if (!isCustomerApp() && !route.params?.fromMinimumOrderPopUp) dispatch(clearRecommendation());
    dispatch(resetUpsell());
  });
  useEffect(() => {
    open();
    return () => close();
  }, []);

  const goBack = useEffectEvent(back);
  useEffect(() => (isFocused ? onHardwareBack(() => goBack()) : undefined), [isFocused]);

  // The others of the group add items too, and its creator may cancel it.
  useInterval(isFocused && isGroupOrder, GROUP_POLL_MS, () => {
    dispatch(viewBasketAction());
    if (selectGroupParticipant(getState())) dispatch(getGroupOrderStatus());
  });

  useEffect(() => {
    if (!isWeb() || !isFocused || !town) return;
    const state = getState();
    if (!selectedAddressState(state) && selectURLTown(state) !== town)
      dispatch(updateUrlTownAction(town));
  }, [isFocused, town, dispatch, getState]);
}
