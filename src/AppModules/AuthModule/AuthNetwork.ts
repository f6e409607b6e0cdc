import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';

export const AuthNetwork = {
  /** The session is gone from the device by then, so its token comes with the call. */
  makePostLogoutCall: (authorization: string): ApiRequest => ({
    method: 'POST',
    url: '/consumer/logout',
    isAuthRequired: false,
    isAccessTokenRequired: false,
    config: { headers: { Authorization: authorization, passport: '1' } },
  }),
};
