import type { PaymentAction } from '#/AppModules/BasketModule/BasketPaymentModels';
import { selectWalletOption } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { selectBasketViewResponse } from '#/AppModules/BasketModule/BasketSelectors';
import {
  clearCustomFieldsCustomerResponseAction,
  clearOrderIntervalAction,
} from '#/AppModules/OrderManagementModule/OrderResultActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  selectBasketID,
  selectCustomFieldsPayload,
} from '#/K3VBaseModule/Selectors/SliceSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { pvxPaymentGatewayFromConfig } from '../GatewaySelectors';
import { isStripe } from '../GatewaysConfig';
import { PAYMENT_TYPE as WAY } from '../QuickCheckoutConstants';
import { isSheetPayment } from '../Utils/paymentOptions';
import { makeCardPayment } from './cardPayments';
import { makePBLCheckoutPayment } from './linkSheetPayments';
import { makeCashPayment } from './makeCashPayment';
import { makePostCustomFieldsCall } from './makePostCustomFieldsCall';
import { makeStripePayment } from './makeStripePayment';
import { makeNewCardPayment } from './newCardPayments';
import { makeCheckoutPayment } from './sheetPayments';
import { swipeBack } from './swipeBack';
import { makeWalletFullPayment, makeWalletPartialPayment } from './walletPayments';

/** Somebody without an account pays by wallet sheet, which tells who it is. */
function* payWithoutAccount(payment: PaymentAction) {
  const { paymentType, paymentPayload, applePaySession } = payment;
  if (!isSheetPayment(paymentType)) return;
  const { isFromBasketScreen, isLandscapeTabletWebDevice } = payment;
  yield* makePBLCheckoutPayment(paymentType, {
    payload: {
      ...paymentPayload,
      applePaySession,
      isFromBasketScreen,
      isLandscapeTabletWebDevice,
    },
  });
}

function* payBySheet(paymentMode: string, payment: PaymentAction) {
  if (isStripe(yield* select(pvxPaymentGatewayFromConfig))) {
    yield* makeStripePayment(paymentMode);
    return;
  }
  const { isFromInstantCheckout, applePaySession, ...rest } = payment;
  const { isFromBasketScreen, isLandscapeTabletWebDevice } = rest;
  yield* makeCheckoutPayment({
    paymentMode,
    isFromInstantCheckout,
    applePaySession,
    isFromBasketScreen,
    isLandscapeTabletWebDevice,
  });
}

/** The way follows what the basket holds, not what was pressed; an order that is free needs none. */
function* payInItsWay(payment: PaymentAction) {
  const { isLandscapeTabletWebDevice = false, cvv, paymentPayload } = payment;
  const mode = yield* select((state) => state.basketState.payment_mode);
  const isFree =
    Boolean(yield* select(selectBasketViewResponse)) &&
    safeFloatValue(yield* select(selectTotalValue)) === 0;
  if (isFree || mode === WAY.CASH) {
    const way = mode === WAY.CASH ? WAY.CASH : WAY.CARD;
    yield* makeCashPayment(way, isLandscapeTabletWebDevice);
    return;
  }
  const sharesWithWallet = mode === WAY.CARD_FROM_LIST && (yield* select(selectWalletOption));
  if (mode === WAY.WALLET) yield* makeWalletFullPayment(isLandscapeTabletWebDevice);
  else if (mode === WAY.PARTIAL_PAYMENT || sharesWithWallet)
    yield* makeWalletPartialPayment(cvv, isLandscapeTabletWebDevice);
  else if (mode === WAY.CARD_FROM_LIST) yield* makeCardPayment({ cvv });
  else if (mode === WAY.CARD || mode === WAY.NEW_CARD) yield* makeNewCardPayment();
  else if (paymentPayload?.isFromInstantCheckout === true) yield* payWithoutAccount(payment);
  else if (isSheetPayment(mode)) yield* payBySheet(mode, payment);
  else {
    showPaymentErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
    yield* swipeBack();
  }
}

/** Pays the basket as it stands. */
export function* proceedToPaymentFlow(payment: PaymentAction) {
  const answers = yield* select(selectCustomFieldsPayload);
  const cartID = yield* select(selectBasketID);
  yield* put(clearOrderIntervalAction(false));
  if (isArrayNonEmpty(answers)) yield* beside(makePostCustomFieldsCall, answers, cartID);
  yield* put(clearCustomFieldsCustomerResponseAction());
  yield* payInItsWay(payment);
}
