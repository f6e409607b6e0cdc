import { useEffect } from 'react';
import { preloadRoute } from './preloadRoute';
import type { RouteName } from './RouteTable';

/** Long enough for what the page itself still draws and asks for. */
const REST_MS = 400;

/**
 * Fetches the code of what may follow, once the page is `isReady` and has come to rest, so that no
 * press waits for it. The list of routes must stay the same.
 */
export function usePreload(routes: readonly RouteName[], isReady = true, restMs = REST_MS) {
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => routes.forEach(preloadRoute), restMs);
    return () => clearTimeout(timer);
  }, [routes, isReady, restMs]);
}
