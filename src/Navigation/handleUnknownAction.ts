/*
 * Settles a navigation action that is left over, in a fixed order. Steps back are handled first,
 * then unsupported types throw and payloads without a known route name are dropped. What remains
 * is checked for sign-in, mapped by `redirectTarget` to a route that the root stack has, and
 * passed to one of the navigation helpers.
 */
import type { NavigationAction } from '@react-navigation/native';
import { NavigationFailure } from '#/K3VBaseModule/Navigation/NavigationFailure';
import {
  backTo,
  checkIfScreenInStack,
  handleNavigation,
  handleReplace,
  handleSafeGoBack,
  navigationRef,
  rootRoutes,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import {
  type CheckedName,
  isRouteName,
  SCREEN_OPTIONS,
} from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { loginRequiredScreens } from './Menu/loginRequiredScreens';
import { redirectTarget } from './redirectAction';

const TABS = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;

interface TargetPayload {
  readonly name: CheckedName;
  readonly params?: object;
}

/**
 * Also applied to the answer of `redirectTarget`, where undefined fails the test just as an
 * unknown name does.
 */
const isTarget = (payload: unknown): payload is TargetPayload =>
  typeof payload === 'object' && payload !== null && 'name' in payload && isRouteName(payload.name);

/** Takes what no navigator understood; a route that exists nowhere is passed over in silence. */
export function handleUnknownAction({ type, payload }: NavigationAction, hasTabs: boolean) {
  if (type === 'GO_BACK' || type === 'POP') {
    handleSafeGoBack();
    return;
  }
  if (type !== 'NAVIGATE' && type !== 'REPLACE' && type !== 'POP_TO') {
    throw new NavigationFailure(`Navigation Failed ${JSON.stringify({ type, payload })}`);
  }
  if (!isTarget(payload)) return;
  // Must come before the redirect, which may turn the name into that of the tabs and leave the
  // wanted screen only in the parameters.
  if (loginRequiredScreens(payload.name, selectHasUserLoggedIn(getStore().getState()))) {
    openAfterSignIn(payload.name, { ...payload.params });
    return;
  }
  // Before there is a root state the list is empty, so no start screen can be found in it.
  const { routeNames = [] } = navigationRef.getRootState() ?? {};
  const areTabsOpen = checkIfScreenInStack(TABS);
  const target = redirectTarget(payload, routeNames, hasTabs, hasTabs && areTabsOpen);
  if (!isTarget(target)) return;
  // A page above the tabs gives way to them: in its place they would open a second time.
  const areTabsBelow = areTabsOpen && rootRoutes().at(-1)?.name !== TABS;
  if (type === 'POP_TO') backTo(target.name, target.params);
  else if (type === 'NAVIGATE' || (target.name === TABS && areTabsBelow))
    handleNavigation(target.name, target.params);
  else handleReplace(target.name, target.params);
}
