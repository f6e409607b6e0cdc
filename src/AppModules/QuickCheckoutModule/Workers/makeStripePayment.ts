/*
 * Pays the basket with a wallet sheet that the payment SDK opens. The service is asked first for a
 * secret, then the order is compared once more with what was shown, and only after that is the
 * sheet opened. `wasSent` turns true right before the SDK step and goes along with each failure,
 * so that `endFailedPayment` can tell a charge that may have happened from one that never began.
 */
import { call } from 'typed-redux-saga';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { paymentSdk } from '#/platform/services/paymentSdk';
import type { Confirmation } from '#/platform/services/paymentSdk/types';
import { gatewaysConfig, getGatewayMerchantId, getMerchantIdentifier } from '../GatewaysConfig';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { ChosenPayment, PaidOrder } from '../QuickCheckoutModels';
import { selectSheetTexts } from '../Utils/selectSheetRequest';
import {
  generateStripeApplePayRequest,
  generateStripeGooglePayRequest,
} from '../Utils/sheetRequests';
import { logPaymentCancelled } from './checkoutLogs';
import { endFailedPayment, failureOfCharge } from './endFailedPayment';
import { handlePaymentRedirection } from './handlePaymentRedirection';
import { failureRecord } from './paymentRecords';
import { isStillAsShown } from './shownOrder';
import { swipeBack } from './swipeBack';

/** The secret with which the SDK may charge this order. */
function* openPayment(order: PaidOrder) {
  const environment = yield* select(selectEnvConfig);
  const answer = yield* apiCall(BasketNetwork.makeStripePaymentIntetntCall, { order, environment });
  if (isNonEmptyString(answer?.client_secret)) return answer.client_secret;
  // The later spread wins, so a message from the service replaces the general one; without an
  // answer or with an empty message the general one stays.
  throw { ...unreadableAnswer(), ...(answer?.message && { message: answer.message }) };
}

function* requestFor(paymentMode: string, amount: string) {
  const { country, currency } = (yield* select(selectS3Response)) ?? {};
  // Without a country response both codes are empty strings. Only Apple's request takes the
  // amount, ahead of the two codes.
  const where = [country?.iso ?? '', currency?.iso ?? ''] as const;
  return paymentMode === PAYMENT_TYPE.APPLE_PAY
    ? generateStripeApplePayRequest(amount, ...where)
    : generateStripeGooglePayRequest(...where);
}

function* confirm(paymentMode: string, clientSecret: string): Generator<unknown, Confirmation> {
  // The total is read once and used as one string for both the request and the sheet's texts, so
  // the two can't differ.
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

interface Attempt {
  readonly order: PaidOrder;
  readonly mode: string;
  /**
   * False while the secret is fetched and the order compared, true from the moment the SDK may
   * charge.
   */
  readonly wasSent: boolean;
}

function* endRefused(attempt: Attempt, error: unknown) {
  const record = failureRecord(attempt.order, {
    type: 'EXCEPTION',
    response: JSON.stringify(error),
  });
  yield* endFailedPayment({ ...attempt, error, record });
}

/** Whether the money moved is known only from the SDK's own answer. */
function* charge(order: PaidOrder, paymentMode: string, clientSecret: string) {
  const { paymentIntent, error } = yield* confirm(paymentMode, clientSecret);
  if (paymentIntent?.status === Constants.SUCCEEDED) {
    yield* handlePaymentRedirection({ response: paymentIntent, order });
  } else if (error?.code === 'Canceled') {
    yield* logPaymentCancelled(order, { paymentType: paymentMode, message: error.message });
    yield* swipeBack();
  } else {
    // An intent with another status and no error ends here as well. Like a lost connection it
    // doesn't tell whether the money moved, so both are passed on as an unreadable answer, while
    // any other error is passed on as it came.
    const isKnown = error !== undefined && error.type !== 'api_connection_error';
    const attempt = { order, mode: paymentMode, wasSent: true };
    yield* endRefused(attempt, isKnown ? error : unreadableAnswer());
  }
}

/** Pays the basket through the payment SDK, which opens the wallet of the device by itself. */
export function* makeStripePayment(order: PaidOrder, { paymentType: mode }: ChosenPayment) {
  // Declared outside the `try`, as the `catch` needs it: a throw from `openPayment` finds it
  // false, a throw from `charge`, even after a successful payment, finds it true.
  let wasSent = false;
  try {
    const clientSecret = yield* openPayment(order);
    if (!(yield* isStillAsShown(order))) return;
    wasSent = true;
    yield* charge(order, mode, clientSecret);
  } catch (failure) {
    reportUnexpected(failure);
    yield* endRefused({ order, mode, wasSent }, failureOfCharge(failure));
  }
}
