import { findFocusedRoute, type getStateFromPath } from '@react-navigation/native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { loginRequiredScreens } from './Menu/loginRequiredScreens';
import { getRootRoutes } from './RootStack/getRootRoutes';
import type { RootInputs } from './RootStack/RouteDefinition';

type ReadState = ReturnType<typeof getStateFromPath>;

const TABS = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;
const SIGN_IN = SCREEN_OPTIONS.SOCIAL_LOGIN.route_name;
const NOT_FOUND = SCREEN_OPTIONS.NOT_FOUND.route_name;

const hasRoute = (inputs: RootInputs, name: string) =>
  Object.values(getRootRoutes(inputs))
    .flat()
    .some(({ route }) => SCREEN_OPTIONS[route].route_name === name);

/**
 * What an address of the site opens for this visitor. The stack itself would show its start in place
 * of a screen that it hasn't, and a tab's screen without the tabs.
 */
export function stateForVisitor(
  state: ReadState,
  inputs: RootInputs,
  tabRoutes: readonly string[],
): ReadState {
  const top = state?.routes.at(-1);
  const front = state && findFocusedRoute(state);
  if (!top || !front) return state;
  const { isSignedIn } = inputs;
  const isTab = tabRoutes.includes(front.name);
  const isOpen = isTab || hasRoute(inputs, top.name);
  const { path } = front;
  if (!isOpen && !hasRoute({ ...inputs, isSignedIn: !isSignedIn }, top.name)) {
    return { routes: [{ name: NOT_FOUND, path }] };
  }
  const needsAccount = front.name !== SIGN_IN && loginRequiredScreens(front.name, isSignedIn);
  if (needsAccount || (!isOpen && !isSignedIn)) {
    // The page is for accounts only, so nobody gets on to it as a guest.
    return { routes: [{ name: SIGN_IN, params: { hideGuest: true }, path }] };
  }
  if (!isOpen) return undefined;
  return isTab ? { routes: [{ name: TABS, state: { routes: [front] } }] } : state;
}
