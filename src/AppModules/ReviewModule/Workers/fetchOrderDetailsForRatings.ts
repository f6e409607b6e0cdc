import { OrderManagementNetwork } from '#/AppModules/OrderManagementModule/OrderManagementNetwork';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import { type getOrderReceiptDetails, setOrderReceiptDetailsAction } from '../ReviewActions';

/** The receipt of the order that is being reviewed; without it the screen shows what it has. */
export function* fetchOrderDetailsForRatings({
  payload,
}: ReturnType<typeof getOrderReceiptDetails>) {
  try {
    const answer = yield* apiCall(OrderManagementNetwork.makeViewOrderCall, payload);
    if (answer?.data) yield* put(setOrderReceiptDetailsAction(answer.data));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
