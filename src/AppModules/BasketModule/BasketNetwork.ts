import { BASE_API_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';

export interface PaymentProviderAnswer {
  readonly outcome?: string;
  /** The gateway's name, as "checkout" or "adyen". */
  readonly data?: { readonly dw_gateway?: string | null };
}

interface BasketUpdate {
  readonly cartID: LooseNumber;
  readonly basketStoreID?: LooseNumber | null;
  /** All that the order is beside its lines. */
  readonly data: ServerRecord;
  readonly gift_card?: ServerRecord;
  /** Of the place search that found the address. */
  readonly sessiontoken?: string | null;
}

const { applicationName } = BASE_API_CONFIG;

export const BasketNetwork = {
  makePaymentProviderLookupCall: ({
    storeId,
  }: {
    readonly storeId?: LooseNumber | null;
  }): ApiRequest<PaymentProviderAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: `consumer/wallet/provider?app_name=${applicationName}&v2_enabled=true`,
    config: { headers: { store: storeId } },
  }),

  makeUpdateBasketCall: ({
    cartID,
    basketStoreID,
    data,
    gift_card,
    sessiontoken,
  }: BasketUpdate): ApiRequest<ServerRecord> => ({
    method: NETWORK_METHOD.PUT,
    url: `/consumer/cart/${encodeURIComponent(cartID)}?app_name=${applicationName}`,
    data: { sessiontoken: sessiontoken || randomSessionToken(), ...data, gift_card },
    config: { headers: { store: basketStoreID } },
    isAuthRequired: false,
  }),
};
