import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { BrandRow } from './BrandModels';

export const BrandHomeNetwork = {
  getAllBrandsListCall: (): ApiRequest<{ readonly data?: readonly BrandRow[] }> => ({
    method: NETWORK_METHOD.GET,
    url: '/brands/list',
    isAuthRequired: false,
  }),
};
