/*
 * Charges a saved card and passes the answer on to the steps that end such a payment.
 * makeCardPayment collects the card's fields, the order and the consents from the state, and
 * sendPayment runs the charge. If the server says that a parameter is missing, chargeOrRetry logs
 * it and sends the same payment a second time; other failures go straight up to sendPayment.
 */
import { setOrderValidationRequiredAction } from '#/AppModules/AddressModule/AddressResultActions';
import { BASKET_ERROR_MESSAGE } from '#/AppModules/BasketModule/BasketConstants';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import { getGraphQlQuery } from '#/K3VBaseModule/Logs/getGraphQlQuery';
import { newCardPaymentLogAction } from '#/K3VBaseModule/Logs/LogActions';
import { YV_LOG_ERROR_CODE } from '#/K3VBaseModule/Logs/LogConstants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { CARD_PAYMENT_FAILED } from '../QuickCheckoutEvents';
import type { ChosenPayment, PaidOrder } from '../QuickCheckoutModels';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { savedCardRecord } from './paymentRecords';
import { endSavedCardPayment, savedCardFields } from './savedCard';
import { sendPayment } from './sendPayment';

const { CARD_FROM_LIST } = PAYMENT_TYPE;

/**
 * Taken from the network call itself, so a new required field there shows up here as a type error.
 */
type Charge = Parameters<typeof BasketNetwork.makeCardPayment>[0];

/** A field got lost on the way, so nothing was charged. */
const lacksParams = (failure: unknown) =>
  String(valueAt(failure, ['message']))
    .toLowerCase()
    .includes(BASKET_ERROR_MESSAGE.API_PARAMS_MISSING_ERROR);

function* charge(payment: Charge) {
  const answer = yield* apiCall(BasketNetwork.makeCardPayment, payment);
  // The complaint can also arrive as an ordinary answer; throwing it puts both forms on the same
  // path. An answer with a url is never taken for a complaint.
  if (!answer?.url && lacksParams(answer)) throw answer;
  return answer;
}

/** Only for a lost field is a payment sent again by itself, and only once. */
function* chargeOrRetry(
  payment: Charge,
  callAgain = true,
): Generator<unknown, PaymentAnswer | Missing> {
  // Made before the attempt, so that the log and the failure event describe the same payment.
  const record = savedCardRecord(payment.order);
  try {
    return yield* charge(payment);
  } catch (failure) {
    // The message is lowered before it is compared, so the constant has to be lower case to match.
    if (!lacksParams(failure)) throw failure;
    const log = { ...record, errorMessage: valueAt(failure, ['message']) };
    const { NEW_CARD_PAYMENT_ERROR_CODE } = YV_LOG_ERROR_CODE;
    const query = getGraphQlQuery(CARD_PAYMENT_FAILED, log, NEW_CARD_PAYMENT_ERROR_CODE);
    yield* put(newCardPaymentLogAction(query));
    // Comes after the log on purpose: if both attempts lose a field, two logs are put, but just
    // the first attempt sends the failure event below, and the second failure is thrown.
    if (!callAgain) throw failure;
  }
  // Guarded, so an error in analytics doesn't prevent the second attempt.
  yield* guarded(logPurchaseFailedEvents, payment.order, CARD_FROM_LIST, record);
  // Passing false is what ends the recursion after one repeat.
  return yield* chargeOrRetry(payment, false);
}

/** Charges the chosen card. */
export function* makeCardPayment(order: PaidOrder, { cvv }: Pick<ChosenPayment, 'cvv'>) {
  const { basketState, addressState } = yield* select();
  // Built once, so a repeat sends exactly the same fields even if the basket has changed in
  // between.
  const payment = {
    ...(yield* savedCardFields(cvv)),
    order,
    legalAgeConsent: basketState.legalAgeConsent,
    cartValidation: addressState.cartValidationReq,
  };
  const answer = yield* sendPayment(() => chargeOrRetry(payment), {
    order,
    mode: CARD_FROM_LIST,
    record: savedCardRecord(order),
  });
  // Without an answer there is nothing to finish, and the validation flag keeps its value.
  if (!answer) return;
  yield* put(setOrderValidationRequiredAction(false));
  yield* endSavedCardPayment(order, answer);
}
