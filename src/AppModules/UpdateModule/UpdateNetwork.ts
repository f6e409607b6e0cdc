/*
 * Describes the GET request for the published versions, with product and platform filled into the
 * path. The saga hands makeGetAppVersion over uncalled, and the request is marked as needing
 * neither a login nor a store id.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { AppVersionAnswer } from './UpdateModels';

const { product_id, platform_id } = BASE_PRODUCT_CONFIG;

export const AppUpdate = {
  makeGetAppVersion: (): ApiRequest<AppVersionAnswer> => ({
    method: 'GET',
    url: apiUrl('/lookup/product/{product_id}/platform/{platform_id}/version', {
      product_id,
      platform_id,
      ...APP,
    }),
    isAuthRequired: false,
    ignoreLog: true,
    excludeStoreId: true,
  }),
};
