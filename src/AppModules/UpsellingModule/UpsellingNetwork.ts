/*
 * Builds the request that asks what goes with an item just added. It only describes the call; the
 * worker hands the builder to apiCall together with the question.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { UpsellAnswer } from './UpsellingModels';

interface UpsellQuestion {
  readonly store_id?: LooseNumber | Missing;
  readonly data: {
    /** The item that was just added. */
    readonly item: readonly [LooseNumber];
    /** The cart; without one, the order type. */
    readonly order_id?: LooseNumber;
    readonly order_type?: string | Missing;
  };
}

export const UpsellingNetwork = {
  // Only data becomes the body; this builder makes no use of store_id.
  makeGetUpsellCall: ({ data }: UpsellQuestion): ApiRequest<UpsellAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/dynamic/upselling', APP),
    data,
    isAuthRequired: false,
  }),
};
