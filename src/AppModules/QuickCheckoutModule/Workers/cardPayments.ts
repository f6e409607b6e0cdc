import { setOrderValidationRequiredAction } from '#/AppModules/AddressModule/AddressResultActions';
import { BASKET_ERROR_MESSAGE } from '#/AppModules/BasketModule/BasketConstants';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import { getGraphQlQuery } from '#/K3VBaseModule/Logs/getGraphQlQuery';
import { newCardPaymentLogAction } from '#/K3VBaseModule/Logs/LogActions';
import { YV_LOG_ERROR_CODE } from '#/K3VBaseModule/Logs/LogConstants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { CARD_PAYMENT_FAILED } from '../QuickCheckoutEvents';
import type { PaymentEvent } from '../QuickCheckoutModels';
import { logPurchaseFailedEvents } from './checkoutLogs';
import { failureRecordOf } from './failureRecord';
import { getHostAndCartId } from './getHostAndCartId';
import { endSavedCardPayment, savedCardFields } from './savedCard';
import { sendPayment } from './sendPayment';

const { CARD_FROM_LIST } = PAYMENT_TYPE;

interface SavedCardPayment {
  /** Of an order that is paid by a link; else the basket is. */
  readonly orderId?: LooseNumber | Missing;
  readonly shortCode?: string | Missing;
  readonly cvv?: string | Missing;
}

type Charge = Parameters<typeof BasketNetwork.makeCardPayment>[0];

/** A field got lost on the way, so nothing was charged. */
const lacksParams = (failure: unknown) =>
  String(valueAt(failure, ['message']))
    .toLowerCase()
    .includes(BASKET_ERROR_MESSAGE.API_PARAMS_MISSING_ERROR);

function* charge(payment: Charge) {
  const answer = yield* apiCall(BasketNetwork.makeCardPayment, payment);
  if (!answer?.url && lacksParams(answer)) throw answer;
  return answer;
}

/** Only for a lost field is a payment sent again by itself, and only once. */
function* chargeOrRetry(
  payment: Charge,
  event: PaymentEvent,
  callAgain = true,
): Generator<unknown, PaymentAnswer | Missing> {
  try {
    return yield* charge(payment);
  } catch (failure) {
    if (!lacksParams(failure)) throw failure;
    const log = { ...event, errorMessage: valueAt(failure, ['message']) };
    const { NEW_CARD_PAYMENT_ERROR_CODE } = YV_LOG_ERROR_CODE;
    const query = getGraphQlQuery(CARD_PAYMENT_FAILED, log, NEW_CARD_PAYMENT_ERROR_CODE);
    yield* put(newCardPaymentLogAction(query));
    if (!callAgain) throw failure;
  }
  yield* guarded(logPurchaseFailedEvents, CARD_FROM_LIST, event);
  return yield* chargeOrRetry(payment, event, false);
}

/** Charges the chosen card. */
export function* makeCardPayment({ orderId, shortCode, cvv }: SavedCardPayment) {
  const { cartID } = yield* getHostAndCartId();
  const cartId = orderId ?? cartID;
  if (!cartId) return;
  const { customers_id: customerId, ...order } = yield* failureRecordOf(
    { cart_id: orderId },
    cartId,
  );
  const eventData = { customerId, ...order };
  const { basketState, addressState } = yield* select();
  const payment = {
    ...(yield* savedCardFields(cvv)),
    cartId,
    source: shortCode ?? undefined,
    legalAgeConsent: basketState.legalAgeConsent,
    cartValidation: addressState.cartValidationReq,
  };
  const answer = yield* sendPayment(() => chargeOrRetry(payment, eventData), {
    mode: CARD_FROM_LIST,
    record: eventData,
    orderId,
    storeID: eventData.store_id,
  });
  if (!answer) return;
  yield* put(setOrderValidationRequiredAction(false));
  yield* endSavedCardPayment({ answer, eventData, linkedId: orderId });
}
