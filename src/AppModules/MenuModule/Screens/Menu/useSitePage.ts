import { useEffect, useState } from 'react';
import { getCustomerCSSURL, setTheme } from '#/K3VBaseModule/AppState/StartupActions';
import { cleanStartAddress } from '#/K3VBaseModule/Navigation/openStartPage';
import { isLandingHome, removePrerenderStyles } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectCustomerStoreHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectInitialConfigWeb,
  selectInitialConfigWebHost,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { bodyScroll } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import type { MenuRoute } from './menuRoute';

export const useIsLandingHome = (): boolean =>
  isLandingHome(useAppSelector(selectInitialConfigWeb));

/** What only a browser's page needs: its style, its address and an end to what was drawn before. */
export function useSitePage({ params }: MenuRoute) {
  const dispatch = useAppDispatch();
  const [showShimmer] = useState(() => isWeb() && browserPage.query().includes('shimmer'));
  const theme = Boolean(params?.theme);
  const storeHost = useAppSelector(selectCustomerStoreHost);
  const siteHost = useAppSelector(selectInitialConfigWebHost);
  const isLanding = useIsLandingHome();

  useEffect(() => {
    if (isWeb()) dispatch(setTheme(theme));
  }, [theme, dispatch]);

  // The style sheet is that of these hosts.
  useEffect(() => {
    if (isWeb() && theme) dispatch(getCustomerCSSURL());
  }, [theme, storeHost, siteHost, dispatch]);

  // The menu is the site's start page.
  useEffect(() => {
    if (isWeb() && isCustomerApp() && !isLanding) cleanStartAddress();
  }, [isLanding]);

  useEffect(() => {
    removePrerenderStyles();
    bodyScroll('');
  }, []);
  return showShimmer;
}
