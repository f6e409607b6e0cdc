import { delay, type SagaGenerator } from 'typed-redux-saga';
import { isRefused, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderDetails, StoreIdOfOrder } from '../OrderManagementModels';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import { selectKeyTo } from '../OrderManagementSelectors';
import { askWithKey } from './askWithKey';
import { isNotFound, RETRY_AFTER_MS, untilFiled } from './retries';

export interface SoughtOrder {
  readonly orderId: LooseNumber | Missing;
  readonly storeID?: StoreIdOfOrder;
}

/**
 * "unfiled" when the service knows no such order, or not yet; "hidden" from who has neither its account
 * nor its key; "unknown" when nobody can say.
 */
type OrderLook = 'placed' | 'unpaid' | 'unfiled' | 'hidden' | 'unknown';

function readStatus(answer: OrderDetails | Missing): string {
  const status = answer?.data?.status;
  if (!isValidString(status)) throw unreadableAnswer();
  return String(status);
}

/** Without an account, the key to this one order opens it, also for who pays at a table. */
function* statusOf({ orderId, storeID }: SoughtOrder): SagaGenerator<string | undefined> {
  if (!isValidString(orderId)) return undefined;
  const { makeCheckOrderExistCall, makeGuestOrderDetailsCall } = OrderManagementNetwork;
  if (yield* select(selectHasUserLoggedIn))
    return readStatus(yield* apiCall(makeCheckOrderExistCall, { orderId, storeID }));
  const key = yield* select(selectKeyTo, { orderId });
  return key ? readStatus(yield* askWithKey(makeGuestOrderDetailsCall, key)) : undefined;
}

function* judge(ask: () => SagaGenerator<string | undefined>): SagaGenerator<OrderLook> {
  try {
    const status = yield* ask();
    if (status === undefined) return 'hidden';
    return status === ORDER_STATUS.PENDING ? 'unpaid' : 'placed';
  } catch (failure) {
    reportUnexpected(failure);
    if (isNotFound(failure)) return 'unfiled';
    return isRefused(failure) ? 'hidden' : 'unknown';
  }
}

/** Asks the service once whether an order is placed. */
export const lookAtOrder = (order: SoughtOrder) => judge(() => statusOf(order));

/** Asks on after that: an order is filed a little later than it is paid. */
export function* awaitOrder(order: SoughtOrder): SagaGenerator<OrderLook> {
  yield* delay(RETRY_AFTER_MS);
  return yield* judge(() => untilFiled(() => statusOf(order), 2));
}
