/*
 * Ties the checkout's actions to the workers that carry them out. The root generator runs three
 * groups of watchers one after another: payments, what follows from them, and analytics. Workers
 * are asked for by name through a late import, while the guest reset is imported directly and so
 * is there without it.
 */
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { PROFILE_TYPE } from '#/AppModules/ProfileModule/ProfileActions';
import { late } from '#/K3VBaseModule/Store/late';
import { every, latest } from '#/K3VBaseModule/Store/policies';
import { QC_ACTION_TYPE as TYPE } from './QuickCheckoutActions';
import { resetGuestData } from './Workers/resetGuestData';

/**
 * The names given to it have to be export names of `QuickCheckoutWorkers`.
 */
export const checkoutWorkers = late(() => import('./QuickCheckoutWorkers'));

/** Of several presses only one pays: see `payOnce`. */
function* watchPayments() {
  yield* latest(TYPE.HANDLE_PAYMENT_CLICK, checkoutWorkers('handlePaymentOptionClick'));
  yield* latest(
    BASKET_TYPE.HANDLE_ADDRESS_VALIDATION_BEFORE_CHECKOUT,
    checkoutWorkers('handleValidationBeforeCheckout'),
  );
  yield* latest(BASKET_TYPE.PROCEED_TO_GO_PAYMENT, checkoutWorkers('proceedToGOPayment'));
  yield* latest(BASKET_TYPE.MAKE_CASH_PAYMENT, checkoutWorkers('makeCashPaymentFlow'));
  yield* latest(BASKET_TYPE.PROCEED_TO_PAYMENT_FLOW, checkoutWorkers('payLinkedOrder'));
  yield* latest(BASKET_TYPE.PROCEED_TO_KIOSK_PAYMENT_FLOW, checkoutWorkers('payKioskOrder'));
}

function* watchOutcomes() {
  yield* latest(TYPE.HANDLE_INVALID_CART, checkoutWorkers('handleInvalidCartSaga'));
  yield* latest(
    BASKET_TYPE.HANDLE_PAYMENT_REDIRECTION,
    checkoutWorkers('handlePaymentRedirection'),
  );
  yield* every(ORDER_MANAGEMENT_TYPE.CHECK_PBL_ORDER, checkoutWorkers('checkLink'), 'anyone');
  // Needs nothing of the late module, so this reset doesn't depend on the payment code being
  // loaded.
  yield* latest(PROFILE_TYPE.RESET_ALL_GUEST_DETAILS, resetGuestData);
}

function* watchAnalytics() {
  // This name and the next are plain strings and not members of an action table, so whoever
  // dispatches them has to spell them exactly so.
  yield* every('purchase', checkoutWorkers('endPagePayment'), 'background');
  yield* every('purchase_cancelled', checkoutWorkers('endCancelledPayment'), 'background');
  yield* latest(TYPE.LOG_BEGIN_CHECKOUT, checkoutWorkers('logBeginCheckout'), 'background');
  yield* latest(
    TYPE.LOG_ECOMMERCE_JOURNEY_INFO,
    checkoutWorkers('logEcommerceJourneyInfo'),
    'background',
  );
}

/**
 * Each `yield*` runs its group to the end before the next begins. `latest` and `every` therefore
 * have to return once their watcher is set up: one that blocked would keep all later ones from
 * starting.
 */
export function* QuickCheckoutSaga() {
  yield* watchPayments();
  yield* watchOutcomes();
  yield* watchAnalytics();
}
