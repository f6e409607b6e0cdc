import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  type RouteKey,
  type RouteParams,
  SCREEN_OPTIONS,
} from '#/K3VBaseModule/Navigation/RouteTable';

export const open = (route: RouteKey, params?: RouteParams) =>
  handleNavigation(SCREEN_OPTIONS[route].route_name, params);

export const replaceWith = (route: RouteKey, params?: RouteParams) =>
  handleReplace(SCREEN_OPTIONS[route].route_name, params);

/** Leaves the screens time to settle after a reset. Nobody waits for it. */
export const later = (milliseconds: number, go: () => void) => void setTimeout(go, milliseconds);
