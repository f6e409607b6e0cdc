import type { RootState } from '#/App/rootReducer';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import type { PayByLinkAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import {
  type checkPBLOrderAction,
  pblOrderResponseAction,
  setPBLOrderProcessing,
  setPBLUncertainAction,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { manipulateReceiptResponse } from '#/AppModules/OrderManagementModule/Utils/manipulateReceiptResponse';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { selectIsLinkOpen } from '../PayByLinkSelectors';
import { isExpiredLink, type LinkResult, settledAs } from '../Utils/judgeLink';
import { whileLinkIsOpen } from './whileLinkIsOpen';

/** "failed" when nobody can tell. */
type Found = LinkResult | 'unpaid';

const beginLook = createTurns();

function judgeAnswer(answer: PayByLinkAnswer | Missing): Found {
  const order = answer?.basket;
  if (order) return settledAs(order.payment, order.status) ?? 'unpaid';
  return answer && isExpiredLink(answer) ? 'expiredOrder' : 'failed';
}

/**
 * Looks whether a link's order is paid. That is open to everybody, also to whoever has paid without
 * an account and got no answer. When there is nothing to pay any more, the link's page says so, which
 * is open for sure when it asks itself, `isForPage`.
 */
export function* lookAtLink(orderId: LooseNumber, isForPage = false): Generator<unknown, Found> {
  const isNewest = beginLook();
  try {
    const answer = yield* apiCall(BasketNetwork.getPBLOrderDetailsCall, { order_id: orderId });
    const found = judgeAnswer(answer);
    if (found === 'processing' || found === 'failed') return found;
    // An earlier look may have been before the payment.
    if (isNewest()) yield* put(setPBLUncertainAction(null));
    const order = answer?.basket;
    if (found !== 'unpaid' && (isForPage || (yield* select(selectIsLinkOpen, orderId))))
      yield* put(pblOrderResponseAction(order ? manipulateReceiptResponse(order) : (answer ?? {})));
    return found;
  } catch (failure) {
    reportUnexpected(failure);
    return 'failed';
  }
}

const selectIsUncertain = ({ orderManagementState }: RootState, orderId: LooseNumber): boolean =>
  isSameId(orderManagementState.uncertainPBLOrderId, orderId);

function* check({ orderId, isAsked }: ReturnType<typeof checkPBLOrderAction>) {
  const isAwaited = isAsked || (yield* select(selectIsUncertain, orderId));
  if (isAsked) yield* put(setPBLOrderProcessing(true));
  const found = yield* lookAtLink(orderId, true);
  if (isAsked) yield* put(setPBLOrderProcessing(false));
  const texts = LOCALIZATION_STRINGS;
  if (found === 'unpaid' && isAwaited) showFailedPress(texts.PAYMENT_FAILED);
  else if (found === 'expiredOrder' && isAwaited) showFailedPress(texts.PBL_EXPIRED_ERROR);
  else if (found === 'processing' && isAsked) showFailedPress(texts.PROCESSING_PAYMENT);
  else if (found === 'failed' && isAsked) showFailedPress(texts.GENERIC_ERROR_MSG);
}

/** Looks at the order for its link's page. A customer who waits for the answer is told. */
export function* checkLink(action: ReturnType<typeof checkPBLOrderAction>) {
  yield* whileLinkIsOpen(check, action);
}
