import { delay, fork, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { DEFAULT_CHAT_BOT_DURATION } from '#/AppModules/SupportModule/SupportConstants';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getCurrentDateWithTimeZone } from '#/K3VBaseModule/Utils/Dates';
import { isSameId, isValidNotEmptyString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { DeliveryTimeRequest, OrderDetails, StoreIdOfOrder } from '../OrderManagementModels';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import {
  selectDeliveryTimeUpdatedOrderData,
  selectOrderDetailResponse,
} from '../OrderManagementSelectors';
import {
  deliveryTimeUpdateOrderDataAction,
  getUpdatedDeliveryTimeSuccessAction,
  orderDetailsSuccessAction,
  orderDetailsWithDriverInfoFailAction,
} from '../OrderResultActions';
import {
  deliverTimeRequestOrder,
  getOrderDeliveryTime,
  getOrderDeliveryTimeReqID,
  getOrderTimeZone,
  isRequestedUpdatedDeliveryTime,
} from '../Utils/helpRules';
import { getOrderStoreId } from '../Utils/orderGetters';
import { isDeliverOrder } from '../Utils/orderTypeWords';
import { updateLiveTracking } from './updateLiveTracking';

const ASK_AGAIN_AFTER_MS = 6000;

interface OneOrder {
  readonly orderId: LooseNumber;
  readonly storeID?: StoreIdOfOrder;
}

function selectZoneOfOrder(state: RootState, orderId: LooseNumber): string {
  const held = selectOrderDetailResponse(state);
  const details = isSameId(held?.data?.id, orderId) ? held : null;
  return getOrderTimeZone(details, selectTimeZone(state));
}

/** Asks until the takeaway has named a new time; notes only the first question. */
function* askForTime(order: OneOrder, wasNoted: boolean, known: DeliveryTimeRequest['req_id']) {
  let isNoted = wasNoted;
  let req_id = known;
  while (true) {
    const answer = yield* apiCall(OrderManagementNetwork.callGetUpdatedDeliveryTime, {
      ...order,
      req_id,
    });
    if (answer?.outcome !== 'success') throw unreadableAnswer();
    req_id = getOrderDeliveryTimeReqID(answer);
    if (!isNoted) {
      const requestedTime = getCurrentDateWithTimeZone(
        yield* select(selectZoneOfOrder, order.orderId),
      );
      const noted = { ...order, req_id, requestedTime, isDeliveryTimeUpdated: false };
      yield* put(deliveryTimeUpdateOrderDataAction(noted));
      isNoted = true;
    }
    const time = answer.updated_delivery_time;
    if (isValidNotEmptyString(time)) return { ...order, req_id, updated_delivery_time: time };
    yield* delay(ASK_AGAIN_AFTER_MS);
  }
}

/** Asks the takeaway when a late delivery will come. */
export function* makeGetUpdateDeliveryTime({
  orderId,
  storeID,
  req_id,
  getDeliveryTimeRequested = true,
}: OneOrder & {
  readonly req_id?: DeliveryTimeRequest['req_id'];
  readonly getDeliveryTimeRequested?: boolean;
}): SagaGenerator<void> {
  const order = { orderId, storeID };
  try {
    const updated = yield* askForTime(order, !getDeliveryTimeRequested, req_id);
    yield* put(getUpdatedDeliveryTimeSuccessAction(updated));
    yield* fork(makeGetOrderDetailWithDriverInfoCall, order);
  } catch (failure) {
    reportUnexpected(failure);
    // Who waits for the answer must hear that there will be none.
    if (yield* select(selectHasUserLoggedIn))
      yield* put(
        deliveryTimeUpdateOrderDataAction({ ...order, req_id, isUpdatedDeliverTimeDisable: true }),
      );
  }
}

function* isLate(details: OrderDetails) {
  const { data } = details;
  const due = getOrderDeliveryTime(details);
  if (!due || !isDeliverOrder(data)) return false;
  if (safeIntValue(data?.status) !== Number(ORDER_STATUS.ACCEPTED)) return false;
  const timeZone = getOrderTimeZone(details, yield* select(selectTimeZone));
  return isRequestedUpdatedDeliveryTime(due, timeZone, DEFAULT_CHAT_BOT_DURATION);
}

/** The order for the pages of help; who asks where it is also has the takeaway asked, if it is late. */
export function* makeGetOrderDetailWithDriverInfoCall({
  orderId,
  storeID,
  isFromWhereMyOrder,
}: OneOrder & { readonly isFromWhereMyOrder?: boolean }): SagaGenerator<void> {
  try {
    const details = usableRecord(
      yield* apiCall(OrderManagementNetwork.makeGetOrderDetailsCall, { orderId, storeID }),
    );
    if (!details) throw unreadableAnswer();
    yield* put(orderDetailsSuccessAction(details));
    yield* fork(updateLiveTracking);
    if (!isFromWhereMyOrder || !(yield* isLate(details))) return;
    const requests = yield* select(selectDeliveryTimeUpdatedOrderData);
    yield* makeGetUpdateDeliveryTime({
      orderId: details.data?.id ?? orderId,
      storeID: getOrderStoreId(details),
      req_id: getOrderDeliveryTimeReqID(deliverTimeRequestOrder(requests, details)),
    });
  } catch (failure) {
    yield* put(orderDetailsWithDriverInfoFailAction());
    showErrorMessage(failure);
  }
}
