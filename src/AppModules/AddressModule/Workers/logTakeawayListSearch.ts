/*
 * Sends the analytics events for a takeaway search, with the country, the search text and the way
 * it was made. A search from a promotion sends an event of its own before the general one.
 */
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { PROMOTION_DEALS_CONSTANTS } from '#/YumviaApp/HomeModule/YumviaHomeConstants';

type Method = 'address_location' | 'auto_search' | 'postcode' | 'update_address';

export function* logTakeawayListSearch(
  search: Text,
  method: Method,
  isFromCoupon = false,
  isFromOffer = false,
) {
  const properties = {
    country_code: yield* select(selectCountryIso),
    search: search ?? '',
    method,
  };
  // A search flagged as both coupon and offer counts as a coupon.
  if (isFromCoupon) {
    trackEvent(SEGMENT_EVENTS.PROMOTION_SEARCH_TAKEAWAY_SUCCESS, {
      ...properties,
      postcode_from: PROMOTION_DEALS_CONSTANTS.PROMOTIONS_COUPON,
    });
  } else if (isFromOffer) {
    trackEvent(SEGMENT_EVENTS.OFFER_SEARCH_TAKEAWAY_SUCCESS, {
      ...properties,
      postcode_from: PROMOTION_DEALS_CONSTANTS.PROMOTIONS_OFFER,
    });
  }
  // Outside the branches, so a coupon search sends two events and a plain one sends just this.
  trackEvent(SEGMENT_EVENTS.ADDRESS_SEARCHED, properties);
}
