import { navigationToOrdersPage } from '#/AppModules/OrderManagementModule/Utils/navigationToOrdersPage';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { checkIfScreenInStack, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, nameOf } from '#/K3VBaseModule/Navigation/RouteTable';
import type { PlainKey } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectMobileAuthRedirection } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getSplashTimeout } from '#/K3VBaseModule/Utils/AppDetails';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { Visit } from './LinkRow';
import { later, open, replaceWith } from './openScreen';
import type { Link } from './parseLink';

/** Signing in leads on to the screen that the link asked for. */
function* signInFor(route: PlainKey) {
  yield* put(redirectRouteAction(nameOf(route), {}));
  yield* later(getSplashTimeout(), () => {
    // A site's address has opened it already, and its visitor may have gone on to the next page of it.
    if (!checkIfScreenInStack('social_login_modal')) open('SOCIAL_LOGIN', { hideGuest: true });
  });
}

/** Opens a screen that exists only for signed-in users. */
export const openForUser = (route: PlainKey) =>
  function* (_link: Link, { isSignedIn }: Visit) {
    if (isSignedIn) open(route);
    else yield* signInFor(route);
  };

export function* openOrderHistory(_link: Link, { isSignedIn, isWide }: Visit) {
  if (isSignedIn) yield* later(50, () => navigationToOrdersPage(isWide));
  else yield* signInFor('ORDER_HISTORY');
}

/** The link of a sign-in e-mail leads back to where signing in began, once the user is signed in. */
export function* followEmailSignIn({ query }: Link, { isSignedIn }: Visit) {
  // The page that the link has opened sends the token, and the sign-in leads on.
  if (!isSignedIn && query.get('token')) return;
  const { redirectScreen, redirectParams } = yield* select(selectMobileAuthRedirection);
  if (redirectParams?.isGroupOrderRedirect) {
    replaceWith('MENU_SCREEN', isCustomerApp() ? undefined : redirectParams);
  } else if (redirectParams && isRouteName(redirectScreen)) {
    handleReplace(redirectScreen, redirectParams);
  } else if (!isWeb()) {
    replaceWith(isCustomerApp() ? 'MENU_SCREEN' : 'TAKEAWAY_LIST_SCREEN');
  }
}
