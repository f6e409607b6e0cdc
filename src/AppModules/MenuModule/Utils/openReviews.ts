import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { routePlace } from './routePlace';

/** Opens what customers say about the takeaway. */
export function openReviews(store: StoreConfiguration) {
  const { id, name: takeaway, town, rating, total_reviews } = store;
  if (!isValidString(takeaway)) return;
  handleNavigation('order_review_all', { ...routePlace(store), storeId: id });
  const details = { takeaway, store_id: id, town, rating, total_reviews };
  logEvent(ANALYTICS_SCREENS.MENU, ANALYTICS_EVENTS.REVIEWS, details);
  trackEvent(SEGMENT_EVENTS.REVIEW_PAGE_VIEWED, { takeaway });
}
