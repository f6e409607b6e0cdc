import { BASE_API_CONFIG, BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { AppVersionAnswer } from './UpdateActions';

const { product_id, platform_id } = BASE_PRODUCT_CONFIG;

export const AppUpdate = {
  makeGetAppVersion: (): ApiRequest<AppVersionAnswer> => ({
    method: 'GET',
    url: `/lookup/product/${product_id}/platform/${platform_id}/version?app_name=${BASE_API_CONFIG.applicationName}`,
    isAuthRequired: false,
    ignoreLog: true,
    excludeStoreId: true,
  }),
};
