import { groupClosings } from '#/AppModules/BasketModule/Workers/closeLeftGroups';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { invalidateAccessTokenAction } from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';

export function* inValidatedAccessToken({
  accessToken,
}: ReturnType<typeof invalidateAccessTokenAction>) {
  const authorization = accessToken?.trim();
  if (!authorization) return;
  // The group that he leaves behind is closed in his name.
  yield* groupClosings.ended();
  try {
    yield* apiCall(AuthNetwork.makePostLogoutCall, authorization);
  } catch (failure) {
    // The user is signed out either way; the token ends by itself.
    reportUnexpected(failure);
  }
}
