/*
 * Adds a takeaway to the favourites or removes it, leaving the given array unchanged.
 */
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { TakeawayListItem } from '../TakeawayListModels';

/** The favourites after "YES" or "NO" to one takeaway. */
export function takeawayListWithFavoritesUpdated(
  favourites: readonly TakeawayListItem[],
  storeId: LooseNumber,
  favourite: string,
): readonly TakeawayListItem[] {
  const isListed = favourites.some(({ id }) => isSameId(id, storeId));
  // A repeated YES returns the same array, so no id is listed twice. Any other answer than YES
  // removes.
  if (favourite === 'YES') return isListed ? favourites : [...favourites, { id: storeId }];
  return favourites.filter(({ id }) => !isSameId(id, storeId));
}
