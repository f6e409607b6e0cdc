import { pblOrderResponseAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { OrderReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { manipulateReceiptResponse } from '#/AppModules/OrderManagementModule/Utils/manipulateReceiptResponse';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put } from '#/K3VBaseModule/Store/effects';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import { BasketNetwork } from '../BasketNetwork';
import { setUpdateBasketCallStatusAction } from '../BasketResultActions';
import { basketUpdateObject } from './basketUpdateObject';

/** An order from a kiosk belongs to nobody yet: whoever opens its link becomes its customer. */
export function* takeKioskOrder(order: OrderReceipt, cartID: LooseNumber) {
  const answer = yield* apiCall(BasketNetwork.makeUpdateBasketCall, {
    cartID,
    basketStoreID: order.store_id,
    data: yield* basketUpdateObject({
      updateType: BASKET_UPDATE_TYPE.VIEW,
      allergyInfo: '',
      isPblOrder: true,
    }),
  });
  yield* put(setUpdateBasketCallStatusAction(Boolean(answer?.basket)));
  const own = yield* apiCall(BasketNetwork.getPBLOrderDetailsCall, { order_id: cartID });
  yield* put(pblOrderResponseAction(manipulateReceiptResponse(own?.basket ?? order)));
}
