/*
 * Posts the two requests that are answered with session tokens: one registers a device, the other
 * trades in a refresh token.
 */
import { httpClient } from '#/K3VBaseModule/Network/httpClient';
import type { DeviceRecord } from './deviceRecord';
import type { TokenResponse } from './SessionModels';

/** Sent past the pipeline, which itself waits for these answers. */
export const SessionManagerNetwork = {
  registerPublicSession: (device: DeviceRecord) =>
    httpClient.post('oauth/client', device) as Promise<TokenResponse>,

  // `authorization` becomes the whole header, so the caller must already have put the token type
  // before the token.
  resetRefreshToken: (refreshToken: string, authorization: string) =>
    httpClient.post(
      'oauth/token/refresh',
      { refresh_token: refreshToken },
      { headers: { Authorization: authorization, passport: '1' } },
    ) as Promise<TokenResponse>,
};
