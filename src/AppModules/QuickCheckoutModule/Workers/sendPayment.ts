import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import type { ApiError } from '#/K3VBaseModule/Network/NetworkModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { endFailedPayment } from './endFailedPayment';

type Payment = Omit<Parameters<typeof endFailedPayment>[0], 'error'>;

/** An answer that says no, and nothing more. */
export const paymentRefusal = (message: string): ApiError => ({
  type: 'API_ERROR',
  message,
  code: '',
  status: 200,
});

/** Without an outcome no order was placed; the answer may say why, or what has sold out. */
export function readPayment(answer: PaymentAnswer | Missing): PaymentAnswer {
  const { outcome, url, message } = answer ?? {};
  if (!answer || !(outcome || url || message)) throw unreadableAnswer();
  const mayBePlaced = outcome && outcome !== Constants.FAILED;
  if (mayBePlaced || url || isValidObject(message)) return answer;
  throw paymentRefusal(message || LOCALIZATION_STRINGS.PAYMENT_FAILED);
}

/** Gives nothing when it failed: then the payer knows why, or sees the order that stands all the same. */
export function* sendPayment(
  send: () => Generator<unknown, PaymentAnswer | Missing>,
  payment: Payment,
) {
  try {
    return readPayment(yield* send());
  } catch (error) {
    yield* endFailedPayment({ ...payment, error });
    return undefined;
  }
}
