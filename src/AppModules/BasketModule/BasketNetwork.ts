import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import type { BasketUpdateAnswer, PaymentProviderAnswer } from './BasketModels';
import type { BasketUpdateBody, GiftCardBlock } from './BasketUpdateModels';

interface BasketUpdate {
  readonly cartID: LooseNumber;
  readonly basketStoreID?: LooseNumber | null;
  readonly data: BasketUpdateBody;
  readonly gift_card?: GiftCardBlock;
  /** Of the place search that found the address. */
  readonly sessiontoken?: string | null;
}

export const BasketNetwork = {
  makePaymentProviderLookupCall: ({
    storeId,
  }: {
    readonly storeId?: LooseNumber | null;
  }): ApiRequest<PaymentProviderAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('consumer/wallet/provider', { ...APP, v2_enabled: true }),
    config: { headers: { store: storeId } },
  }),

  makeUpdateBasketCall: ({
    cartID,
    basketStoreID,
    data,
    gift_card,
    sessiontoken,
  }: BasketUpdate): ApiRequest<BasketUpdateAnswer> => ({
    method: NETWORK_METHOD.PUT,
    url: apiUrl('/consumer/cart/{cartID}', { cartID, ...APP }),
    data: { sessiontoken: sessiontoken || randomSessionToken(), ...data, gift_card },
    config: { headers: { store: basketStoreID } },
    isAuthRequired: false,
  }),
};
