import { call } from 'typed-redux-saga';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { walletSheets } from '#/platform/services/walletSheets';
import type { SheetPayment } from '../QuickCheckoutModels';
import { selectCardTerms } from '../Utils/selectSheetRequest';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { failureRecordOf } from './failureRecord';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { paymentGateWaySelector } from './Sheets/paymentGateWaySelector';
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
export function* makePaymentHelper(payment: SheetPayment) {
  const { paymentMode, cartID, eventData } = payment;
  const isReady = yield* isWalletReady(paymentMode);
  if (isReady && isValidString(cartID)) {
    yield* paymentGateWaySelector({ ...payment, cartID });
    return;
  }
  const { DEVICE_NOT_SUPPORT, WENT_WRONG } = LOCALIZATION_STRINGS;
  const reason = isReady ? WENT_WRONG : DEVICE_NOT_SUPPORT;
  yield* logPurchaseFailedEvents(paymentMode, { ...eventData, errorMessage: reason, type: reason });
  yield* reportPaymentErrorWithToast(reason);
  yield* swipeBack();
}

/** The same for the basket of a customer. */
export function* makeCheckoutPayment(payment: Omit<SheetPayment, 'cartID' | 'eventData'>) {
  const { store_id, order_id, phone, customers_id } = yield* failureRecordOf();
  const eventData = { store_id, order_id, phone, customers_id };
  yield* makePaymentHelper({ ...payment, cartID: order_id, eventData });
}
