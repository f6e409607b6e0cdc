import { useEffect } from 'react';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { isPictureAwaited } from '#/platform/page/pagePictures';
import { fetchFonts } from '#/platform/ui/fontsAhead';
import { preloadRoute } from './preloadRoute';
import type { RouteName } from './RouteTable';
import { whenAtRest } from './whenAtRest';

/** Long enough for what the page itself still draws and asks for. */
const REST_MS = 400;
const { MEDIUM, SEMI_BOLD, BOLD, HEAVY } = FONT_FAMILY;
/** A page often does without some of them. */
const NEXT_FONTS = [MEDIUM, SEMI_BOLD, BOLD, HEAVY];

/**
 * Fetches the code and the fonts of what may follow, once the page is `isReady` and has come to rest,
 * so that no press waits for them. The list of routes must stay the same.
 */
export function usePreload(routes: readonly RouteName[], isReady = true, restMs = REST_MS) {
  useEffect(() => {
    if (!isReady) return;
    return whenAtRest(isPictureAwaited, restMs, () => {
      routes.forEach(preloadRoute);
      fetchFonts(NEXT_FONTS);
    });
  }, [routes, isReady, restMs]);
}
