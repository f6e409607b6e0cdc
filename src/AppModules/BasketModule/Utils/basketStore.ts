import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';

type StoreId = LooseNumber | Missing;

export const isSameStore = (basketStoreId: StoreId, storeId: StoreId): boolean =>
  isSameId(basketStoreId, storeId);

/** A basket without a takeaway is neither the same one's nor another's. */
export const isNotSameStore = (basketStoreId: StoreId, storeId: StoreId): boolean =>
  isValidElement(basketStoreId) && !isSameStore(basketStoreId, storeId);
