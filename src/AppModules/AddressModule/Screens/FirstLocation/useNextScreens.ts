import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';

const { LOCATION_FETCH_SCREEN, TAKEAWAY_LIST_SCREEN, LOCATION_SEARCH_SCREEN } = SCREEN_OPTIONS;
const NEXT_ROUTES = [
  LOCATION_FETCH_SCREEN.route_name,
  TAKEAWAY_LIST_SCREEN.route_name,
  LOCATION_SEARCH_SCREEN.route_name,
];

/** Fetches what may follow while the user reads or waits, so that no empty page comes between. */
export const useNextScreens = (afterMs = 0) => usePreload(NEXT_ROUTES, true, afterMs);
