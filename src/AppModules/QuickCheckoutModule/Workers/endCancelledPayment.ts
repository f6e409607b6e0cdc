import { makeViewBasketCall } from '#/AppModules/BasketModule/Workers/makeViewBasketCall';
import { select } from '#/K3VBaseModule/Store/effects';
import type { trackUserCancelledPayment } from '../QuickCheckoutActions';
import { logPaymentCancelled } from './checkoutLogs';
import { selectIsHeld } from './paidOrder';
import { unlockGroup } from './swipeBack';

/** The payer has closed the page on which he was to pay; if he has paid all the same, his order opens. */
export function* endCancelledPayment({
  order,
  ...cancelled
}: ReturnType<typeof trackUserCancelledPayment>) {
  yield* logPaymentCancelled(order, cancelled);
  yield* unlockGroup();
  if (yield* select(selectIsHeld, order)) yield* makeViewBasketCall();
}
