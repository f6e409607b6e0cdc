import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { endFailedPayment } from './endFailedPayment';

type Payment = Omit<Parameters<typeof endFailedPayment>[0], 'error'>;

/** Gives nothing when it failed: then the payer knows why, or sees the order that stands all the same. */
export function* sendPayment(
  send: () => Generator<unknown, PaymentAnswer | Missing>,
  payment: Payment,
) {
  try {
    const answer = yield* send();
    if (!answer?.outcome && !answer?.url && !answer?.message) throw unreadableAnswer();
    return answer;
  } catch (error) {
    yield* endFailedPayment({ ...payment, error });
    return undefined;
  }
}
