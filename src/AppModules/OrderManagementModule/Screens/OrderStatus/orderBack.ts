import type { AppStore } from '#/App/createAppStore';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import {
  handleNavigation,
  handleReplace,
  handleSafeGoBack,
  LOCATION_SEARCH,
  navigateReset,
  rootRoutes,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { OrderRecord } from '../../OrderManagementModels';
import { navigationToOrdersPage } from '../../Utils/navigationToOrdersPage';
import type { OrderStatusProps } from './followedOrder';

/** Above these there is no list of takeaways to go back to yet. */
const BEFORE_THE_LIST: readonly (string | undefined)[] = [
  SCREEN_OPTIONS.LOCATION_FETCH_SCREEN.route_name,
  SCREEN_OPTIONS.LOCATION_REQUEST_SCREEN.route_name,
  SCREEN_OPTIONS.PBL_PAGE_PAYMENT.route_name,
];
const WALLET = SCREEN_OPTIONS.WALLET.route_name;

interface Page extends OrderStatusProps {
  readonly order: OrderRecord | null;
  readonly isWide: boolean;
}

/** Leaves the page of an order. Always true: the key of a phone must not leave the app as well. */
export function leaveOrder(page: Page, { getState }: Pick<AppStore, 'getState'>): true {
  const { navigation, route, order, isWide } = page;
  const state = getState();
  const isUserLoggedIn = selectHasUserLoggedIn(state);
  const below = rootRoutes();
  const first = below[0]?.name;

  if (selectIsNewDineInFlow(state)) {
    handleNavigation(SCREEN_OPTIONS.MENU_SCREEN.route_name);
  } else if (route.params?.isFromWebviewPayment) {
    navigationToOrdersPage(isWide);
  } else if (first === WALLET) {
    navigateReset(0, [{ name: WALLET }]);
  } else if (BEFORE_THE_LIST.includes(first)) {
    navigation.goBack();
    handleReplace(LOCATION_SEARCH.name, LOCATION_SEARCH.params);
  } else if (isWide && isUserLoggedIn) {
    handleNavigation(SCREEN_OPTIONS.ORDER_HISTORY.route_name);
  } else if (isWeb() && boolValue(order?.isEventOrder) && !isAboveSearch(below)) {
    // In phone apps the event has ended with its order.
    handleNavigation(SCREEN_OPTIONS.EVENT_ORDER.route_name);
  } else if (isUserLoggedIn && !navigation.canGoBack()) {
    navigationToOrdersPage(isWide);
  } else {
    // The browser's own way back may lead to the page that took the payment.
    const start = isCustomerApp() ? null : SCREEN_OPTIONS.HOME_SCREEN.route_name;
    handleSafeGoBack(navigation, start);
  }
  return true;
}

const isAboveSearch = (routes: readonly { readonly name: string }[]) =>
  routes.length === 2 && routes[0]?.name === LOCATION_SEARCH.name;
