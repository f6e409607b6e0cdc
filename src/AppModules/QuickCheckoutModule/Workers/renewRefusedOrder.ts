import { all, call, race, take } from 'typed-redux-saga';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import {
  selectPaymentMode,
  selectStoreOfBasket,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { readBasket } from '#/AppModules/BasketModule/Workers/makeViewBasketCall';
import { renewRefusedLink } from '#/AppModules/PayByLinkModule/Workers/renewRefusedLink';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { makeGetCardDetailsCall } from '#/AppModules/ProfileModule/Workers/makeGetCardDetailsCall';
import { select } from '#/K3VBaseModule/Store/effects';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import type { PaidOrder } from '../QuickCheckoutModels';
import { isSavedCardPayment } from '../Utils/paymentOptions';
import { setRefusedOrder } from '../Utils/refusedOrder';
import { selectIsHeld } from './paidOrder';
import { renewTakeaway } from './renewTakeaway';

/** What begins another payment of the basket. */
const PRESSES = [
  BASKET_TYPE.HANDLE_ADDRESS_VALIDATION_BEFORE_CHECKOUT,
  BASKET_TYPE.PROCEED_TO_GO_PAYMENT,
  BASKET_TYPE.MAKE_CASH_PAYMENT,
];

/** Another device may have deleted the card. */
function* renewCards() {
  if (!isSavedCardPayment(yield* select(selectPaymentMode))) return;
  const provider = getPaymentProvider((yield* select(selectStoreOfBasket))?.payment_provider);
  yield* makeGetCardDetailsCall({ provider, fromScreen: SAVED_CARD_FROM_SCREEN.CART });
}

function* renewBasket(order: PaidOrder, wasSent: boolean) {
  if (wasSent) yield* all([call(readBasket), call(renewCards)]);
  if (yield* select(selectIsHeld, order)) yield* renewTakeaway(order);
}

/**
 * Reads anew what the service has refused, which may have changed since the press. The next press ends
 * that: it has all of it checked, and a late answer must not change what it pays.
 */
export function* renewRefusedOrder(order: PaidOrder, wasSent: boolean) {
  if (order.origin !== 'basket') yield* renewRefusedLink(order);
  else if (yield* select(selectIsHeld, order)) {
    setRefusedOrder(order.id);
    yield* race({ isPressed: take(PRESSES), isRenewed: call(renewBasket, order, wasSent) });
  }
}
