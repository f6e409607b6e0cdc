import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUnanswered, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { beside } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { orderCancelAction } from '../OrderHelpActions';
import { ORDER_STATUS } from '../OrderManagementConstants';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import { selectOrderDetailResponse } from '../OrderManagementSelectors';
import { makeGetOrderDetailsCall } from './makeGetOrderDetailsCall';
import { oncePerOrder } from './oncePerOrder';

const tellItIsCancelled = () => showInfoMessage(LOCALIZATION_STRINGS.ORDER_CANCEL_SUCCESS_MSG);

/** Cancels an order that the takeaway hasn't accepted yet. */
export const makeCancelOrderByUser = oncePerOrder(function* (
  request: ReturnType<typeof orderCancelAction>,
) {
  const { orderId, storeID } = request;
  try {
    const answer = yield* apiCall(OrderManagementNetwork.cancelOrderCall, request);
    if (answer?.outcome !== 'success') throw unreadableAnswer();
    yield* beside(makeGetOrderDetailsCall, { orderId, storeID });
    tellItIsCancelled();
  } catch (failure) {
    // It may have been carried out all the same.
    if (isUnanswered(failure)) {
      yield* makeGetOrderDetailsCall({ orderId, storeID });
      const order = (yield* select(selectOrderDetailResponse))?.data;
      if (isSameId(order?.id, orderId) && order?.status === ORDER_STATUS.CANCEL_ORDER)
        return tellItIsCancelled();
    }
    showFailedPress(failure);
  }
});
