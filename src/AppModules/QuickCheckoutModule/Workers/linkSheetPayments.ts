import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { getPBLParams } from '#/AppModules/PayByLinkModule/Utils/payByLink';
import { getNativePayGateway } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isAdyen, isCheckout } from '../GatewaysConfig';
import type { LinkPaymentRequest, SheetOrder } from '../QuickCheckoutModels';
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
export function* makePBLCheckoutPayment(
  paymentMode: string,
  { payload }: { readonly payload: SheetOrder },
) {
  const { orderId, store_id, phone, customers_id, appLink, ...rest } = payload;
  const { isFromInstantCheckout = false, isFromPBL = true } = rest;
  // Only the payment site's own links have one; nobody else hears of a payment.
  const source = getPBLParams(appLink).short_code ?? undefined;
  if (appLink && source) yield* beside(makePayByLinkCall, appLink);
  yield* makePaymentHelper({
    paymentMode,
    cartID: orderId,
    eventData: {
      ...(isFromInstantCheckout && { is_instant_checkout: true }),
      ...{ store_id, order_id: orderId, phone, customers_id, isFromPBL },
    },
    total: rest.total,
    isLoggedUser: rest.isLoggedUser,
    source,
    isFromInstantCheckout,
    applePaySession: rest.applePaySession,
    isFromBasketScreen: rest.isFromBasketScreen,
    isLandscapeTabletWebDevice: rest.isLandscapeTabletWebDevice,
  });
}

/** Not every gateway can charge such a sheet for a link. */
export function* makePBLCheckout(payload: LinkPaymentRequest) {
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  const gateway = getNativePayGateway(payload.payment, gates);
  if (isCheckout(gateway) || isAdyen(gateway))
    yield* makePBLCheckoutPayment(payload.payment, { payload });
  else yield* sayNotSupported();
}
