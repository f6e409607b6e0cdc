/*
 * Leads a press of the pay button to the payment flow. Quick repeats are dropped, the CVV is
 * checked, the basket is brought up to date with the service, and only then does
 * `proceedToPaymentFlow` run. Each stage answers whether it came to paying, and that answer
 * travels back up to `payOnce`, which readies the button later only on true. A stage that stops
 * early therefore has to see to the page itself, for instance by taking the loader down.
 */
import { Keyboard } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import {
  showCVVErrorAction,
  updateUserPaymentMode,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { updateGroupOrderPrompt } from '#/AppModules/BasketModule/BasketGroupActions';
import { selectGroupOrderStatus } from '#/AppModules/BasketModule/BasketGroupSelectors';
import type { PaymentAction, PressedPayment } from '#/AppModules/BasketModule/BasketPaymentModels';
import { selectStoreOfBasket } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { createCustomClosedMessage } from '#/AppModules/BasketModule/Utils/closedTexts';
import { selectIsOtherShown } from '#/AppModules/BasketModule/Utils/selectIsOtherShown';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectTakesForLater } from '#/AppModules/PreorderModule/PreorderSelectors';
import { postReferral } from '#/AppModules/ProfileModule/Workers/postReferral';
import { goBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectCustomFieldsPayload } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { isTakeAwayOpenSelector } from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { selectIsFree } from '../CheckoutSelectors';
import { showPaymentLoaderAction, updateNewCardUrlAction } from '../QuickCheckoutActions';
import { NON_NUMERIC_REGEX_FOR_CVV, PAYMENT_TYPE, SHORTEST_CVV } from '../QuickCheckoutConstants';
import type { OrderName } from '../QuickCheckoutModels';
import { isSheetPayment } from '../Utils/paymentOptions';
import { basketSettled } from './basketSettled';
import { logPaymentClick } from './checkoutLogs';
import { payOnce } from './payOnce';
import { proceedToPaymentFlow } from './proceedToPaymentFlow';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { bringUpToDate } from './sendLastUpdate';
import { isStillAsPressed } from './shownOrder';
import { swipeBack } from './swipeBack';

const DEBOUNCE_MS = 500;

/** The creator of a group is asked first, and then locks it; tells whether he is. */
function* asksGroup(payment: PaymentAction) {
  const status = (yield* select(selectGroupOrderStatus))?.toLowerCase();
  // The status was put in lower case to match the constant. A group that isn't active, or no group
  // at all, lets the payment go on.
  if (!(yield* select(selectGroupOrdering)) || status !== GROUP_ORDER_STATUS.ACTIVE) return false;
  yield* put(showPaymentLoaderAction(false));
  // The prompt is given the payment, as this run ends here without paying.
  yield* put(updateGroupOrderPrompt(true, false, payment));
  return true;
}

/** Brings the service's basket up to date and pays it. Answers whether it came to paying. */
function* checkBasketValidation(payment: PressedPayment) {
  const { order } = payment;
  if (yield* asksGroup(payment)) return false;
  if (!(yield* bringUpToDate(order))) return false;
  yield* postReferral(order.id);
  // A new basket may move the slot.
  yield* basketSettled();
  // The calls above take time in which the order may change, so it is compared with the pressed
  // one at the last moment before paying.
  if (!(yield* isStillAsPressed(payment))) return false;
  yield* proceedToPaymentFlow(payment);
  // True says that the flow has run, not that the money has arrived.
  return true;
}

/** A takeaway that is closed takes orders for later, if it has a slot. */
function selectMayOrder(state: RootState) {
  // Whoever has pressed may have opened another takeaway by now.
  const isOpen = selectIsOtherShown(state) || isTakeAwayOpenSelector(state);
  return isOpen || selectTakesForLater(state, selectTypeOfBasket(state));
}

function* proceedCheckoutCall(payment: PressedPayment) {
  if (yield* select(selectMayOrder)) return yield* checkBasketValidation(payment);
  const store = yield* select(selectStoreOfBasket);
  // Spreading a missing store gives an empty object, so the message can be made without one.
  yield* reportPaymentErrorWithToast(createCustomClosedMessage({ ...store }), payment.order);
  yield* swipeBack();
  goBack();
  return false;
}

/** The payment, a saved card's with its CVV in digits; nothing while that is too short. */
function* withCvv(payment: PressedPayment) {
  const isCharged = payment.paymentType === PAYMENT_TYPE.CARD_FROM_LIST;
  // Other ways to pay, and an order that costs nothing, need no CVV and pass unchanged.
  if (!isCharged || (yield* select(selectIsFree))) return payment;
  const cvv = (payment.cvv ?? '').replace(NON_NUMERIC_REGEX_FOR_CVV, '');
  if (cvv.length < SHORTEST_CVV) {
    yield* put(showCVVErrorAction(true));
    yield* put(showPaymentLoaderAction(false));
    // Makes `pay` answer false before the click is logged or the basket is touched.
    return undefined;
  }
  Keyboard.dismiss();
  return { ...payment, cvv };
}

function* pay(pressed: PressedPayment) {
  const payment = yield* withCvv(pressed);
  if (!payment) return false;
  const { order, paymentType, isFromInstantCheckout } = payment;
  if (isSheetPayment(paymentType)) yield* put(updateUserPaymentMode(paymentType));
  yield* put(showPaymentLoaderAction(true));
  // Clears the address of an earlier card page, so that it can't be taken for this payment's.
  yield* put(updateNewCardUrlAction(null));
  // Guarded, so that a failure in logging doesn't stop the payment.
  yield* guarded(logPaymentClick, order, isFromInstantCheckout);
  yield* basketSettled();
  // The custom fields are sent once the basket has settled and before checkout, so that the basket
  // being paid already holds them.
  if (isArrayNonEmpty(yield* select(selectCustomFieldsPayload)))
    yield* makeUpdateBasketCall({ updateType: BASKET_UPDATE_TYPE.CUSTOM_BASKET_FIELDS });
  return yield* proceedCheckoutCall(payment);
}

/** A mistake in the code must not leave the page waiting. */
export function* payOrRearm(order: OrderName, work: () => Generator<unknown, boolean>) {
  // The failure is caught inside `payOnce`, so its message and the way back are done while the
  // payment still counts as under way, and no other one can start in between. Answering false also
  // keeps the button from being readied a second time.
  yield* payOnce(function* () {
    try {
      return yield* work();
    } catch (failure) {
      yield* reportPaymentErrorWithToast(failure, order);
      yield* swipeBack();
      return false;
    }
  });
}

/**
 * Lets the very first call through, since the time passed since then is infinite.
 */
let lastCall = Number.NEGATIVE_INFINITY;

/** Runs the first of several quick calls; each that is dropped makes the next one wait anew. */
export function* debouncedPaymentCall(payment: PressedPayment) {
  const now = Date.now();
  // The time counts from the previous call, run or dropped. With calls at 0, 400 and 800 ms only
  // the first runs, as each later one comes 400 ms after the one before; a call at 1300 ms runs
  // again.
  const isFirst = now - lastCall >= DEBOUNCE_MS;
  lastCall = now;
  if (isFirst) yield* payOrRearm(payment.order, () => pay(payment));
}
