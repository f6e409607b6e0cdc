import { delay, take } from 'typed-redux-saga';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { isChangingLines, linesChanged } from '#/AppModules/BasketModule/Workers/lineChanges';
import { orderQueue } from '#/AppModules/BasketModule/Workers/orderQueue';
import { select } from '#/K3VBaseModule/Store/effects';

/** A coupon is looked up before its update joins the queue. */
const selectIsCouponLoading = ({
  basketState,
}: {
  readonly basketState: { isCouponLoading: boolean };
}) => basketState.isCouponLoading;

/** Waits until nothing changes the basket any more: only then is its total the one to pay. */
export function* basketSettled() {
  // What was dispatched with the press begins first.
  yield* delay(0);
  while (yield* select(selectIsCouponLoading)) yield* take(BASKET_TYPE.COUPON_LOADER);
  while (isChangingLines() || orderQueue.isBusy()) {
    yield* linesChanged();
    yield* orderQueue.ended();
  }
}
