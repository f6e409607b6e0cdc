/*
 * Tells from a route name and the sign-in state whether sign-in must come first. Leaving out
 * isSignedIn counts as signed out, and the total-savings route is guarded only in the customer
 * app.
 */
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

const FOR_USERS: readonly string[] = [
  SCREEN_OPTIONS.ORDER_HISTORY.route_name,
  SCREEN_OPTIONS.FAVOURITE_TAKEAWAY_SCREEN.route_name,
  SCREEN_OPTIONS.WALLET.route_name,
  SCREEN_OPTIONS.SOCIAL_LOGIN.route_name,
  SCREEN_OPTIONS.LOYALTY_POINTS.route_name,
];

/** Whether a press that opens the route must lead to sign-in first. */
export const loginRequiredScreens = (routeName: string, isSignedIn = false): boolean =>
  !isSignedIn &&
  (FOR_USERS.includes(routeName) ||
    (isCustomerApp() && routeName === SCREEN_OPTIONS.TOTAL_SAVINGS.route_name));
