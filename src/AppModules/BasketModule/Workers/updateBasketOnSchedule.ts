import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { setMissingItemOnScheduleAction } from '../BasketChangeActions';
import { selectBasketState } from '../BasketSelectors';
import { removeLinesInBulk } from './removeLinesInBulk';

/** Takes out the lines that the menu doesn't offer at the newly chosen time. */
export function* updateBasketOnSchedule() {
  const { missingItemsOnSchedule: lines, storeID } = yield* select(selectBasketState);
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
