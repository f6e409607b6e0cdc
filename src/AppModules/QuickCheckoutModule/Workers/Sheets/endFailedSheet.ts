import type { PaymentEvent, SheetPayment } from '../../QuickCheckoutModels';
import { logPurchaseFailedEvents } from '../checkoutLogs';
import { swipeBack } from '../swipeBack';
import { closeProcessingScreen } from './processingScreen';

/** Nothing was charged, and the payer knows why. */
export function* endFailedSheet({ paymentMode, eventData }: SheetPayment, why: PaymentEvent) {
  closeProcessingScreen();
  yield* logPurchaseFailedEvents(paymentMode, { ...eventData, ...why });
  yield* swipeBack();
}
