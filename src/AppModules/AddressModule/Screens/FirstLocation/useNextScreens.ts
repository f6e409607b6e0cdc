import { useEffect } from 'react';
import { preloadRoute } from '#/K3VBaseModule/Navigation/preloadRoute';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';

const { LOCATION_FETCH_SCREEN, TAKEAWAY_LIST_SCREEN, LOCATION_SEARCH_SCREEN } = SCREEN_OPTIONS;

function fetchNextScreens() {
  for (const { route_name } of [
    LOCATION_FETCH_SCREEN,
    TAKEAWAY_LIST_SCREEN,
    LOCATION_SEARCH_SCREEN,
  ])
    preloadRoute(route_name);
}

/** Fetches what may follow while the user reads or waits, so that no empty page comes between. */
export function useNextScreens(afterMs = 0) {
  useEffect(() => {
    const timer = setTimeout(fetchNextScreens, afterMs);
    return () => clearTimeout(timer);
  }, [afterMs]);
}
