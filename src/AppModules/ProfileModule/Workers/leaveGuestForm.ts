import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import {
  backTo,
  checkIfScreenInStack,
  handleNavigation,
  navigateReset,
  type ResetRoute,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectMobileAuthRedirection,
  selectPrevRouteURLData,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { headerLocationParams } from '#/K3VBaseModule/Utils/SearchQuery';
import { refreshTakeawayData } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import type { checkUserBannedAction } from '../ProfileActions';

type Guest = ReturnType<typeof checkUserBannedAction>;

const {
  ACCOUNT,
  BASKET,
  CHECKOUT,
  MENU_SCREEN,
  HOME_SCREEN,
  TAKEAWAY_LIST_SCREEN,
  ORDER_TRACKING,
} = SCREEN_OPTIONS;

/** The list of the searched place; below it the site's start page, where the layout has one. */
function* startAnew(isWide: boolean) {
  const state = yield* select();
  const { selectedPostcode, searchedAddressData } = state.takeawayListReducer;
  const country = selectCountryId(state);
  const params =
    selectedPostcode && searchedAddressData
      ? headerLocationParams(searchedAddressData, !isUKApp(country), selectedPostcode, country)
      : null;
  const skipsLocation = state.appConfiguratorState.skip_location_for_takeaway_listing;
  const hasHome = isWeb() && (isWide || !skipsLocation);
  const home: ResetRoute[] = hasHome ? [{ name: HOME_SCREEN.route_name }] : [];
  const list: ResetRoute = { name: TAKEAWAY_LIST_SCREEN.route_name, params: params ?? {} };
  const routes = hasHome && !params ? home : [...home, list];
  navigateReset(routes.length - 1, routes);
  // The page that a bank returns to holds none.
  yield* put(refreshTakeawayData());
}

/** Where the account is: on narrow screens mostly a tab, which is still in front of the others. */
function accountPage(isWide: boolean) {
  const tabs = TAKEAWAY_LIST_SCREEN.route_name;
  const isTab = !isWide && !checkIfScreenInStack(ACCOUNT.route_name) && checkIfScreenInStack(tabs);
  return isTab ? tabs : ACCOUNT.route_name;
}

/** Leads a guest on: to his order, or to where he came from. */
export function* leaveGuestForm({ isLandscapeView, isGuestLogin }: Guest) {
  const hasItems = isArrayNonEmpty(yield* select(selectCartItems));
  const order = isLandscapeView ? BASKET.route_name : CHECKOUT.route_name;
  if (isCustomerApp()) {
    const open = isGuestLogin ? backTo : handleNavigation;
    open(hasItems ? order : MENU_SCREEN.route_name);
    return;
  }
  if (hasItems) {
    backTo(order);
    return;
  }
  const { redirectScreen } = yield* select(selectMobileAuthRedirection);
  // The guest had pressed the entry of the account, a page that guests have, too.
  if (redirectScreen === ACCOUNT.route_name) {
    backTo(accountPage(isLandscapeView));
    return;
  }
  const { prevRouteURLName, prevRouteURLparams } = yield* select(selectPrevRouteURLData);
  if (isRouteName(prevRouteURLName) && prevRouteURLName !== ORDER_TRACKING.route_name)
    handleNavigation(prevRouteURLName, { ...prevRouteURLparams });
  else yield* startAnew(isLandscapeView);
}
