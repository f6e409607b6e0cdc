import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { OrderDetails } from './OrderManagementModels';

interface OneOrder {
  readonly orderId: LooseNumber;
  readonly storeID?: LooseNumber | null;
}

/** Apps with many takeaways say whose order it is. */
const storeHeader = (storeID: OneOrder['storeID']) =>
  isNonCustomerApp() && isValidString(storeID) ? { config: { headers: { store: storeID } } } : {};

export const OrderManagementNetwork = {
  makeGetOrderDetailsCall: ({ orderId, storeID }: OneOrder): ApiRequest<OrderDetails> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/orders/{orderId}', { orderId, ...APP, includes: 'store,driver' }),
    ...storeHeader(storeID),
    isAuthRequired: true,
    excludeStoreId: true,
  }),
};
