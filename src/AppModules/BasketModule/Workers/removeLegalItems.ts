import { delay } from 'typed-redux-saga';
import { giveUp } from '#/AppModules/OrderManagementModule/Workers/ReOrder/giveUp';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { select } from '#/K3VBaseModule/Store/effects';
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
    // Nothing would be left of an order that was placed again.
    if (yield* select((state) => state.orderManagementState.earlierBasket)) {
      // The question itself closes first.
      yield* delay(0);
      yield* giveUp();
      return;
    }
    yield* removeLinesInBulk({ lines: legalItems, cartID, storeID, replacesScreen: true });
  } catch (failure) {
    showFailedPress(failure);
  } finally {
    yield* updateBasketMaxPrepTime();
  }
}
