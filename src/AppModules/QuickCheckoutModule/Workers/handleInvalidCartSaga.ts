import {
  selectPaymentMode,
  selectStoreOfBasket,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { makeViewBasketCall } from '#/AppModules/BasketModule/Workers/makeViewBasketCall';
import { checkOrderIDExistSaga } from '#/AppModules/OrderManagementModule/Workers/checkOrderIDExistSaga';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { makeGetCardDetailsCall } from '#/AppModules/ProfileModule/Workers/makeGetCardDetailsCall';
import { isRefused, isUncertain } from '#/K3VBaseModule/Network/ApiErrors';
import { select } from '#/K3VBaseModule/Store/effects';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import type { handleInvalidCartAction } from '../QuickCheckoutActions';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { isOrdered } from '../Utils/paymentAnswers';
import { selectIsHeld } from './paidOrder';
import { renewTakeaway } from './renewTakeaway';
import { reportPaymentErrorWithToast } from './reportPaymentError';

type Refusal = Omit<ReturnType<typeof handleInvalidCartAction>, 'type'>;

/** Another device may have changed the basket since the press, or deleted the card. */
function* renewBasket() {
  yield* makeViewBasketCall();
  if ((yield* select(selectPaymentMode)) !== PAYMENT_TYPE.CARD_FROM_LIST) return;
  const provider = getPaymentProvider((yield* select(selectStoreOfBasket))?.payment_provider);
  yield* makeGetCardDetailsCall({ provider, fromScreen: SAVED_CARD_FROM_SCREEN.CART });
}

/** Says why an order can't be paid, unless it may be placed by now: then it is looked up. */
export function* handleInvalidCartSaga({ error, order, wasSent }: Refusal) {
  if (!isOrdered(error) && !(wasSent && isUncertain(error))) {
    yield* reportPaymentErrorWithToast(error, order);
    if (!isRefused(error) || !(yield* select(selectIsHeld, order))) return;
    if (wasSent) yield* renewBasket();
    yield* renewTakeaway(order);
    return;
  }
  // Until its answer is there, nothing may be paid again.
  const { id: orderId, storeId: storeID, event } = order;
  yield* checkOrderIDExistSaga({ orderId, storeID, event, error });
}
