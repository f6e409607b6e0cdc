/*
 * Both flows go through `payOrRearm`, so such an order is dropped while another payment is under
 * way. Its name is taken from the request beforehand, because a throw from the flow is reported
 * under that name.
 */
import type { proceedToKIOSKPayment, proceedToPayment } from '../QuickCheckoutActions';
import type { LinkPaymentRequest, OrderName } from '../QuickCheckoutModels';
import { proceedToPaymentFromKiosk, proceedToPaymentFromPBL } from './linkPayments';
import { payOrRearm } from './payStep';

const nameOf = ({ orderId, store_id }: LinkPaymentRequest): OrderName => ({
  id: orderId,
  storeId: store_id,
});

/** The order of a universal link. */
export function* payLinkedOrder(action: ReturnType<typeof proceedToPayment>) {
  yield* payOrRearm(nameOf(action.payload), () => proceedToPaymentFromPBL(action));
}

/** An order that the takeaway has entered itself. */
export function* payKioskOrder(action: ReturnType<typeof proceedToKIOSKPayment>) {
  yield* payOrRearm(nameOf(action.payload), () => proceedToPaymentFromKiosk(action));
}
