/*
 * Measures how far takeaways are from a place and puts the nearest first, leaving out groceries on
 * request.
 */
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isGroceryType } from '#/K3VBaseModule/Utils/Takeaways';
import type {
  ListDetails,
  TakeawayListItem,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import {
  getDistanceTypeValue,
  setDistanceInMilesForTakeawayList,
} from '#/YumviaApp/TakeawayListModule/Utils/distances';
import { orderBy } from '#/YumviaApp/TakeawayListModule/Utils/orderBy';

/** The takeaways with their distances from the place, the nearest first. */
export function patchAndSortDistanceToOrderHistoryRecommendation(
  takeaways: readonly TakeawayListItem[] | Missing,
  distanceType: Text,
  location: ListDetails['location'] | null,
  excludeGrocery = false,
): readonly TakeawayListItem[] {
  // Without a place nothing can be measured, so the result is empty rather than the takeaways
  // unsorted.
  if (!takeaways || !location) return [];
  // Groceries are dropped before measuring, so no distance is worked out for them. With
  // `excludeGrocery` false the filter lets everything through.
  const measured = setDistanceInMilesForTakeawayList(
    location.lat,
    location.long,
    takeaways.filter(({ businessType }) => !(excludeGrocery && isGroceryType(businessType))),
    null,
    getDistanceTypeValue(distanceType),
  );
  // Sorts by the distance that the step before has just put on the items.
  return orderBy(measured, [[({ distanceInMiles }) => distanceInMiles, 'asc']]);
}
