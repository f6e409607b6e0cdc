import type { ChosenPayment, PaidOrder, PaymentEvent } from '../../QuickCheckoutModels';
import { logPurchaseFailedEvents } from '../checkoutLogs';
import { swipeBack } from '../swipeBack';
import { closeProcessingScreen } from './processingScreen';
import { sheetRecord } from './sheetRecord';

/** Nothing was charged, and the payer knows why. */
export function* endFailedSheet(order: PaidOrder, payment: ChosenPayment, why: PaymentEvent) {
  closeProcessingScreen();
  yield* logPurchaseFailedEvents(order, payment.paymentType, sheetRecord(order, payment, why));
  yield* swipeBack();
}
