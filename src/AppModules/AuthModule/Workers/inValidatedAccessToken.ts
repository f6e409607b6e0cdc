import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { AuthNetwork } from '../AuthNetwork';

export default function* inValidatedAccessToken({ accessToken }: { accessToken?: string | null }) {
  const authorization = accessToken?.trim();
  if (!authorization) return;
  try {
    yield* apiCall(AuthNetwork.makePostLogoutCall, authorization);
  } catch {
    // The user is signed out either way; the token ends by itself.
  }
}
