import { BASE_API_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { UserProfile } from './ProfileModels';

export const ProfileNetwork = {
  makeGetProfileCall: (): ApiRequest<UserProfile> => ({
    method: NETWORK_METHOD.GET,
    url: `/consumer/profile?app_name=${BASE_API_CONFIG.applicationName}`,
    isAuthRequired: true,
    excludeStoreId: true,
  }),
};
