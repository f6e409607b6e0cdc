import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

type StoreId = LooseNumber | Missing;

export const isBasketOrder = (basketStoreId: StoreId, storeId: StoreId) =>
  isSameId(basketStoreId, storeId);

/** Whether an order type that is chosen now is the basket's: its takeaway is the one in view. */
export function isBasketOrderTypeChanged(): boolean {
  const { basketState, appState } = getStore().getState();
  return isBasketOrder(basketState.storeID, appState.storeConfigResponse?.id);
}
