import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateOrderTrackingState } from '#/K3VBaseModule/UIState/UIStateActions';
import { onCreateOrderAction, orderDetailsSuccessAction } from '../OrderManagementActions';
import { ORDER_STATUS } from '../OrderManagementConstants';
import { OrderManagementNetwork } from '../OrderManagementNetwork';

/** Fetches one order into the state; a refusal leaves the state as it was. */
export function* makeGetOrderDetailsCall({
  orderId,
  storeID,
}: {
  readonly orderId: LooseNumber;
  readonly storeID?: LooseNumber | null;
}) {
  try {
    const request = { orderId, storeID };
    const payload = usableRecord(
      yield* apiCall(OrderManagementNetwork.makeGetOrderDetailsCall, request),
    );
    if (!payload) {
      yield* put(updateOrderTrackingState(UI_STATE_TYPES.FAILURE));
      showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
      return;
    }
    const listed = yield* select(
      ({ orderManagementState }) => orderManagementState.orderListArrayId ?? [],
    );
    yield* put(updateOrderTrackingState(UI_STATE_TYPES.SUCCESS));
    yield* put(orderDetailsSuccessAction(payload));
    const order = payload.data;
    if (order && !listed.includes(String(orderId)) && String(order.status) !== ORDER_STATUS.PENDING)
      yield* put(onCreateOrderAction(orderId, order));
  } catch (failure) {
    // Whoever asked looks at what the state holds.
    reportUnexpected(failure);
  }
}
