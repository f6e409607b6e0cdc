import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { mobileLinking, tabletLinking } from '#/K3VBaseModule/Navigation/LinkingConfig';
import { NavigationFailure } from '#/K3VBaseModule/Navigation/NavigationFailure';
import {
  navigateReset,
  navigationRef,
  type ResetRoute,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { urlWithoutSecrets } from '#/K3VBaseModule/Network/redact';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { reportFailure } from '#/platform/services/reportFailure';
import { holds, type Visit } from './LinkRow';
import { open } from './openScreen';
import { isPasslink, type Link } from './parseLink';

const isKnownRoute = (route: { readonly name: string }): route is ResetRoute =>
  isRouteName(route.name);

const isOrderHistory = holds(ROUTER_LIST_IDENTIFIER.ORDER_HISTORY);

function routesOf(link: Link, { isWide, isSignedIn }: Visit): readonly ResetRoute[] {
  const { path, search } = link;
  if (!isWide && !isSignedIn && isOrderHistory(link))
    return [{ name: SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name }];
  // The start of the app opens by itself.
  if (path === '/') return [];
  // The wide layout has no tabs: what is one elsewhere is a screen of its own there.
  const linkingOf = isWide ? tabletLinking : mobileLinking;
  const { getStateFromPath, config } = linkingOf(isCustomerApp());
  const routes: readonly { name: string }[] = getStateFromPath(path + search, config)?.routes ?? [];
  return routes.filter(isKnownRoute);
}

const isOpen = ({ path, search }: Link) => navigationRef.getCurrentRoute()?.path === path + search;

/** On phones a link replaces all that is open by the screen of its path. */
export function openPath(link: Link, visit: Visit, isFirst: boolean) {
  try {
    // The app that a link has started shows its page by itself; another one in its place loses presses.
    const isShown = isFirst && isOpen(link);
    const routes = isShown ? [] : routesOf(link, visit);
    if (routes.length) navigateReset(routes.length - 1, routes);
    // Such a path is that of a screen which only the app opens.
    else if (link.path !== '/' && !isShown) open('HOME');
    const { APP_OPENED_VIA_PASSLINK, APP_OPENED_VIA_ORGANIC_DEEPLINK } = SEGMENT_EVENTS;
    const deeplinkType = isPasslink(link)
      ? APP_OPENED_VIA_PASSLINK
      : APP_OPENED_VIA_ORGANIC_DEEPLINK;
    trackEvent(deeplinkType, { url: urlWithoutSecrets(link.text), deeplinkType });
  } catch (failure) {
    // A screen that this user has not: what is open stays, and the table may know another way.
    if (!(failure instanceof NavigationFailure)) reportFailure(failure);
  }
}
