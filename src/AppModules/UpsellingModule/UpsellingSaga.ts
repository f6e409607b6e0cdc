/*
 * Binds four actions to their workers. Three of the workers come through one late import, while
 * the one that decides about an added item is imported outright.
 */
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { UPSELLING_TYPE as TYPE } from './UpsellingActions';
import { fetchUpsellableCategoriesForItem } from './Workers/fetchUpsellableCategoriesForItem';

export const upsellingWorkers = late(() => import('./UpsellingWorkers'));

export function* UpsellingSaga() {
  yield* latest(
    TYPE.FETCH_UPSELLALABLE_CATEGORIES,
    upsellingWorkers('fetchUpsellableCategoriesForMenu'),
    'background',
  );
  // Not late: the counter and the cart must be read before the add, which follows within 10 ms.
  yield* latest(TYPE.FETCH_UPSELLALABLE_CATEGORIES_FOR_ITEM, fetchUpsellableCategoriesForItem);
  yield* latest(
    BASKET_TYPE.VIEW_BASKET_SUCCESS,
    upsellingWorkers('updateCartLoopup'),
    'background',
  );
  // A newer reset takes the place of one that still waits, which is how a cancelling reset keeps
  // the suggestions.
  yield* latest(TYPE.RESET_UPSELL, upsellingWorkers('resetUpsell'), 'background');
}
