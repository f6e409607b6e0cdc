import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { getCategoryJsonUrl } from '#/K3VBaseModule/Utils/Platform';

export const MenuNetwork = {
  getcategoryMetaTagsForNative: (): ApiRequest<ServerRecord> => ({
    method: NETWORK_METHOD.GET,
    url: getCategoryJsonUrl(),
    isAccessTokenRequired: false,
  }),
};
