import type { PressedPayment } from '#/AppModules/BasketModule/BasketPaymentModels';
import { selectPaymentMode } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import {
  clearCustomFieldsCustomerResponseAction,
  clearOrderIntervalAction,
} from '#/AppModules/OrderManagementModule/OrderResultActions';
import { selectCustomFieldsPayload } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { selectWayOfPress } from '../CheckoutSelectors';
import { PAYMENT_TYPE as WAY } from '../QuickCheckoutConstants';
import { makeCashPayment } from './makeCashPayment';
import { makePostCustomFieldsCall } from './makePostCustomFieldsCall';
import { workOf } from './payWays';
import { swipeBack } from './swipeBack';

/** The way follows what the basket holds, not what was pressed. */
function* payInItsWay({ order, paymentPayload, ...pressed }: PressedPayment) {
  const way = yield* select(selectWayOfPress);
  if (way === null) {
    const isCash = (yield* select(selectPaymentMode)) === WAY.CASH;
    const paymentType = isCash ? WAY.CASH : WAY.CARD;
    if (pressed.isCardChoice) yield* swipeBack();
    else yield* makeCashPayment(order, { ...pressed, paymentType });
    return;
  }
  // Somebody without an account has pressed for the device's wallet, which tells who it is.
  const isLoggedUser = !paymentPayload?.isFromInstantCheckout;
  const paymentType = isLoggedUser ? way : (pressed.paymentType ?? '');
  const { basket: pay } = workOf(paymentType);
  yield* pay(order, { ...pressed, paymentType, isLoggedUser });
}

/** Pays the basket as it stands. */
export function* proceedToPaymentFlow(payment: PressedPayment) {
  const answers = yield* select(selectCustomFieldsPayload);
  yield* put(clearOrderIntervalAction(false));
  if (isArrayNonEmpty(answers)) yield* beside(makePostCustomFieldsCall, answers, payment.order);
  yield* put(clearCustomFieldsCustomerResponseAction());
  yield* payInItsWay(payment);
}
