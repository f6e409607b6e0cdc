import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import type { removeLegalItems as removeLegalItemsAction } from '../BasketLineActions';
import { removeLinesInBulk } from './removeLinesInBulk';
import { updateBasketMaxPrepTime } from './updateBasketMaxPrepTime';

/** Takes out what only adults may buy. */
export function* removeLegalItems({
  legalItems,
  cartID,
  storeID,
}: ReturnType<typeof removeLegalItemsAction>) {
  try {
    if (!cartID) return;
    yield* removeLinesInBulk({ lines: legalItems, cartID, storeID, replacesScreen: true });
  } catch (failure) {
    showFailedPress(failure);
  } finally {
    yield* updateBasketMaxPrepTime();
  }
}
