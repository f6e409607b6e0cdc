import { setOrderValidationRequiredAction } from '#/AppModules/AddressModule/AddressResultActions';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import { selectWalletOption } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { checkForPhoneNumberValidation } from '#/AppModules/BasketModule/Utils/checkForPhoneNumberValidation';
import { SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  getCurrentPageFromNavigation,
  goBack,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { updateNewCardUrlAction } from '../QuickCheckoutActions';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { PaidOrder, PaymentEvent } from '../QuickCheckoutModels';
import { framedOrder } from './bankPage';
import { logPaymentCancelled } from './checkoutLogs';
import { endFailedPayment } from './endFailedPayment';
import { handlePaymentRedirection } from './handlePaymentRedirection';
import { failureRecord } from './paymentRecords';
import { paymentRefusal } from './sendPayment';
import { swipeBack } from './swipeBack';
import { offerWithoutMissing } from './validatePaymentResponse';

const { NEW_CARD } = PAYMENT_TYPE;
const SHEET = 'new_card_payment_modal';
const isSheetOpen = () => getCurrentPageFromNavigation() === SHEET;

/** What every request for a card page says of the order; on a phone its frame knows the end by itself. */
export function* cardPageFields() {
  return {
    walletOption: yield* select(selectWalletOption),
    cartValidation: yield* select(({ addressState }) => addressState.cartValidationReq),
    is_dine_in: Boolean(yield* select(selectDineInQuickOrder)),
    redirectUrl: isWeb() ? browserPage.address() : undefined,
  };
}

/** A page that can't be had charges no card, so what was caught may wait. */
export function* tryToGet(page: Generator<unknown, PaymentAnswer | Missing>) {
  try {
    return { answer: yield* page };
  } catch (error) {
    return { error };
  }
}

function* askForPage(order: PaidOrder) {
  return yield* apiCall(BasketNetwork.makePaymentLinkCall, {
    ...(yield* cardPageFields()),
    order,
    legalAgeConsent: yield* select(({ basketState }) => basketState.legalAgeConsent),
  });
}

function* endWithoutPage(order: PaidOrder, error: unknown, event?: PaymentEvent) {
  checkForPhoneNumberValidation(error);
  const record = failureRecord(order, event);
  // The wallet may have paid it all by then.
  const wasSent = yield* select(selectWalletOption);
  yield* endFailedPayment({ order, mode: NEW_CARD, error, record, wasSent });
}

/** By now the wallet holds enough for the whole order, so there is no page and the order stands. */
const isPaid = (answer: PaymentAnswer | Missing) => answer?.outcome === Constants.SUCCESS;

/** There is no page: the order is paid, something has sold out, or the service says why. */
function* endMissingPage(order: PaidOrder, answer: PaymentAnswer | Missing) {
  if (isPaid(answer) || (yield* offerWithoutMissing(answer, order))) {
    const response = { ...answer, paymentMode: NEW_CARD };
    yield* handlePaymentRedirection({ response, order });
    return;
  }
  const reason = answer?.message;
  const error =
    typeof reason === 'string' && reason
      ? paymentRefusal(reason)
      : { message: LOCALIZATION_STRINGS.TRANSACTION_CANCELLED };
  yield* endWithoutPage(order, error, { errorMessage: 'Invalid payment url' });
}

function* openPage(url: string) {
  yield* put(setOrderValidationRequiredAction(false));
  if (isWeb()) browserPage.load(url);
  else yield* put(updateNewCardUrlAction(url));
}

/** The payer has closed the sheet before its page was there. */
function* endClosedSheet(order: PaidOrder) {
  const cancelled = { paymentType: NEW_CARD, message: SEGMENT_STRINGS.USER_CANCEL };
  yield* logPaymentCancelled(order, cancelled);
  yield* swipeBack();
}

/** The card is entered on a page of the bank's: on phones in a sheet, which opens at once. */
export function* makeNewCardPayment(order: PaidOrder) {
  if (!isWeb()) handleNavigation(SHEET, framedOrder(order));
  const { answer, error } = yield* tryToGet(askForPage(order));
  const hasClosedSheet = !isWeb() && !isSheetOpen() && !isPaid(answer);
  if (answer?.url) yield* openPage(answer.url);
  if (hasClosedSheet) yield* endClosedSheet(order);
  if (answer?.url || hasClosedSheet) return;
  if (isSheetOpen()) goBack();
  if (error) yield* endWithoutPage(order, error);
  else yield* endMissingPage(order, answer);
}
