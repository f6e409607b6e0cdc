import { SEGMENT_CONSTANTS, SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isValidString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { TakeawayListItem } from '../TakeawayListModels';

type Takeaways = readonly TakeawayListItem[];

export const setTrackEventForTop10TAClicked = (
  { id, name, rating }: TakeawayListItem,
  position: number,
  listType: string,
): void =>
  trackEvent(`top_10_${listType.replaceAll('-', '_')}_clicked`, {
    restaurant_id: id,
    position,
    restaurant_name: name,
    rating,
  });

export const logFavouriteList = (favourites: readonly unknown[] | Missing): void =>
  trackEvent(SEGMENT_EVENTS.FAVOURITE_LIST, { takeaways: safeArray(favourites) });

/** With `buildsList` the favourites are those before the press, and only their names are told. */
export function logFavouritesSegment(
  takeaway: Text,
  action: typeof SEGMENT_CONSTANTS.ADD | typeof SEGMENT_CONSTANTS.REMOVE,
  favourites: Takeaways | Missing,
  buildsList = false,
): void {
  const isAdded = action === SEGMENT_CONSTANTS.ADD;
  const { ADDED_TO_FAVOURITES, REMOVED_FROM_FAVOURITES } = SEGMENT_EVENTS;
  trackEvent(isAdded ? ADDED_TO_FAVOURITES : REMOVED_FROM_FAVOURITES, { takeaway });
  const before = safeArray(favourites).map(({ name }) => name);
  const after = isAdded ? [takeaway, ...before] : before.filter((name) => name !== takeaway);
  logFavouriteList(buildsList ? after.filter(isValidString) : favourites);
}

export function logOrderTypeResponse(
  takeaways: Takeaways | Missing,
  orderType: Text,
  selectedPostcode: Text,
  search: { readonly searchAddress?: unknown } | Missing,
  countryId: LooseNumber | Missing,
): void {
  trackEvent(SEGMENT_EVENTS.ORDER_TYPE, {
    postcode: isUKApp(countryId) ? selectedPostcode?.replace(/\s/g, '') : search?.searchAddress,
    order_type: orderType,
    result: safeArray(takeaways).length,
  });
}

interface Searched {
  readonly postCode?: Text;
  readonly town?: Text;
  readonly searchByAddress?: boolean | Missing;
  readonly addressObj?: { readonly description?: Text; readonly value?: Text } | Missing;
}

export const getSearchTermFromTakeawayList = (search: Searched | Missing): string =>
  [search?.postCode, search?.addressObj?.description, search?.addressObj?.value, search?.town].find(
    isValidString,
  ) ?? '';

export function getSearchMethodFromTakeawayList(search: Searched | Missing): string {
  if (search?.searchByAddress) return 'address';
  return isValidString(search?.postCode) ? 'postcode' : 'area';
}
