import type { RouteParams } from '#/K3VBaseModule/AppState/AppModels';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { selectGuestOrderUnderWay } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { handleNavigation } from './NavigationService';
import type { RouteName } from './RouteTable';

/**
 * Opens a page that only accounts have: the sign-in leads on to it, and offers nobody to go on without
 * one. A guest's orders are the one that is under way.
 */
export function openAfterSignIn(route: RouteName, params: RouteParams = {}) {
  const { dispatch, getState } = getStore();
  const order = route === 'order_history' && selectGuestOrderUnderWay(getState());
  if (order) {
    handleNavigation('order_tracking', { orderId: order.orderId });
    return;
  }
  dispatch(redirectRouteAction(route, params));
  handleNavigation('social_login_modal', { hideGuest: true });
}
