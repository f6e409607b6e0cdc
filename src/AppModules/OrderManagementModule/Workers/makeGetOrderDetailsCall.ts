import { fork } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { isRefused, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateOrderTrackingState } from '#/K3VBaseModule/UIState/UIStateActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { onCreateOrderAction } from '../OrderManagementActions';
import { ORDER_STATUS } from '../OrderManagementConstants';
import type { OrderDetails, StoreIdOfOrder } from '../OrderManagementModels';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import { orderDetailsSuccessAction } from '../OrderResultActions';
import { checkIfOrderIsApplicableForLiveTrackingCheck } from '../Utils/liveTracking';
import { makeGetOrderTrackingDetailsCall } from './makeGetOrderTrackingDetailsCall';
import { untilFiled } from './retries';
import { tellOfLostOrder } from './tellOfLostOrder';
import { updateLiveTracking } from './updateLiveTracking';

interface Request {
  readonly orderId: LooseNumber;
  readonly storeID?: StoreIdOfOrder;
  /** Where the driver is, too. */
  readonly refreshDriver?: boolean;
  /** The order was placed just now; the server may not know it yet. */
  readonly enableRetryLogic?: boolean;
}

const selectIsHeld = ({ orderManagementState: orders }: RootState, orderId: LooseNumber) =>
  Boolean(orders.orderListObject?.[String(orderId)]) ||
  isSameId(orders.orderDetailsResponse?.data?.id, orderId);

function* store({ orderId, storeID, refreshDriver }: Request, details: OrderDetails) {
  const listed = yield* select((state) => state.orderManagementState.orderListArrayId ?? []);
  yield* put(updateOrderTrackingState(UI_STATE_TYPES.SUCCESS));
  yield* put(orderDetailsSuccessAction(details));
  const order = details.data;
  if (order && !listed.includes(String(orderId)) && String(order.status) !== ORDER_STATUS.PENDING)
    yield* put(onCreateOrderAction(orderId, order));
  yield* fork(updateLiveTracking);

  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  if (refreshDriver && checkIfOrderIsApplicableForLiveTrackingCheck(details, gates))
    yield* makeGetOrderTrackingDetailsCall({ orderId, storeID });
}

/** Fetches one order into the state; a refusal leaves the state as it was. */
export function* makeGetOrderDetailsCall(request: Request) {
  const { orderId, storeID, enableRetryLogic } = request;
  const ask = () => apiCall(OrderManagementNetwork.makeGetOrderDetailsCall, { orderId, storeID });
  try {
    const details = usableRecord(yield* enableRetryLogic ? untilFiled(ask) : ask());
    if (!details) throw unreadableAnswer();
    yield* store(request, details);
  } catch (failure) {
    // Whoever asked looks at what the state holds.
    reportUnexpected(failure);
    if (yield* select(selectIsHeld, orderId)) return;
    if (isRefused(failure)) yield* put(updateOrderTrackingState(UI_STATE_TYPES.FAILURE));
    else yield* tellOfLostOrder(failure);
  }
}
