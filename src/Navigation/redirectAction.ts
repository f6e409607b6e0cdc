import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

interface Target {
  readonly name: string;
  readonly params?: object | undefined;
}

const S = SCREEN_OPTIONS;
const TABS = S.TAKEAWAY_LIST_SCREEN.route_name;
const START: readonly string[] = [S.HOME.route_name, S.HOME_SCREEN.route_name];

const TAB_ROUTES: readonly string[] = [
  S.MENU_SCREEN,
  S.OFFERS,
  S.GROCERY,
  S.TOP_10_LIST,
  S.FAVOURITE_TAKEAWAY_SCREEN,
  S.ORDER_HISTORY,
  S.EXTRA_SCREEN,
  S.ACCOUNT,
].map(({ route_name }) => route_name);

const startTab = () => (isCustomerApp() && isWeb() ? S.MENU_SCREEN : S.HOME).route_name;

/**
 * Where a call leads whose route the root stack lacks: to the tab of that name, which a call from
 * outside the tabs doesn't reach by itself, or to the screen that the flavour starts on.
 */
export function redirectTarget(
  { name, params }: Target,
  rootRouteNames: readonly string[],
  hasTabs: boolean,
  areTabsOpen = hasTabs,
): Target | undefined {
  // A site's visitor without a list of takeaways starts on the page that asks where to look.
  const hasStartPage = !isCustomerApp() && rootRouteNames.includes(S.HOME_SCREEN.route_name);
  const startsInTabs = hasTabs && (areTabsOpen || !hasStartPage);
  if (startsInTabs && START.includes(name)) return { name: TABS, params: { screen: startTab() } };
  if (hasTabs && TAB_ROUTES.includes(name)) return { name: TABS, params: { screen: name, params } };
  if (!START.includes(name)) return undefined;
  const start = [S.HOME_SCREEN, S.TAKEAWAY_LIST_SCREEN, S.MENU_SCREEN]
    .map(({ route_name }) => route_name)
    .find((candidate) => rootRouteNames.includes(candidate));
  return start && start !== name ? { name: start, params } : undefined;
}
