import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { afterFirstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import { getScreenTitle } from '#/K3VBaseModule/Navigation/getScreenTitle';
import { addressParams } from '#/K3VBaseModule/Navigation/Linking/addressParams';
import { navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreType } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { browserPage } from '#/platform/page/browserPage';
import { pageTitles } from '#/Web/Seo/pageTitles';

type Params = Readonly<Record<string, unknown>>;

/** The route in front, inside the tabs too, and the title that its screen has set. */
function useFrontRoute() {
  const [front, setFront] = useState({
    key: '',
    name: '',
    params: {} as Params,
    title: '',
    path: '',
  });
  useEffect(() => {
    const read = () => {
      const route = navigationRef.getCurrentRoute();
      const { key = '', name = '', path = '' } = route ?? {};
      const params = (route && addressParams(route)) ?? {};
      const options: { title?: unknown } = navigationRef.getCurrentOptions() ?? {};
      const title = typeof options.title === 'string' ? options.title : '';
      setFront({ key, name, params: params as Params, title, path });
    };
    read();
    const stops = [
      navigationRef.addListener('state', read),
      navigationRef.addListener('options', read),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return front;
}

/**
 * A page has a title of its own when it came with one or has set one. What was written here, or was
 * left by the page before, is none.
 */
function usePageTitle(routeKey: string) {
  const notOwn = useRef('');
  useEffect(() => {
    if (!routeKey) return;
    return () => {
      notOwn.current = browserPage.title();
    };
  }, [routeKey]);
  const [pageTitle] = useState(() => ({
    own: () => (browserPage.title() === notOwn.current ? '' : browserPage.title()),
    write(title: string) {
      const isKept = title === browserPage.title() && title !== notOwn.current;
      browserPage.setTitle(title);
      if (!isKept) notOwn.current = browserPage.title();
    },
  }));
  return pageTitle;
}

/** Keeps the title of the web page, and the address it was opened at, as search engines want them. */
export function PageTitle({ onItemInFront }: { onItemInFront: (isInFront: boolean) => void }) {
  const { key, name, params, title, path } = useFrontRoute();
  const screenTitle = getScreenTitle(name, useTexts());
  const isWide = useIsWide();
  const siteName = useAppSelector(({ appState }) => appState.appName);
  const appName = siteName || AppConfig.APP_NAME || '';
  const takeaway = useAppSelector(({ appState }) =>
    isCustomerApp() ? appState.storeConfigResponse : null,
  );
  const storeType = useAppSelector(selectStoreType);
  const brandName = useAppSelector(
    ({ brandHomeState }) => brandHomeState.selectedBrandDetails?.brand?.name ?? '',
  );

  const entryTitle = useSyncExternalStore(pageTitles.subscribe, () => pageTitles.of(key));
  const pageTitle = usePageTitle(key);
  const isItem = name === SCREEN_OPTIONS.NEW_MENU_ITEM_DETAIL_SCREEN.route_name;
  useEffect(() => onItemInFront(isItem), [isItem, onItemInFront]);

  useEffect(() => {
    // At once, or the app would take an address that it doesn't know for a wrong one.
    if (!path || path === '/') return;
    import('#/Web/Seo/friendlyPath').then(
      ({ leaveOddAddress }) => leaveOddAddress(path, { routeName: name, params }),
      () => {},
    );
  }, [path, name, params]);

  useEffect(() => {
    if (title) {
      pageTitle.write(title);
      return;
    }
    let isCurrent = true;
    // The texts for search engines are no part of the first download.
    afterFirstScreen(() => {
      import('#/Web/Seo/documentTitle').then(
        ({ documentTitle }) => {
          const inputs = { routeName: name, params, screenTitle, appName, isWide, takeaway };
          const ownTitle = pageTitle.own();
          const text = documentTitle({ ...inputs, storeType, brandName, ownTitle, entryTitle });
          // Until the site's name is known, the page keeps the title that it came with.
          if (isCurrent && text) pageTitle.write(text);
        },
        () => {},
      );
    });
    return () => {
      isCurrent = false;
    };
  }, [
    title,
    name,
    params,
    screenTitle,
    appName,
    isWide,
    takeaway,
    storeType,
    brandName,
    entryTitle,
    pageTitle,
  ]);
  return null;
}
