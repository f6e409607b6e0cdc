import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { RootState } from '#/App/rootReducer';
import { getAddressAction } from '#/AppModules/AddressModule/AddressActions';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import {
  cancelFetchTakeawayDetails,
  fetchTakeawayDetails,
} from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { deepLinkToTAPages } from '#/K3VBaseModule/AppState/StartupActions';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { getNetworkStatus, selectIsMenuFailed } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { cancelTakeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { cancelMenuAddonAction } from '../../MenuActions';
import { routePlace } from '../../Utils/routePlace';
import type { MenuPageProps, MenuRoute } from './menuRoute';

/** Ends what still loads for the page. */
export function useDropLoad() {
  const { dispatch } = useAppStore();
  return function dropLoad() {
    dispatch(cancelFetchTakeawayDetails());
    dispatch(cancelMenuAddonAction());
    dispatch(cancelTakeawayListClickAction());
  };
}

const idOf = ({ params }: MenuRoute) => String(params?.storeID ?? params?.storeConfig?.id);

/** A takeaway that was opened by its id alone gets the address that it can be found by. */
function useOwnAddress({ navigation, route }: MenuPageProps) {
  const isNameless =
    !isCustomerApp() &&
    route.name === SCREEN_OPTIONS.MENU_SCREEN.route_name &&
    !(route.params?.town && route.params.slug_name);
  const id = idOf(route);
  const store = useAppSelector(selectStoreConfigResponse);
  const isFound = String(store?.id) === id && isValidString(store?.slug_name);
  const { town, slug_name } = routePlace(store);
  const named = useRef<{ readonly id: string; readonly slug_name: string }>(undefined);
  useEffect(() => {
    if (!isNameless || !isFound) return;
    named.current = { id, slug_name };
    navigation.setParams({ town, slug_name });
  }, [isNameless, isFound, id, town, slug_name, navigation]);
  return function isJustNamed(next: MenuRoute): boolean {
    const { id: namedId, slug_name: slug } = named.current ?? {};
    named.current = undefined;
    return namedId === idOf(next) && slug === next.params?.slug_name;
  };
}

const selectIsTakeawayFound = ({ uiState }: RootState) =>
  uiState.takeawayDetailsUIState === UI_STATE_TYPES.SUCCESS;

/** The takeaway in view, and the one that requests stand for. */
const selectInUse = (state: RootState) =>
  [selectStoreId(state), getStoreId(getConfiguration(state))].map(String);

/** It has failed, or ended with a page above this one that had asked for the same takeaway. */
const selectIsLoadMissing = (state: RootState) =>
  selectIsMenuFailed(state) ||
  [state.uiState.takeawayDetailsUIState, state.uiState.menuUIState].includes(
    UI_STATE_TYPES.INITIAL,
  );

/**
 * A page above this one, such as a list or another menu, may have put another takeaway in view.
 * And a menu that has failed gets another try, also once the connection is back: as a tab it is
 * never opened anew.
 */
function useReturn(load: () => void) {
  const { getState } = useAppStore();
  const isFocused = useIsFocused();
  const isConnected = useAppSelector(getNetworkStatus);
  const isFound = useAppSelector(selectIsTakeawayFound);
  const own = useRef<string>(undefined);
  const wasAway = useRef(false);

  const comeBack = useEffectEvent(() => {
    const state = getState();
    const isOther = !isCustomerApp() && selectInUse(state).some((id) => id !== own.current);
    if (isOther || selectIsLoadMissing(state)) load();
  });
  useLayoutEffect(() => {
    if (isFocused && wasAway.current) comeBack();
    wasAway.current = !isFocused || !isConnected;
  }, [isFocused, isConnected]);

  useEffect(() => {
    const state = getState();
    if (isFocused && isFound && selectIsTakeawayFound(state)) own.current = selectInUse(state)[0];
  }, [isFocused, isFound, getState]);
}

/** Finds the takeaway that the route means and loads its menu, again for each new route. */
export function useTakeawayLoad({ navigation, route }: MenuPageProps) {
  const { dispatch } = useAppStore();
  const isJustNamed = useOwnAddress({ navigation, route });
  const dropLoad = useEffectEvent(useDropLoad());

  const load = useEffectEvent((next: MenuRoute) => {
    const { name, path, params } = next;
    if (!isJustNamed(next)) dispatch(fetchTakeawayDetails({ name, path, params: { ...params } }));
  });
  // Before the page is painted, so that it never shows the menu that was held.
  useLayoutEffect(() => load(route), [route]);
  useReturn(() => load(route));

  // A swipe and the browser's button leave the page too.
  useEffect(() => navigation.addListener('beforeRemove', () => dropLoad()), [navigation]);
}

/** What a link that opened the app wants besides the menu. */
export function useDeepLink({ params }: MenuRoute) {
  const { dispatch, getState } = useAppStore();
  const follow = useEffectEvent(() => {
    if (!params?.isFromDeepLinking) return;
    const countryId = selectCountryId(getState());
    if (countryId && params.appLink)
      dispatch(deepLinkToTAPages(countryId, params.deeplinkPaths ?? [], params.appLink));
    dispatch(makeGetOrderListAction());
    if (!getState().addressState.addressResponse) dispatch(getAddressAction());
  });
  useEffect(() => follow(), []);
}
