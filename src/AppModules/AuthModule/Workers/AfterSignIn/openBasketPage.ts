/*
 * Replaces the whole navigation stack by a new one with the basket on top. The flavour, the screen
 * size and the app's configuration decide which pages lie below, and so where going back leads.
 */
import { Dimensions } from 'react-native';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { DIMENSION_MODES } from '#/K3VBaseModule/Constants/Constants';
import { navigateReset, type ResetRoute } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getDimensionModeOfScreen } from '#/K3VBaseModule/Utils/ScreenModes';

const LIST: ResetRoute = { name: SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name, params: {} };

/**
 * Measured at each call, so a window that was resized since the start counts with its present
 * size.
 */
const isSmallScreen = () =>
  getDimensionModeOfScreen(Dimensions.get('window')) === DIMENSION_MODES.IS_SMALL_SCREEN_MODE;

function pagesBelow(menu: ResetRoute): readonly ResetRoute[] {
  // The customer app gets one page here, the other flavour two.
  if (!isCustomerApp()) return [LIST, menu];
  return isSmallScreen() ? [LIST] : [menu];
}

/** A provider's page has thrown away the pages below the basket. */
export function* openBasketPage() {
  const store = yield* select(selectStoreConfigResponse);
  const { skip_location_for_takeaway_listing: hasNoHome } = (yield* select()).appConfiguratorState;
  const menu: ResetRoute = {
    name: SCREEN_OPTIONS.MENU_SCREEN.route_name,
    params: { isFromReOrder: false, isFromCartIcon: true, ...routePlace(store) },
  };
  const home: ResetRoute = { name: SCREEN_OPTIONS.HOME_SCREEN.route_name };
  const routes = [
    ...(hasNoHome ? [] : [home]),
    ...pagesBelow(menu),
    { name: SCREEN_OPTIONS.BASKET.route_name, params: {} },
  ];
  // The basket is last, so its index is the length less one: home, list, menu and basket give 3,
  // list and basket alone give 1.
  navigateReset(routes.length - 1, routes);
}
