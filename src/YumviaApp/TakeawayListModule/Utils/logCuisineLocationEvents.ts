import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS as S } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';

const EVENT_OF_ROUTE = new Map<Text, string>([
  [S.CUISINES_LOCATION_LIST.route_name, SEGMENT_EVENTS.CUISINE_CATEGORY_SEARCH],
  [S.SERVICABLE_LOCATION_LIST.route_name, SEGMENT_EVENTS.LOCATION_SEARCH],
  [S.REGION_BASED_TA.route_name, SEGMENT_EVENTS.LOCATION_SELECT_SEARCH],
]);

/** Tells on which of the site's cuisine and town pages a postcode was searched. */
export function logCuisineLocationEvents(routeName: Text, postcode: string) {
  if (!isWeb()) return;
  const event = browserPage.path().endsWith(redirectURL.CUISINES)
    ? SEGMENT_EVENTS.CUISINE_SEARCH
    : EVENT_OF_ROUTE.get(routeName);
  if (event) trackEvent(event, { postcode });
}
