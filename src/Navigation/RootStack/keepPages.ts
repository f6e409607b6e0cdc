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
import { inNarrowLayout, inWideLayout, type StackRoute } from './inOtherLayout';

type State = StackNavigationState<ParamListBase>;

/** The profile's overlay exists in every wide layout, and in no other. */
const isWide = (routeNames: readonly string[]) =>
  routeNames.includes(SCREEN_OPTIONS.PROFILE_MODAL.route_name);

/** One route for each, so that the browser's history stays in step. */
function adapt(routeNames: readonly string[], routes: readonly StackRoute[]) {
  const tabRoutes = selectTabKinds(getStore().getState()).map((kind) => TAB_ROUTES[kind]);
  const adapted = routes.map((route) =>
    isWide(routeNames) ? inWideLayout(route) : inNarrowLayout(route, tabRoutes),
  );
  return adapted as State['routes'];
}

const inLayoutOf = (routeNames: readonly string[], state: State): State =>
  isWide(state.routeNames) === isWide(routeNames)
    ? state
    : { ...state, routes: adapt(routeNames, state.routes) };

type Reset = NavigationAction & { readonly payload: State | Pick<State, 'routes'> };

const isReset = (action: NavigationAction): action is Reset =>
  action.type === 'RESET' && Boolean(action.payload && 'routes' in action.payload);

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
      if (!isReset(action)) return stack.getStateForAction(state, action, options);
      const { payload } = action;
      const { routeNames } = options;
      // A page of the browser's history comes back as a reset to the whole state of that time.
      if ('routeNames' in payload) {
        const past = fit(payload, { ...options, routeKeyChanges: [] });
        return stack.getStateForAction(state, { ...action, payload: past }, options);
      }
      // The layout may have changed since the press, as while a payment ran.
      const isOfOther = payload.routes.some(({ name }) => !routeNames.includes(name));
      const routes = isOfOther ? adapt(routeNames, payload.routes) : payload.routes;
      return stack.getStateForAction(
        state,
        { ...action, payload: { ...payload, routes } },
        options,
      );
    },
  };
}
