import { useEffect, useEffectEvent } from 'react';
import type { RootState } from '#/App/rootReducer';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { becomePartnerUrl, isRedirectUrlCheck } from '#/K3VBaseModule/Navigation/RouterConstants';
import { redirectUrlFallback } from '#/K3VBaseModule/Navigation/RouterFallbacks';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { checkAndHandle404Action, shortUrlAction } from '#/YumviaApp/LandingPage/LandingActions';

const MENU = SCREEN_OPTIONS.MENU_SCREEN.route_name;
const HOME = SCREEN_OPTIONS.HOME_SCREEN.route_name;

/** The word of a short link or of a campaign link, where a path can be one. */
export function shortCodeOf(path: string): string | undefined {
  const [, first, second, ...rest] = path.split('/');
  if (!first || rest.length > 0) return undefined;
  return first === 'campaign' && second ? `campaign/${second}` : first;
}

// Short codes have four characters, so a longer number is some old page's.
const isOldPage = (code: string) => /^\d{5,}$/.test(code);

function selectSite({ appState }: RootState) {
  if (isCustomerApp()) {
    return { storeId: appState.storeConfigResponse?.id, isKnown: !!appState.storeConfigResponse };
  }
  const site = appState.initialConfigWeb;
  return { storeId: site?.franchise?.legacyStoreId, isKnown: !!site };
}

/** Older menu addresses and the partners' lead on to another page in a moment. */
const isLeadingOn = (path: string) =>
  path.includes(becomePartnerUrl.URL) || (isCustomerApp() && isRedirectUrlCheck(path));

/**
 * An address that leads nowhere may still be a short link, or one that only the links know. Tells
 * whether the page may show.
 */
export function useNotFoundLookup(path: string, name: string): boolean {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector((state) => selectSite(state).storeId);
  const isSiteKnown = useAppSelector((state) => selectSite(state).isKnown);
  const canShow404Image = useAppSelector(({ landingState }) => landingState.canShow404Image);
  const isOwnPage = name === SCREEN_OPTIONS.NOT_FOUND_404.route_name;
  // A site's unknown address always leads on, in the end to the page of its own.
  const isPassed = isWeb() && name === SCREEN_OPTIONS.NOT_FOUND.route_name;
  const shortUrl = isWeb() && !isOwnPage ? shortCodeOf(path) : undefined;
  const isLeaving = isLeadingOn(path);

  useEffect(() => {
    if (isCustomerApp()) redirectUrlFallback();
  }, []);

  useEffect(() => {
    if (!shortUrl || isLeaving) return;
    if (isOldPage(shortUrl)) handleReplace(isCustomerApp() ? MENU : HOME);
    else if (storeId) {
      const currentRoute = { name, path };
      dispatch(shortUrlAction({ shortUrl, store_id: storeId, currentRoute, canShow404Image }));
    }
    // Only a new address or site is worth another look.
  }, [shortUrl, storeId, isLeaving]);

  const handle404 = useEffectEvent(() => {
    dispatch(checkAndHandle404Action({ canShow404Image, currentRoute: { name, path } }));
  });
  // Where there is a lookup, it goes on to this when it finds nothing.
  const hasNoLookup = !shortUrl || (isSiteKnown && !storeId);
  const isDue = hasNoLookup && !isLeaving && (isPassed || !canShow404Image);
  useEffect(() => {
    if (isDue) handle404();
  }, [isDue]);

  return canShow404Image && !isPassed && !isLeaving;
}
