import { put, select } from '#/K3VBaseModule/Store/effects';
import type { BasketRecord } from '../BasketModels';
import { viewBasketSuccessAction } from '../BasketResultActions';
import { selectBasketViewItems } from '../BasketSelectors';
import { manipulateBasketResponse } from '../Utils/basketAmounts';
import { followRedeem } from './followRedeem';
import { isChangingLines } from './lineChanges';
import { updateResourceIds } from './updateResourceIds';

/** A line that goes away stays hidden until its removal has been answered. */
function* keepHidden(basket: BasketRecord): Generator<unknown, BasketRecord> {
  if (!isChangingLines()) return basket;
  const hidden = (yield* select(selectBasketViewItems))?.filter(({ isDeleting }) => isDeleting);
  const isHidden = (id: unknown) => hidden?.some((line) => line.id === id);
  const item = basket.item?.map((line) =>
    isHidden(line.id) ? { ...line, isDeleting: true } : line,
  );
  return { ...basket, item };
}

/**
 * Takes over the basket of an answer, with what ties its lines to the menu. Gives it as it is held:
 * nothing for an empty one.
 */
export function* storeBasket(basket: BasketRecord) {
  const stored = manipulateBasketResponse(basket);
  yield* put(viewBasketSuccessAction(stored && (yield* keepHidden(stored))));
  yield* followRedeem();
  yield* updateResourceIds(basket);
  return stored;
}
