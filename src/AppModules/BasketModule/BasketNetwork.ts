import type { LooseNumber } from '#/K3VBaseModule/Config/CountryModels';
import { BASE_API_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';

export interface PaymentProviderAnswer {
  readonly outcome?: string;
  /** The gateway's name, as "checkout" or "adyen". */
  readonly data?: { readonly dw_gateway?: string | null };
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
};
