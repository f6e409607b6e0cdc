import { BASE_API_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { OrderDetails } from './OrderManagementModels';

interface OneOrder {
  readonly orderId: LooseNumber;
  readonly storeID?: LooseNumber | null;
}

const { applicationName } = BASE_API_CONFIG;

/** Apps with many takeaways say whose order it is. */
const storeHeader = (storeID: OneOrder['storeID']) =>
  isNonCustomerApp() && isValidString(storeID) ? { config: { headers: { store: storeID } } } : {};

export const OrderManagementNetwork = {
  makeGetOrderDetailsCall: ({ orderId, storeID }: OneOrder): ApiRequest<OrderDetails> => ({
    method: NETWORK_METHOD.GET,
    url: `/consumer/orders/${encodeURIComponent(orderId)}?app_name=${applicationName}&includes=store,driver`,
    ...storeHeader(storeID),
    isAuthRequired: true,
    excludeStoreId: true,
  }),
};
