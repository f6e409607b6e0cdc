import { call } from 'typed-redux-saga';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { select } from '#/K3VBaseModule/Store/effects';
import { walletSheets } from '#/platform/services/walletSheets';
import type { ChosenPayment, PaidOrder } from '../QuickCheckoutModels';
import { selectCardTerms } from '../Utils/selectSheetRequest';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { paymentGateWaySelector } from './Sheets/paymentGateWaySelector';
import { sheetRecord } from './Sheets/sheetRecord';
import { swipeBack } from './swipeBack';

/** Whether the device has such a wallet, with cards that the takeaway takes. */
function* isWalletReady(paymentMode: string) {
  try {
    return yield* call(walletSheets.isReady, yield* select(selectCardTerms, paymentMode));
  } catch (failure) {
    reportUnexpected(failure);
    return false;
  }
}

/** Pays an order by the wallet of the device. */
export function* makePaymentHelper(order: PaidOrder, payment: ChosenPayment) {
  const { paymentType } = payment;
  if (yield* isWalletReady(paymentType)) {
    yield* paymentGateWaySelector(order, payment);
    return;
  }
  const { DEVICE_NOT_SUPPORT: reason } = LOCALIZATION_STRINGS;
  const record = sheetRecord(order, payment, { errorMessage: reason, type: reason });
  yield* logPurchaseFailedEvents(order, paymentType, record);
  yield* reportPaymentErrorWithToast(reason, order);
  yield* swipeBack();
}

/** The same for the basket of a customer. */
export function* makeCheckoutPayment(order: PaidOrder, payment: ChosenPayment) {
  yield* makePaymentHelper(order, payment);
}
