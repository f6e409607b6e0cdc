import { checkOrderIDExistSaga } from '#/AppModules/OrderManagementModule/Workers/checkOrderIDExistSaga';
import {
  isRefused,
  isServerError,
  isUnanswered,
  unreadableAnswer,
} from '#/K3VBaseModule/Network/ApiErrors';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { handleInvalidCartAction } from '../QuickCheckoutActions';
import { isOrdered } from '../Utils/paymentAnswers';
import { renewTakeaway } from './renewTakeaway';
import { reportPaymentErrorWithToast } from './reportPaymentError';

type Refusal = ReturnType<typeof handleInvalidCartAction>;

/** The request may have been carried out: what came back doesn't say. */
const isUncertain = (failure: unknown) =>
  isUnanswered(failure) ||
  isServerError(valueAt(failure, ['status'])) ||
  valueAt(failure, ['code']) === unreadableAnswer().code;

/** Says why a basket can't be paid, unless it may be an order by now: then that is looked up. */
export function* handleInvalidCartSaga({
  error,
  orderId,
  storeID,
  wasSent,
}: Pick<Refusal, 'error' | 'wasSent'> & Partial<Refusal>) {
  if (!isOrdered(error) && !(wasSent && isUncertain(error))) {
    yield* reportPaymentErrorWithToast(error);
    const basketId = yield* select(selectBasketID);
    if (isRefused(error) && isSameId(orderId ?? basketId, basketId)) yield* renewTakeaway();
    return;
  }
  // Until its answer is there, nothing may be paid again.
  yield* checkOrderIDExistSaga({
    orderId: orderId ?? (yield* select(selectBasketID)),
    storeID: storeID ?? (yield* select(selectBasketStoreID)),
    error,
  });
}
