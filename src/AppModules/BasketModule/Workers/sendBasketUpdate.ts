import { selectIsEarlierBasketHeld } from '#/AppModules/OrderManagementModule/Utils/earlierBasket';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { updateBasketAction } from '../BasketActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import { setUpdateBasketCallStatusAction } from '../BasketResultActions';
import { makeUpdateBasketCall } from './makeUpdateBasketCall';
import { orderQueue } from './orderQueue';

const beginTurn = createTurns();

/**
 * Of several updates that tell the whole order only the last goes out. Any other has something of
 * its own to say, such as that a coupon comes off, and is never left out.
 */
export function* sendBasketUpdate(action: ReturnType<typeof updateBasketAction>) {
  // The order that is being placed again has changed order type and takeaway, which are not this cart's.
  if (yield* select(selectIsEarlierBasketHeld)) return;
  if (action.updateType === BASKET_UPDATE_TYPE.VIEW && !isValidElement(action.coupon)) {
    const isNewest = beginTurn();
    // The app may end before its turn: whoever pays then has to tell the order again.
    yield* put(setUpdateBasketCallStatusAction(false));
    yield* orderQueue.ended();
    if (!isNewest()) return;
  }
  yield* makeUpdateBasketCall(action);
}
