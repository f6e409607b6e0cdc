import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { getNativePayGateway } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isAdyen, isCheckout } from '../GatewaysConfig';
import type { ChosenPayment, PaidOrder } from '../QuickCheckoutModels';
import { sayNotSupported } from './notSupported';
import { makePaymentHelper } from './sheetPayments';

/** Tells the link's own page that its order is being paid elsewhere. */
function* makePayByLinkCall(url: string) {
  try {
    yield* apiCall(BasketNetwork.makePayByLinkNewURL, { url });
  } catch (failure) {
    reportUnexpected(failure);
  }
}

/** Pays an order behind a link, or the basket of somebody without an account. */
export function* makePBLCheckoutPayment(order: PaidOrder, payment: ChosenPayment) {
  const { appLink } = payment;
  // Only the payment site's own links have a code; nobody else hears of a payment.
  if (appLink && order.source) yield* beside(makePayByLinkCall, appLink);
  yield* makePaymentHelper(order, payment);
}

/** Not every gateway can charge such a sheet for a link. */
export function* makePBLCheckout(order: PaidOrder, payment: ChosenPayment) {
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  const gateway = getNativePayGateway(payment.paymentType, gates);
  if (isCheckout(gateway) || isAdyen(gateway)) yield* makePBLCheckoutPayment(order, payment);
  else yield* sayNotSupported();
}
