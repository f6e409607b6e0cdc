/*
 * Gathers the checkout's workers in one module, so that a single dynamic import in the saga brings
 * them together. The saga asks for them by these export names, so a worker renamed here has to be
 * renamed in its watcher too.
 */
import { checkLink } from '#/AppModules/PayByLinkModule/Workers/lookAtLink';
import { handleInvalidCartSaga } from './Workers/handleInvalidCartSaga';

export {
  logBeginCheckout,
  logEcommerceJourneyInfo,
} from './Workers/checkoutLogs';
export { endCancelledPayment } from './Workers/endCancelledPayment';
export { endPagePayment } from './Workers/endPagePayment';
export { handlePaymentOptionClick } from './Workers/handlePaymentOptionClick';
export { handlePaymentRedirection } from './Workers/handlePaymentRedirection';
export { handleValidationBeforeCheckout } from './Workers/handleValidationBeforeCheckout';
export { makeCashPaymentFlow } from './Workers/makeCashPayment';
export { payKioskOrder, payLinkedOrder } from './Workers/payLinkedOrder';
export { proceedToGOPayment } from './Workers/proceedToGOPayment';
export { checkLink, handleInvalidCartSaga };
