import { call, delay, fork, race, type SagaGenerator, take } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { DEFAULT_CHAT_BOT_DURATION } from '#/AppModules/SupportModule/SupportConstants';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUncertain, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getCurrentDateWithTimeZone } from '#/K3VBaseModule/Utils/Dates';
import { isSameId, isValidNotEmptyString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_MANAGEMENT_TYPE } from '../OrderManagementActions';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { DeliveryTimeRequest, OrderDetails, StoreIdOfOrder } from '../OrderManagementModels';
import { type DeliveryTimeAnswer, OrderManagementNetwork } from '../OrderManagementNetwork';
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

/** A lost answer says nothing of what the takeaway will do. */
function* lookUp(
  order: OneOrder,
  req_id: DeliveryTimeRequest['req_id'],
): SagaGenerator<DeliveryTimeAnswer | 'lost' | 'refused'> {
  const { callGetUpdatedDeliveryTime } = OrderManagementNetwork;
  try {
    const answer = yield* apiCall(callGetUpdatedDeliveryTime, { ...order, req_id });
    return answer?.outcome === 'success' ? answer : 'refused';
  } catch (failure) {
    reportUnexpected(failure);
    return isUncertain(failure) ? 'lost' : 'refused';
  }
}

function* noteRequest(order: OneOrder, req_id: DeliveryTimeRequest['req_id']) {
  const requestedTime = getCurrentDateWithTimeZone(yield* select(selectZoneOfOrder, order.orderId));
  const request = { ...order, req_id, requestedTime, isDeliveryTimeUpdated: false };
  yield* put(deliveryTimeUpdateOrderDataAction(request));
}

/** Asks the takeaway when a late delivery will come, until it names a time or refuses. */
export function* makeGetUpdateDeliveryTime({
  orderId,
  storeID,
  req_id: known,
  getDeliveryTimeRequested = true,
}: OneOrder & {
  readonly req_id?: DeliveryTimeRequest['req_id'];
  readonly getDeliveryTimeRequested?: boolean;
}): SagaGenerator<void> {
  const order = { orderId, storeID };
  let isNoted = !getDeliveryTimeRequested;
  let req_id = known;
  let answer = yield* lookUp(order, req_id);
  while (answer !== 'refused') {
    if (answer !== 'lost') {
      req_id = getOrderDeliveryTimeReqID(answer);
      if (!isNoted) yield* noteRequest(order, req_id);
      isNoted = true;
      const time = answer.updated_delivery_time;
      if (isValidNotEmptyString(time)) {
        const updated = { ...order, req_id, updated_delivery_time: time };
        yield* put(getUpdatedDeliveryTimeSuccessAction(updated));
        yield* fork(getForHelp, order);
        return;
      }
    }
    yield* delay(ASK_AGAIN_AFTER_MS);
    answer = yield* lookUp(order, req_id);
  }
  // Whoever waits for the time must hear that there will be none.
  if (yield* select(selectHasUserLoggedIn))
    yield* put(
      deliveryTimeUpdateOrderDataAction({ ...order, req_id, isUpdatedDeliverTimeDisable: true }),
    );
}

function* isLate(details: OrderDetails) {
  const { data } = details;
  const due = getOrderDeliveryTime(details);
  if (!due || !isDeliverOrder(data)) return false;
  if (safeIntValue(data?.status) !== Number(ORDER_STATUS.ACCEPTED)) return false;
  const timeZone = getOrderTimeZone(details, yield* select(selectTimeZone));
  return isRequestedUpdatedDeliveryTime(due, timeZone, DEFAULT_CHAT_BOT_DURATION);
}

type HelpRequest = OneOrder & { readonly isFromWhereMyOrder?: boolean };

function* getForHelp({ orderId, storeID, isFromWhereMyOrder }: HelpRequest): SagaGenerator<void> {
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

/**
 * The order for the pages of help. Who asks where it is also has the takeaway asked, if it is late, but
 * only while he looks: not every order is closed once the food is there.
 */
export function* makeGetOrderDetailWithDriverInfoCall(request: HelpRequest): SagaGenerator<void> {
  if (request.isFromWhereMyOrder)
    yield* race({
      isOver: take(ORDER_MANAGEMENT_TYPE.STOP_DELIVERY_TIME_CALL),
      isDone: call(getForHelp, request),
    });
  else yield* getForHelp(request);
}
