/*
 * Builds the request that exchanges a payer's token for a session. The token goes in the body and
 * the takeaway in a header, and no sign-in is required, as he has none yet.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { TokenResponse } from '#/K3VBaseModule/Session/SessionModels';
import type { VerifiedUser } from './VerifiedUserReducer';

export const VerifiedUserNetwork = {
  makeGetVerifiedUserCall: ({
    token,
    storeID,
  }: Pick<VerifiedUser, 'token' | 'storeID'>): ApiRequest<TokenResponse> => ({
    method: 'POST',
    url: apiUrl('/consumer/verified/user', APP),
    data: { token },
    isAuthRequired: false,
    config: { headers: { store: storeID } },
  }),
};
