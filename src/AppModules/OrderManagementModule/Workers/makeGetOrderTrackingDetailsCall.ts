import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import type { getOrderTrackingDetailsAction } from '../OrderManagementActions';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import { orderTrackingDetailsSuccessAction } from '../OrderResultActions';

type Request = Omit<ReturnType<typeof getOrderTrackingDetailsAction>, 'type'>;

/** Where the driver is; the next poll asks again after a failure. */
export function* makeGetOrderTrackingDetailsCall({ orderId, storeID }: Request) {
  try {
    const request = { orderId, storeID };
    const details = usableRecord(
      yield* apiCall(OrderManagementNetwork.makeGetOrderTrackingDetailsCall, request),
    );
    if (details) yield* put(orderTrackingDetailsSuccessAction({ ...details, orderId }));
    else showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    reportUnexpected(failure);
  }
}
