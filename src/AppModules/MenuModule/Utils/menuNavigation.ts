/*
 * Leads from the menu to the takeaway's information and review pages and reports each visit to
 * both analytics services. It also builds the address for group invitations and finds the screen
 * that lies below the present one. Both page openers need a takeaway with a name: without it they
 * neither navigate nor report.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { AppState } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import type { ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { routePlace } from './routePlace';

/** What analytics hear of a takeaway whose pages are opened. */
const detailsOf = ({ id, name, town, rating, total_reviews }: StoreConfiguration) => ({
  takeaway: name,
  store_id: id,
  town,
  rating,
  total_reviews,
});

/** Opens the takeaway's information page. */
export function handleAboutPress(
  store: StoreConfiguration | Missing,
  refreshStore: () => void,
  showOrderTypeChooser: (isShown: boolean) => void,
) {
  // Comes before the check, so that a press on a takeaway not yet known at least asks for it; a
  // later press can then open the page.
  refreshStore();
  if (!store || !isValidString(store.name)) return;
  // The chooser is put away before the page opens.
  showOrderTypeChooser(false);
  handleNavigation('takeaway_details', {
    isFromMenu: true,
    ...routePlace(store),
    storeId: store.id,
  });
  logEvent(ANALYTICS_SCREENS.MENU, ANALYTICS_EVENTS.TAKEAWAY_INFO, detailsOf(store));
  trackEvent(SEGMENT_EVENTS.VIEW_INFO, { takeaway: store.name });
}

/** Opens what customers say about the takeaway. */
export function openReviews(store: StoreConfiguration) {
  // Unlike the about press, this asks for no refresh when the name is missing.
  if (!isValidString(store.name)) return;
  handleNavigation('order_review_all', { ...routePlace(store), storeId: store.id });
  logEvent(ANALYTICS_SCREENS.MENU, ANALYTICS_EVENTS.REVIEWS, detailsOf(store));
  trackEvent(SEGMENT_EVENTS.REVIEW_PAGE_VIEWED, { takeaway: store.name });
}

/** The address of the menu that those invited to a group order open. */
export function getGroupOrderURL({
  town,
  slug_name,
  hostName,
  S3Response,
  storeConfig,
}: {
  readonly town?: Text;
  readonly slug_name?: Text;
  readonly hostName?: Text;
  readonly S3Response?: AppState['s3ConfigResponse'];
  readonly storeConfig?: StoreConfiguration | null;
}): string | null {
  const { PROTOCOL } = WEB_CONSTANTS;
  // A customer app has one takeaway with a host of its own, so town and slug are neither needed
  // nor checked.
  if (isCustomerApp()) return storeConfig?.host ? `${PROTOCOL}${storeConfig.host}/order-now` : null;
  // The host name is required even on the web, where the franchise's domain may take its place.
  if (!isValidString(town) || !isValidString(slug_name) || !isValidElement(hostName)) return null;
  // Stays undefined on the phone, even if the configuration names a domain, and the given host
  // name is used.
  const siteHost = isWeb() ? S3Response?.config?.franchise?.domain : undefined;
  // Town and slug go in as they were given: "York" keeps its capital here, whereas the test of the
  // about press shows routePlace turning "New York" into "new-york".
  return `${PROTOCOL}${siteHost ?? hostName}/${town}/${slug_name}/ordernow`;
}

/** The screen below the present one, dialogs and sheets aside. */
export const getPrevScreenName = (
  navigator: Pick<ScreenHandle, 'getState'> | Missing,
): string | null =>
  navigator
    ?.getState?.()
    ?.routes.filter(({ name }) => !name.includes('modal'))
    .at(-2)?.name ?? null;
