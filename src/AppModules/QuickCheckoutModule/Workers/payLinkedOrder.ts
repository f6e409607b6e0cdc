import type { proceedToKIOSKPayment, proceedToPayment } from '../QuickCheckoutActions';
import { proceedToPaymentFromKiosk, proceedToPaymentFromPBL } from './linkPayments';
import { payOrRearm } from './payStep';

/** The order of a universal link. */
export function* payLinkedOrder(action: ReturnType<typeof proceedToPayment>) {
  yield* payOrRearm(() => proceedToPaymentFromPBL(action));
}

/** An order that the takeaway has entered itself. */
export function* payKioskOrder(action: ReturnType<typeof proceedToKIOSKPayment>) {
  yield* payOrRearm(() => proceedToPaymentFromKiosk(action));
}
