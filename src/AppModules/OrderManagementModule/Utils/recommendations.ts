/*
 * Puts a recommendation of takeaways into the order history and prepares what it shows.
 * `modifiedOrderHistoryList` picks one section and sets a marker among its ids, which the list can
 * tell from an order because it is an object and not a string. The takeaways are sorted by
 * distance within their own group only, then the groups are joined and cut to `count`: with a
 * count of 3, groups of two and four give both of the first and the nearest of the second.
 */
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { FILTER_TAKEAWAY_CONSTANTS } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type {
  ListDetails,
  TakeawayListItem,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { ORDER_TYPE } from '../OrderManagementConstants';
import type { OrderHistorySection } from '../OrderManagementSelectors';
import { patchAndSortDistanceToOrderHistoryRecommendation } from './patchAndSortDistanceToOrderHistoryRecommendation';

/** Stands among the ids of the orders, where takeaways are recommended. */
export const RECOMMENDATION_MARKER = {
  key: FILTER_TAKEAWAY_CONSTANTS.ORDER_HISTORY_STORE_RECOMMNEDATION,
} as const;

export interface MarkedSection extends Omit<OrderHistorySection, 'data'> {
  readonly data: readonly (string | typeof RECOMMENDATION_MARKER)[];
}

function withMarker(ids: readonly string[], position: number): MarkedSection['data'] {
  // `position` counts from one. With five ids and position 3, two ids go before the marker and it
  // stands third. Position 0 is held at the start, one past the end puts the marker last, and a
  // single order always comes before it.
  const before = ids.length === 1 ? 1 : Math.max(0, position - 1);
  return [...ids.slice(0, before), RECOMMENDATION_MARKER, ...ids.slice(before)];
}

/** The sections of the history with the recommendation: among the previous orders, if there are any. */
export function modifiedOrderHistoryList(
  sections: readonly OrderHistorySection[] | Missing,
  position: LooseNumber,
): readonly MarkedSection[] | undefined {
  if (!sections?.length) return undefined;
  const filled = sections.filter(({ data }) => data.length > 0);
  // Without previous orders the first section that has any orders takes the marker. If all are
  // empty there is no host, and the sections come back without a marker.
  const host = filled.find(({ key }) => isSameString(key, ORDER_TYPE.PREVIOUS_ORDERS)) ?? filled[0];
  // Found by identity, so just one section is copied, even if two share a key. Empty sections stay
  // in the result.
  return sections.map((section) =>
    section === host ? { ...section, data: withMarker(section.data, Number(position)) } : section,
  );
}

interface Place {
  readonly latitude?: LooseNumber | null;
  readonly longitude?: LooseNumber | null;
  readonly area?: Text;
  readonly postcode?: Text;
  readonly urlTown?: Text;
}

/** Where to look for takeaways; null when nothing says where the customer is. */
export const getStoreRecommendationParams = ({
  latitude,
  longitude,
  area,
  postcode,
  urlTown,
}: Place) =>
  [latitude, longitude, area, postcode, urlTown].some(isValidString)
    ? { lat: latitude, lng: longitude, postcode, town: area || urlTown }
    : null;

/** The nearest of each group, the groups in their order. */
export const getSortAndFiltereTARecomendationList = (
  groups: object | Missing,
  country: CountryRecord | Missing,
  count: number,
  location: ListDetails['location'] | null,
): readonly TakeawayListItem[] | undefined =>
  groups
    ? Object.values(groups)
        .flatMap((takeaways: readonly TakeawayListItem[]) =>
          patchAndSortDistanceToOrderHistoryRecommendation(
            takeaways,
            country?.country?.distance_type,
            location,
            true,
          ),
        )
        .slice(0, count)
    : undefined;
