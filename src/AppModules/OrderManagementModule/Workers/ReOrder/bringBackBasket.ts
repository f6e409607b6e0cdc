import { put, select } from '#/K3VBaseModule/Store/effects';
import { bringBackBasketAction } from '../../OrderResultActions';

/** Also at a launch: the last one may have ended in the middle of ordering again. */
export function* bringBackBasket() {
  const { earlierBasket } = yield* select((state) => state.orderManagementState);
  if (earlierBasket) yield* put(bringBackBasketAction(earlierBasket));
}
