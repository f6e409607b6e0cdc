/*
 * Decides whether an item that is being added gets suggestions, and either clears the old ones or
 * passes on to suggestFor. The decision uses the counter and the cart as they were before the add,
 * so nothing slow may come ahead of it; the download of the fetching code starts only after it.
 */
import { call } from 'typed-redux-saga';
import type { ActionOf } from '#/App/allActions';
import type { RootState } from '#/App/rootReducer';
import { findLimitExceedOrNot } from '#/AppModules/BasketModule/Utils/recommendations';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { download } from '#/K3VBaseModule/Store/download';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { resetUpsellableCategoriesAction, type UPSELLING_TYPE } from '../UpsellingActions';
import {
  selectCartItemMap,
  selectIsUpsellEnabled,
  selectNewItemCount,
  selectupsellFrequency,
  selectupsellMaxCountPerOrder,
} from '../UpsellingSelectors';

/**
 * Off when the ration has a zero in it; otherwise the count of new items so far is held against
 * the frequency and the maximum.
 */
const selectIsTurnToSuggest = (state: RootState) =>
  selectIsUpsellEnabled(state) &&
  !findLimitExceedOrNot(
    selectNewItemCount(state),
    selectupsellFrequency(state),
    selectupsellMaxCountPerOrder(state),
  );

/** Decides at once whether the item gets suggestions; the code that fetches them comes late. */
export function* fetchUpsellableCategoriesForItem(
  action: ActionOf<typeof UPSELLING_TYPE.FETCH_UPSELLALABLE_CATEGORIES_FOR_ITEM>,
) {
  // An action that cancels has done its work by taking the running one's place.
  if (!('item' in action)) return;
  const { id, is_previous_order_item } = action.item;
  // This same snapshot goes to suggestFor, which leaves out what was in the cart.
  const inCart = yield* select(selectCartItemMap);
  // A count of 0 passes as not in the cart. Clearing here also takes away what an earlier item had
  // got.
  if (!(yield* select(selectIsTurnToSuggest)) || !isValidElement(id) || inCart[id]) {
    yield* put(resetUpsellableCategoriesAction());
    return;
  }
  // Taken before the download and the request, so that suggestFor can tell whether another
  // takeaway was opened meanwhile.
  const storeId = yield* select(selectStoreId);
  const added = { id, isPreviousOrderItem: is_previous_order_item === true, storeId };
  const { suggestFor } = yield* call(() => download(() => import('./suggestions')));
  yield* suggestFor(added, inCart);
}
