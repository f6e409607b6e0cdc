import { put, select } from '#/K3VBaseModule/Store/effects';
import { createQueue } from '#/K3VBaseModule/Store/queue';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { isRedeemAppliedStatus } from '../BasketCheckoutActions';
import { selectBasketViewResponse } from '../BasketSelectors';

/** The presses on the box for points. */
export const redeemQueue = createQueue();

/** The box shows what the basket holds; only while a press waits for its answer it runs ahead. */
export function* followRedeem() {
  if (redeemQueue.isBusy()) return;
  const basket = yield* select(selectBasketViewResponse);
  yield* put(isRedeemAppliedStatus(boolValue(basket?.redeem)));
}
