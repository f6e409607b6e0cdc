import { SEGMENT_EVENTS, SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { PROMOTION_DEALS_CONSTANTS } from '#/YumviaApp/HomeModule/YumviaHomeConstants';
import type { SearchRecord } from '../../TakeawaySearchModels';
import {
  getSearchMethodFromTakeawayList,
  getSearchTermFromTakeawayList,
} from '../../Utils/listEvents';

export function logTAFound(search: SearchRecord, countryIso: string | undefined, found: number) {
  const properties = {
    country_code: countryIso,
    value: getSearchTermFromTakeawayList(search),
    method: getSearchMethodFromTakeawayList(search),
    result: found,
  };
  const { PROMOTION_SEARCH_TAKEAWAY_SUCCESS, OFFER_SEARCH_TAKEAWAY_SUCCESS } = SEGMENT_EVENTS;
  if (search.isFromPromotionCoupon) {
    trackEvent(PROMOTION_SEARCH_TAKEAWAY_SUCCESS, {
      ...properties,
      postcode_from: PROMOTION_DEALS_CONSTANTS.PROMOTIONS_COUPON,
    });
  } else if (search.isFromPromotionOffer) {
    trackEvent(OFFER_SEARCH_TAKEAWAY_SUCCESS, {
      ...properties,
      postcode_from: PROMOTION_DEALS_CONSTANTS.PROMOTIONS_OFFER,
    });
  } else {
    trackEvent(SEGMENT_EVENTS.ADDRESS_SEARCH_SUCCESS, properties);
  }
}

export function logNoTA(
  search: SearchRecord,
  countryIso: string | undefined,
  type: 'failed' | 'no_result' | 'connection_error',
) {
  trackEvent(SEGMENT_EVENTS.ADDRESS_SEARCH_FAILED, {
    country_code: countryIso,
    cause: search.searchByAddress
      ? SEGMENT_STRINGS.NO_TAKEAWAY_FOUND_AREA
      : SEGMENT_STRINGS.NO_TAKEAWAY_FOUND_POSTCODE,
    search: getSearchTermFromTakeawayList(search),
    type,
  });
}

export function logListShown({ startTime }: SearchRecord) {
  const duration = startTime ? Date.now() - startTime : 0;
  trackEvent(SEGMENT_EVENTS.TAKEAWAY_LIST_SUCCESS, duration ? { duration } : {});
}
