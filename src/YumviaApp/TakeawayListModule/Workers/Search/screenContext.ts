import { rootRoutes } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isTabStack } from '#/K3VBaseModule/Utils/ScreenModes';

const GROCERY = SCREEN_OPTIONS.GROCERY.route_name;
const GIFT = SCREEN_OPTIONS.GIFT.route_name;

type Route = ReturnType<typeof rootRoutes>[number] | undefined;

const tabOf = (route: Route) => route?.state?.routes[route.state.index ?? 0]?.name;

/** Where the user is, seen through a dialog that lies over the page. */
export function readScreenContext() {
  const routes = rootRoutes();
  const [first] = routes;
  const isCovered = routes.at(-1)?.name.includes('modal') ?? false;
  const top = routes.at(isCovered ? -2 : -1);
  return {
    topScreen: top?.name,
    isCovered,
    currentTab: tabOf(first),
    hasTabs: isTabStack(first?.state?.type),
    isGrocery: top?.name === GROCERY || top?.name === GIFT || tabOf(top) === GROCERY,
  };
}
