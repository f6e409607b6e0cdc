import { checkOrderIDExistSaga } from '#/AppModules/OrderManagementModule/Workers/checkOrderIDExistSaga';
import { isRefused, isUncertain } from '#/K3VBaseModule/Network/ApiErrors';
import { beside } from '#/K3VBaseModule/Store/beside';
import type { handleInvalidCartAction } from '../QuickCheckoutActions';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { isOrdered } from '../Utils/paymentAnswers';
import { renewRefusedOrder } from './renewRefusedOrder';
import { reportPaymentErrorWithToast } from './reportPaymentError';

type Refusal = Omit<ReturnType<typeof handleInvalidCartAction>, 'type'>;

/** Says why an order can't be paid, unless it may be placed by now: then it is looked up. */
export function* handleInvalidCartSaga({ error, order, wasSent }: Refusal) {
  if (!isOrdered(error) && !(wasSent && isUncertain(error))) {
    yield* reportPaymentErrorWithToast(error, order);
    if (isRefused(error)) yield* beside(renewRefusedOrder, order, wasSent);
    return;
  }
  // Nothing may be paid again until it is known whether the order stands.
  const { id: orderId, storeId: storeID, event } = order;
  const isByLink = order.origin !== 'basket';
  const isCash = order.payer.mode === PAYMENT_TYPE.CASH;
  yield* checkOrderIDExistSaga({ orderId, storeID, event, isByLink, isCash, error, wasSent });
}
