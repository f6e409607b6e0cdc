import type { trackUserCancelledPayment } from '../QuickCheckoutActions';
import { logPaymentCancelled } from './checkoutLogs';
import { unlockGroup } from './swipeBack';

/** The payer has closed the page on which he was to pay. */
export function* endCancelledPayment({
  order,
  ...cancelled
}: ReturnType<typeof trackUserCancelledPayment>) {
  yield* logPaymentCancelled(order, cancelled);
  yield* unlockGroup();
}
