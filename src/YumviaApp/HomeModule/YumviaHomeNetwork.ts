import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { RecentOrders } from './YumviaHomeModels';

export const HomeNetwork = {
  /** Of all takeaways, or of one. */
  getRecentOrders: ({
    storeID,
  }: {
    readonly storeID: LooseNumber | Missing;
  }): ApiRequest<RecentOrders> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/menu/recent/order', {
      canceled_orders: true,
      includes: 'review',
      ...APP,
    }),
    config: storeID ? { headers: { store: storeID } } : undefined,
    isAuthRequired: true,
    excludeStoreId: true,
  }),
};
