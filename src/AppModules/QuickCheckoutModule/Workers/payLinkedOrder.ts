import type { proceedToKIOSKPayment, proceedToPayment } from '../QuickCheckoutActions';
import { proceedToPaymentFromKiosk, proceedToPaymentFromPBL } from './linkPayments';
import { payOrRearm } from './payStep';
import { agreeOn } from './shownOrder';

function* payLinked(pay: () => Generator<unknown, boolean>) {
  yield* payOrRearm(function* () {
    agreeOn(undefined);
    return yield* pay();
  });
}

/** The order of a universal link. */
export function* payLinkedOrder(action: ReturnType<typeof proceedToPayment>) {
  yield* payLinked(() => proceedToPaymentFromPBL(action));
}

/** An order that the takeaway has entered itself. */
export function* payKioskOrder(action: ReturnType<typeof proceedToKIOSKPayment>) {
  yield* payLinked(() => proceedToPaymentFromKiosk(action));
}
