import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  basketLoaderAction,
  resetBasket,
  stopCartLoadingAction,
  viewBasketAction,
} from '../BasketActions';
import { createBasketProgressAction } from '../BasketResultActions';

/** The last launch ended in the middle of a change: only the service knows what became of it. */
export function* endInterruptedChange() {
  const { basketIDProgress, isBasketLoading, basketLoader, createBasketResponse } = yield* select(
    (state) => state.basketState,
  );
  if (!basketIDProgress && !isBasketLoading && !basketLoader) return;
  yield* put(createBasketProgressAction(false));
  yield* put(stopCartLoadingAction());
  yield* put(basketLoaderAction(false));
  // Without a cart nothing has arrived of what the app counts already.
  yield* put(createBasketResponse?.resource_id ? viewBasketAction() : resetBasket());
}
