import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { TAB_ROUTES } from '../Tabs/tabSet';
import { selectTabKinds } from '../Tabs/useTabKinds';
import { inNarrowLayout, inWideLayout } from './inOtherLayout';

type State = StackNavigationState<ParamListBase>;

/** The profile's overlay exists in every wide layout, and in no other. */
const isWide = (routeNames: readonly string[]) =>
  routeNames.includes(SCREEN_OPTIONS.PROFILE_MODAL.route_name);

/** One route for each, so that the browser's history stays in step. */
function inLayoutOf(routeNames: readonly string[], state: State): State {
  if (isWide(state.routeNames) === isWide(routeNames)) return state;
  const tabRoutes = selectTabKinds(getStore().getState()).map((kind) => TAB_ROUTES[kind]);
  const routes = state.routes.map((route) =>
    isWide(routeNames) ? inWideLayout(route) : inNarrowLayout(route, tabRoutes),
  );
  return { ...state, routes: routes as State['routes'] };
}

/** A page of the browser's history comes back as a reset to the whole state of that time. */
const isFromHistory = (action: NavigationAction): action is NavigationAction & { payload: State } =>
  action.type === 'RESET' && Boolean(action.payload && 'routeNames' in action.payload);

/**
 * When a tablet is turned, tabs become screens and screens tabs. The stack by itself would drop
 * them, and refuse every page of the history that was seen with other routes.
 */
export function keepPages<Action extends NavigationAction>(
  stack: Router<State, Action>,
): Partial<Router<State, Action>> {
  const fit: typeof stack.getStateForRouteNamesChange = (state, options) =>
    stack.getStateForRouteNamesChange(inLayoutOf(options.routeNames, state), options);
  return {
    getStateForRouteNamesChange: fit,
    getStateForAction(state, action, options) {
      if (!isFromHistory(action)) return stack.getStateForAction(state, action, options);
      const payload = fit(action.payload, { ...options, routeKeyChanges: [] });
      return stack.getStateForAction(state, { ...action, payload }, options);
    },
  };
}
