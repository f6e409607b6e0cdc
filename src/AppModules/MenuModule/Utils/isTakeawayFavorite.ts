/*
 * Signed out, no takeaway is a favourite, whatever the list holds; signed in, one entry must have
 * the store's id, and a missing list gives false.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

interface Favourite {
  readonly id?: LooseNumber;
}

export const isTakeawayFavorite = (
  storeId: LooseNumber | Missing,
  favourites: readonly Favourite[] | Missing,
  isSignedIn: boolean,
): boolean => isSignedIn && Boolean(favourites?.some(({ id }) => isSameId(storeId, id)));
