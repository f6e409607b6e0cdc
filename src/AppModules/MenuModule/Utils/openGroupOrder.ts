import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { RouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { routePlace } from './routePlace';

/** Starts or edits a group order at the takeaway that is open, after the sign-in. */
export function openGroupOrder(titleRouteName: RouteName | '') {
  const state = getStore().getState();
  const store = selectStoreConfigResponse(state);
  const params = {
    slug_name: store?.slug_name,
    storeId: store?.id,
    titleRouteName: titleRouteName || undefined,
  };
  if (selectHasUserLoggedIn(state)) {
    handleNavigation('group_ordering_modal', params);
    return;
  }
  const { town } = routePlace(store);
  const redirect = { ...params, town, isGroupOrderRedirect: true };
  getStore().dispatch(redirectRouteAction('group_ordering_modal', redirect));
  handleNavigation('social_login_modal', { hideGuest: true });
}
