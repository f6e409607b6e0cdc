import { updateCartLoopup } from '#/AppModules/UpsellingModule/Workers/lookups';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createQueue } from '#/K3VBaseModule/Store/queue';
import {
  updateCartItemsOnFocusAction,
  updateItemsInBasketAction,
  viewBasketSuccessAction,
} from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { getCartItemsFromBasketResponse } from '../Utils/cartEntries';
import { asServed } from '../Utils/lineReferences';
import { orderQueue } from './orderQueue';
import { updateBasketQuantity } from './updateBasketQuantity';

const queue = createQueue();

/** Whether more changes wait behind the one that runs; the app counts them already. */
export const isMoreToCome = queue.isAwaited;

export const isChangingLines = queue.isBusy;

export const linesChanged = queue.ended;

/** Counts, totals and lines become those of the basket that is held. */
export function* mirrorBasket() {
  const { viewBasketResponse, resourceIDs, groupOrdering } = yield* select(selectBasketState);
  const lines = viewBasketResponse?.item && asServed(viewBasketResponse.item, resourceIDs);
  if (lines !== viewBasketResponse?.item) yield* put(updateItemsInBasketAction(lines));
  yield* put(updateCartItemsOnFocusAction(getCartItemsFromBasketResponse(lines, groupOrdering)));
  yield* updateBasketQuantity();
  yield* updateCartLoopup(viewBasketSuccessAction(viewBasketResponse));
}

/** Not for a `finally`: after a step there, a caller that was cancelled would go on. */
function* mirrorAtEnd() {
  if (!isMoreToCome()) yield* mirrorBasket();
}

/**
 * Each change of a line sees what the one before has made of the cart. What the app shows ahead of
 * the service stays until the last of them is through.
 */
export function* changeInTurn<Parameters extends readonly unknown[], Result>(
  change: (...parameters: Parameters) => Generator<unknown, Result>,
  ...parameters: Parameters
) {
  return yield* queue.inTurn(function* () {
    let result: Result;
    try {
      result = yield* change(...parameters);
    } catch (failure) {
      yield* mirrorAtEnd();
      throw failure;
    }
    yield* mirrorAtEnd();
    return result;
  });
}

/** The same for a single request: no update of the whole basket overlaps it. */
export const requestInTurn = <Parameters extends readonly unknown[], Result>(
  request: (...parameters: Parameters) => Generator<unknown, Result>,
  ...parameters: Parameters
) => changeInTurn(() => orderQueue.inTurn(request, ...parameters));
