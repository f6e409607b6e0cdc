import { put, select } from '#/K3VBaseModule/Store/effects';
import { basketLoaderAction, stopCartLoadingAction, viewBasketAction } from '../BasketActions';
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
  if (createBasketResponse?.resource_id) yield* put(viewBasketAction());
}
