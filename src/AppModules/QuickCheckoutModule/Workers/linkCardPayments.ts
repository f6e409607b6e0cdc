import { delay } from 'typed-redux-saga';
import { setOrderValidationRequiredAction } from '#/AppModules/AddressModule/AddressResultActions';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { put } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { ChosenPayment, PaidOrder } from '../QuickCheckoutModels';
import { isOrderAlreadyPaid } from '../Utils/paymentAnswers';
import { openBankPage } from './bankPage';
import { endFailedPayment } from './endFailedPayment';
import { cardPageFields, tryToGet } from './newCardPayments';
import { linkedFailureRecord } from './paymentRecords';
import { offerWithoutMissing } from './validatePaymentResponse';

/** The link's own page, where everybody can pay. */
export const openLinkPage = (url: string, cartID: LooseNumber) =>
  handleNavigation('pbl_web_view_screen', { url, cartID });

/** A kiosk's order is paid as a basket is; a link's has an endpoint of its own. */
function* askForPage(order: PaidOrder) {
  // The basket's wallet switch says nothing of this order: whoever wants a card pays by card.
  const payment = { ...(yield* cardPageFields()), walletOption: false, order };
  return order.origin === 'kiosk'
    ? yield* apiCall(BasketNetwork.makePaymentLinkCall, payment)
    : yield* apiCall(BasketNetwork.makePBLNewCardCall, payment);
}

interface Fallback {
  readonly mode: string;
  readonly error: unknown;
  /** The link, whose own page takes the payment when the app gets none. */
  readonly appLink: string | Missing;
}

function* fallBackNewCardPayment(order: PaidOrder, { appLink, ...failure }: Fallback) {
  const record = linkedFailureRecord(order);
  if (appLink && !isOrderAlreadyPaid(failure.error)) openLinkPage(appLink, order.id);
  else yield* endFailedPayment({ ...failure, order, record, wasSent: false });
}

/** A new card for an order that a takeaway has made. */
export function* proceedNewCardPayment(
  order: PaidOrder,
  { paymentType: mode, appLink }: ChosenPayment,
) {
  const { answer, error } = yield* tryToGet(askForPage(order));
  yield* offerWithoutMissing(answer, order);
  if (!answer?.url) {
    yield* fallBackNewCardPayment(order, { mode, error: error ?? answer, appLink });
    return;
  }
  yield* put(setOrderValidationRequiredAction(false));
  if (isWeb()) yield* delay(10);
  openBankPage(answer.url, order);
}
