/*
 * True only when delivery and collection are both switched off; whether the store is open at the
 * moment isn't looked at.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isOrderTypeOff } from '#/K3VBaseModule/Utils/openStatus';

export const isDeliveryCollectionClosed = (store: StoreConfiguration | Missing): boolean =>
  isOrderTypeOff(store?.show_delivery) && isOrderTypeOff(store?.show_collection);
