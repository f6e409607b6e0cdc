import type { ChosenPayment, PaidOrder, PaymentEvent } from '../../QuickCheckoutModels';
import { failureRecord } from '../paymentRecords';

/** What analytics hears of a sheet that came to nothing. */
export function sheetRecord(
  order: PaidOrder,
  { isFromInstantCheckout, isLoggedUser = true }: ChosenPayment,
  why: PaymentEvent,
) {
  const isFromPBL = order.origin !== 'basket' || !isLoggedUser;
  return failureRecord(order, {
    isInstantCheckout: isFromInstantCheckout,
    ...(isFromPBL && { isFromPBL }),
    ...why,
  });
}
