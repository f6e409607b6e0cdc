import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';

export const isDeliveryCollectionClosed = (store: StoreConfiguration | Missing): boolean =>
  store?.show_delivery === 0 && store.show_collection === 0;
