import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { UserProfile } from './ProfileModels';

export const ProfileNetwork = {
  makeGetProfileCall: (): ApiRequest<UserProfile> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/profile', APP),
    isAuthRequired: true,
    excludeStoreId: true,
  }),
};
