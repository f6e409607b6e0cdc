import type { InitialState, Route } from '@react-navigation/native';
import { withoutTabTarget } from '#/K3VBaseModule/Navigation/Linking/getCustomPathFromState';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

export type StackRoute = Route<string> & { readonly state?: InitialState };

const S = SCREEN_OPTIONS;
const TABS = S.TAKEAWAY_LIST_SCREEN.route_name;

// A route that is yet to open has no key, and gets one as it does.
const renamed = ({ key }: StackRoute, name: string) => ({ key: key && `${name}-${key}`, name });

/** The tab that is open becomes a screen of its own. */
export function inWideLayout(route: StackRoute): StackRoute {
  if (route.name !== TABS && !route.state) return route;
  const tab = route.state?.routes[route.state.index ?? 0];
  const start = isCustomerApp() ? S.MENU_SCREEN.route_name : TABS;
  const name = !tab || tab.name === S.HOME.route_name ? start : tab.name;
  return { ...renamed(route, name), params: { ...tab?.params, ...withoutTabTarget(route.params) } };
}

/** A screen that is one of `tabRoutes` there goes into the tabs. */
export function inNarrowLayout(route: StackRoute, tabRoutes: readonly string[]): StackRoute {
  const { name, params } = route;
  if (!tabRoutes.includes(name)) return route;
  return { ...renamed(route, TABS), state: { routes: [{ name, params }] } };
}
