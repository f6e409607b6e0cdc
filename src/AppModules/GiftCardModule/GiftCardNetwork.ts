import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import { getGiftCardUrl } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { GiftCardLookup, GiftCardQuestion } from './GiftCardModels';

interface Lookup {
  readonly configType?: EnvConfigData;
  readonly data: GiftCardQuestion;
}

export const GiftCardNetwork = {
  giftCardLookup: ({ configType, data }: Lookup): ApiRequest<GiftCardLookup> => ({
    method: NETWORK_METHOD.POST,
    url: `${getGiftCardUrl(configType)}/lookup`,
    data,
  }),
};
