import { CommonActions, type NavigationState } from '@react-navigation/native';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import {
  dispatch,
  navigationRef,
  type ResetRoute,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { type RouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';
import { EMAIL_AUTH } from '../AuthConstants';

const MENU = SCREEN_OPTIONS.MENU_SCREEN.route_name;
const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;

/** The first page of the flavour that this layout has; a phone without a place asks for one. */
function startOf({ routeNames }: NavigationState): RouteName {
  const { HOME_SCREEN, LOCATION_REQUEST_SCREEN } = SCREEN_OPTIONS;
  const starts = isCustomerApp()
    ? [MENU]
    : [HOME_SCREEN.route_name, LOCATION_REQUEST_SCREEN.route_name];
  return starts.find((name) => routeNames.includes(name)) ?? LIST;
}

/** Takes the page on which a sign-in link landed out of the way back. */
export function handleMagicLinkNavigation() {
  const state = navigationRef.isReady() && navigationRef.getRootState();
  if (!state) return;
  const kept = state.routes.filter(({ name }) => name !== EMAIL_AUTH);
  const above = isLandscapeDevice ? [{ name: SCREEN_OPTIONS.ACCOUNT.route_name }] : [];
  // A link that opened a new tab leaves nothing below it.
  const below = kept.length + above.length === 0 ? [{ name: startOf(state) }] : kept;
  const routes = [...below, ...above];
  dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes }));
}

interface GroupOrderPlace {
  /** The root navigation state. */
  readonly state: unknown;
  readonly isCustomer: boolean;
  readonly isTabStack: boolean;
  readonly town?: string | null;
  readonly slug_name?: string | null;
}

/** What lies below the page of a group order that was opened by signing in. */
export function constructRouteForGroupOrderAuthFlow({
  state,
  isCustomer,
  isTabStack,
  town,
  slug_name,
}: GroupOrderPlace): ResetRoute[] {
  if (!state) return [];
  const menu = { name: MENU, params: routePlace({ town: town ?? '', slug_name: slug_name ?? '' }) };
  if (!isCustomer) return [{ name: LIST, params: {} }, menu];
  return isTabStack ? [{ name: LIST, params: {}, state: { routes: [menu] } }] : [menu];
}
