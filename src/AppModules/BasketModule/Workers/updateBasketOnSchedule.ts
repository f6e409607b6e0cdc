import type { RootState } from '#/App/rootReducer';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { boolValue, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { setMissingItemOnScheduleAction } from '../BasketChangeActions';
import { removeLinesInBulk } from './removeLinesInBulk';

/** Another cart may have taken the place of the one in which they were found. */
const selectUnsoldLines = ({ basketState }: RootState) =>
  basketState.viewBasketResponse?.item?.filter((line) =>
    basketState.missingItemsOnSchedule?.some(
      ({ item_id, free }) =>
        isSameId(item_id, line.item_id) && boolValue(free) === boolValue(line.free),
    ),
  );

/** Takes out the lines that the menu doesn't offer at the newly chosen time. */
export function* updateBasketOnSchedule() {
  const lines = yield* select(selectUnsoldLines);
  const storeID = yield* select(selectStoreIdOfCart);
  const cartID = yield* select(selectBasketID);
  yield* put(setMissingItemOnScheduleAction(null));
  if (!lines?.length || !cartID) return;
  try {
    yield* removeLinesInBulk({ lines, cartID, storeID, replacesScreen: true });
  } catch (failure) {
    // The lines are still in the basket, and the new time can't serve them.
    showFailedPress(failure);
  }
}
