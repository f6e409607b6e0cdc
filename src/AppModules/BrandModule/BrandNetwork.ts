/*
 * Describes the two requests for brand data without sending them; the response type travels with
 * each description. Both work signed out, as neither asks for authorisation.
 */
import { apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { BrandDetails, BrandRow } from './BrandModels';

export const BrandHomeNetwork = {
  getAllBrandsListCall: (): ApiRequest<{ readonly data?: readonly BrandRow[] }> => ({
    method: NETWORK_METHOD.GET,
    url: '/brands/list',
    isAuthRequired: false,
  }),

  makeGetBrandDetailsCall: ({
    brandName,
  }: {
    readonly brandName: string;
  }): ApiRequest<{ readonly data?: BrandDetails }> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/brand/details', { brand: brandName }),
    isAuthRequired: false,
  }),
};
