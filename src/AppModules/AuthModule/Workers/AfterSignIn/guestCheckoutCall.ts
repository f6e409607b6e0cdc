/*
 * Chooses the next screen from the previous one, the basket, the guest flag and the flavour, then
 * navigates there. The branches overlap, so their order matters: the first that fits wins.
 */
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectIsGuestUser, selectPrevRouteURLData } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { replaceWindowRoute } from '#/K3VBaseModule/Utils/WebPage';

const BASKET = SCREEN_OPTIONS.BASKET.route_name;
const MENU = SCREEN_OPTIONS.MENU_SCREEN.route_name;
const HOME = SCREEN_OPTIONS.HOME_SCREEN.route_name;

const WITHOUT_AN_ACCOUNT: readonly unknown[] = [HOME, SCREEN_OPTIONS.ORDER_TRACKING.route_name];

/** Where somebody goes on who has no account, or nothing in the basket. */
export function* guestCheckoutCall() {
  const { prevRouteURLName: previous, prevRouteURLparams } = yield* select(selectPrevRouteURLData);
  const params = prevRouteURLparams ?? {};
  const hasCart = (yield* select(selectCartItems)).length > 0;
  const isGuest = yield* select(selectIsGuestUser);

  // This comes before the basket is looked at, so in the customer app even a full one leads to the
  // menu from these pages.
  if (isCustomerApp() && WITHOUT_AN_ACCOUNT.includes(previous)) {
    handleNavigation(MENU);
  } else if (previous === MENU && hasCart) {
    handleNavigation(BASKET);
  } else if (previous === MENU) {
    // Only an empty basket gets this far, as the branch above takes the full one.
    if (isWeb() && isCustomerApp()) replaceWindowRoute(null, null, 'order-now');
    handleNavigation(MENU, params);
  } else if (previous === BASKET || (hasCart && isGuest)) {
    // A guest with items lands in the basket from any other page; a user who is no guest goes on
    // to the previous one.
    handleNavigation(BASKET);
  } else if (isRouteName(previous)) {
    if (isCustomerApp()) replaceWindowRoute();
    handleNavigation(previous, params);
  } else {
    // Here the previous name is missing or no known route.
    handleNavigation(isCustomerApp() ? MENU : HOME, params);
  }
}
