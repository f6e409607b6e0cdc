import { call } from 'typed-redux-saga';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { paymentSdk } from '#/platform/services/paymentSdk';
import type { Confirmation } from '#/platform/services/paymentSdk/types';
import { gatewaysConfig, getGatewayMerchantId, getMerchantIdentifier } from '../GatewaysConfig';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { selectSheetTexts } from '../Utils/selectSheetRequest';
import {
  generateStripeApplePayRequest,
  generateStripeGooglePayRequest,
} from '../Utils/sheetRequests';
import { logPaymentCancelled } from './checkoutLogs';
import { endFailedPayment } from './endFailedPayment';
import { failureRecordOf } from './failureRecord';
import { handlePaymentRedirection } from './handlePaymentRedirection';
import { isStillAsShown } from './shownOrder';
import { swipeBack } from './swipeBack';

/** The secret with which the SDK may charge this order. */
function* openPayment(orderId: LooseNumber) {
  const environment = yield* select(selectEnvConfig);
  const order = { orderId, environment };
  const answer = yield* apiCall(BasketNetwork.makeStripePaymentIntetntCall, order);
  if (isNonEmptyString(answer?.client_secret)) return answer.client_secret;
  throw { ...unreadableAnswer(), ...(answer?.message && { message: answer.message }) };
}

function* requestFor(paymentMode: string, amount: string) {
  const { country, currency } = (yield* select(selectS3Response)) ?? {};
  const where = [country?.iso ?? '', currency?.iso ?? ''] as const;
  return paymentMode === PAYMENT_TYPE.APPLE_PAY
    ? generateStripeApplePayRequest(amount, ...where)
    : generateStripeGooglePayRequest(...where);
}

function* confirm(paymentMode: string, clientSecret: string): Generator<unknown, Confirmation> {
  const amount = String(yield* select(selectTotalValue));
  const { key } = gatewaysConfig.stripe;
  return yield* call(paymentSdk.confirmPlatformPayPayment, {
    clientSecret,
    request: yield* requestFor(paymentMode, amount),
    account: {
      publishableKey: getGatewayMerchantId(key),
      merchantIdentifier: getMerchantIdentifier(key),
    },
    sheet: yield* select(selectSheetTexts, { paymentMode, amount }),
  });
}

function* endRefused(mode: string, error: unknown, wasSent: boolean) {
  const more = { type: 'EXCEPTION', response: JSON.stringify(error) };
  yield* endFailedPayment({ mode, error, wasSent, record: yield* failureRecordOf(more) });
}

/** Whether the money moved is known only from the SDK's own answer. */
function* charge(paymentMode: string, clientSecret: string) {
  const { paymentIntent, error } = yield* confirm(paymentMode, clientSecret);
  if (paymentIntent?.status === Constants.SUCCEEDED) {
    yield* handlePaymentRedirection({ response: paymentIntent, eventData: null });
  } else if (error?.code === 'Canceled') {
    yield* logPaymentCancelled({ paymentType: paymentMode, message: error.message });
    yield* swipeBack();
  } else {
    const isKnown = error !== undefined && error.type !== 'api_connection_error';
    yield* endRefused(paymentMode, isKnown ? error : unreadableAnswer(), true);
  }
}

/** Pays the basket through the payment SDK, which opens the wallet of the device by itself. */
export function* makeStripePayment(paymentMode: string) {
  const cartID = (yield* select(selectBasketID)) ?? '';
  let wasSent = false;
  try {
    const clientSecret = yield* openPayment(cartID);
    if (!(yield* isStillAsShown())) return;
    wasSent = true;
    yield* charge(paymentMode, clientSecret);
  } catch (failure) {
    reportUnexpected(failure);
    // By then the money may be gone, so also after a mistake in the code the order is looked up.
    yield* endRefused(
      paymentMode,
      failure instanceof Error ? unreadableAnswer() : failure,
      wasSent,
    );
  }
}
