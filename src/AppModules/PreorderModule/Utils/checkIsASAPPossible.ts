import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isServedNow } from '#/K3VBaseModule/Utils/openStatus';
import { valueAt } from '#/K3VBaseModule/Utils/records';

interface Question {
  readonly storeConfig: StoreConfiguration | Missing;
  readonly orderType: string | Missing;
}

/** Whether the takeaway takes an order of this type for right now. */
export function checkIsASAPPossible({ storeConfig, orderType }: Question): boolean {
  const status = valueAt(storeConfig?.store_status, [orderType ?? '']);
  const isDelivery = orderType === ORDER_TYPE.DELIVERY;
  return isServedNow(
    isDelivery ? storeConfig?.show_delivery : storeConfig?.show_collection,
    status,
  );
}
