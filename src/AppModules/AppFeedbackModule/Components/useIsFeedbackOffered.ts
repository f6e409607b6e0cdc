/*
 * Tells whether feedback may be offered now, from the platform, the store's settings and the page
 * in front. The route comes from the navigator, which is watched as an outside store.
 */
import { useSyncExternalStore } from 'react';
import { navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

const PAGES: readonly (string | undefined)[] = [
  SCREEN_OPTIONS.ACCOUNT.route_name,
  SCREEN_OPTIONS.PROFILE.route_name,
];

/**
 * Kept outside the hook: a new function on each render would make React subscribe again.
 */
function watchRoutes(listener: () => void) {
  const stops = [
    navigationRef.addListener('ready', listener),
    navigationRef.addListener('state', listener),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Whether the page in front has the button for feedback. */
export function useIsFeedbackOffered() {
  const isWanted = useAppSelector(
    ({ appState }) =>
      isCustomerApp() || appState.initialConfigWeb?.features?.isFeedbackWidgetEnabled === true,
  );
  const isHidden = useAppSelector(({ appFeedbackState }) => appFeedbackState.hideFeedback);
  // Without a route the name is undefined, which isn't among PAGES, so nothing is offered.
  const route = useSyncExternalStore(watchRoutes, () => navigationRef.getCurrentRoute()?.name);
  return isWeb() && isWanted && !isHidden && PAGES.includes(route);
}
