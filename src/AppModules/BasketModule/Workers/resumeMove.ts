import { take } from 'typed-redux-saga';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { makeChangeAction } from '../BasketChangeActions';
import { selectBasketState, selectHasMissingItems, selectMove } from '../BasketSelectors';
import { selectFilling } from '../Utils/selectFilling';
import { lostOf, tellOfLost } from './endInterruptedChange';

/** A dish that was to follow the answer about the others has gone with the last launch. */
export function* tellOfWaitingDishes() {
  const basket = yield* select(selectBasketState);
  if (basket.move.at !== 'question') return;
  if (lostOf(basket, basket.viewBasketResponse?.item).added.length === 0) return;
  while (yield* select(selectHasMissingItems)) yield* take('*');
  yield* tellOfLost(basket);
}

/** A basket comes back in the middle of a change of order type: what was chosen still holds. */
export function* resumeMove() {
  const move = yield* select(selectMove);
  if (move.at === 'asked' && move.from.id)
    yield* put(makeChangeAction(move.to, true, move.from.id));
  if (move.at === 'filling') yield* put(yield* select(selectFilling));
}
