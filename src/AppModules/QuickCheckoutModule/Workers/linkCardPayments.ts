import { delay } from 'typed-redux-saga';
import { setOrderValidationRequiredAction } from '#/AppModules/AddressModule/AddressResultActions';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { put } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { LinkedPayment } from '../QuickCheckoutModels';
import { openBankPage } from './bankPage';
import { endFailedPayment } from './endFailedPayment';
import { recordOfLink } from './failureRecord';
import { cardPageFields, tryToGet } from './newCardPayments';
import { offerWithoutMissing } from './validatePaymentResponse';

interface LinkedCardPayment extends Pick<LinkedPayment, 'orderId' | 'event'> {
  readonly mode: string;
  readonly host: string | Missing;
  /** A kiosk's order is paid as a basket is; a link's has an endpoint of its own. */
  readonly isFromKiosk: boolean;
  /** The link, whose own page takes the payment when the app gets none. */
  readonly appLink?: string | Missing;
}

/** The link's own page, where everybody can pay. */
export const openLinkPage = (url: string, cartID: LooseNumber) =>
  handleNavigation('pbl_web_view_screen', { url, cartID });

function* askForPage({ orderId: cartId, host, isFromKiosk }: LinkedCardPayment) {
  // The basket's wallet switch says nothing of this order: whoever wants a card pays by card.
  const fields = { ...(yield* cardPageFields()), walletOption: false };
  const order = { ...fields, cartId, host: host ?? undefined };
  return isFromKiosk
    ? yield* apiCall(BasketNetwork.makePaymentLinkCall, order)
    : yield* apiCall(BasketNetwork.makePBLNewCardCall, order);
}

function* fallBackNewCardPayment(payment: LinkedCardPayment, error: unknown) {
  const { appLink, orderId, mode, event } = payment;
  const order = { orderId, storeID: event.store_id, record: recordOfLink(event) };
  if (appLink) openLinkPage(appLink, orderId);
  else yield* endFailedPayment({ mode, error, ...order, wasSent: false });
}

/** A new card for an order that a takeaway has made. */
export function* proceedNewCardPayment(payment: LinkedCardPayment) {
  const { answer, error } = yield* tryToGet(askForPage(payment));
  yield* offerWithoutMissing(answer);
  if (!answer?.url) {
    yield* fallBackNewCardPayment(payment, error ?? answer);
    return;
  }
  yield* put(setOrderValidationRequiredAction(false));
  if (isWeb()) yield* delay(10);
  const { orderId: cartId, event } = payment;
  openBankPage(answer.url, { storeID: event.store_id, isFromPBL: true, cartId });
}
