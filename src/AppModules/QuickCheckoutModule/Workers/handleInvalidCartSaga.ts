import { makeViewBasketCall } from '#/AppModules/BasketModule/Workers/makeViewBasketCall';
import { checkOrderIDExistSaga } from '#/AppModules/OrderManagementModule/Workers/checkOrderIDExistSaga';
import { isRefused, isUncertain } from '#/K3VBaseModule/Network/ApiErrors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { handleInvalidCartAction } from '../QuickCheckoutActions';
import { isOrdered } from '../Utils/paymentAnswers';
import { selectIsHeld } from './paidOrder';
import { renewTakeaway } from './renewTakeaway';
import { reportPaymentErrorWithToast } from './reportPaymentError';

type Refusal = Omit<ReturnType<typeof handleInvalidCartAction>, 'type'>;

/** Says why an order can't be paid, unless it may be placed by now: then it is looked up. */
export function* handleInvalidCartSaga({ error, order, wasSent }: Refusal) {
  if (!isOrdered(error) && !(wasSent && isUncertain(error))) {
    yield* reportPaymentErrorWithToast(error, order);
    if (!isRefused(error) || !(yield* select(selectIsHeld, order))) return;
    // Another device may have changed it since the press.
    if (wasSent) yield* makeViewBasketCall();
    yield* renewTakeaway(order);
    return;
  }
  // Until its answer is there, nothing may be paid again.
  const { id: orderId, storeId: storeID, event } = order;
  yield* checkOrderIDExistSaga({ orderId, storeID, event, error });
}
