import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { updateBasketId } from '../BasketActions';
import { makeChangeAction, setMissingItemStatusAction } from '../BasketChangeActions';
import { selectBasketState, selectMove } from '../BasketSelectors';
import { selectFilling } from '../Utils/selectFilling';

/** An earlier version, which kept no move, may have stored an open question: it is asked again. */
function* askAgain() {
  const basket = yield* select(selectBasketState);
  const { missingItemStatus: status, prevCartID, changeOrderResponse, oldPreorderSlot } = basket;
  if (!status || basket.timeStatus) return;
  if (prevCartID && isSameId(changeOrderResponse?.resource_id, yield* select(selectBasketID))) {
    yield* put(updateBasketId(prevCartID));
    yield* put(makeChangeAction(yield* select(selectTypeOfBasket), true, prevCartID));
  } else if (basket.missingItemsOnSchedule)
    yield* put(setMissingItemStatusAction(status, oldPreorderSlot));
}

/** A basket comes back in the middle of a change of order type: what was chosen still holds. */
export function* resumeMove() {
  const move = yield* select(selectMove);
  if (move.at === 'rest') yield* askAgain();
  if (move.at === 'asked' && move.from.id)
    yield* put(makeChangeAction(move.to, true, move.from.id));
  if (move.at === 'filling') yield* put(yield* select(selectFilling));
}
