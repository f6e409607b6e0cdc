import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { storeSocialLoginType } from '../../AuthActions';
import { AuthNetwork } from '../../AuthNetwork';
import type { verifyAuthLoginLinkAction } from '../../AuthRequestActions';
import { followLink } from './followLink';

/** Whether this device still waits for that link: another may have been asked for, or opened here. */
function* isAwaited(token: string) {
  const state = yield* select();
  const { magicLinkToken, magicLinkExpiryDetails } = state.authState;
  return magicLinkToken === token && magicLinkExpiryDetails && !selectHasUserLoggedIn(state);
}

/** Signs in once the link was opened, on whatever device. Until then it is silent: it is asked again. */
export function* makeVerifyLoginLinkCall({
  payload,
}: ReturnType<typeof verifyAuthLoginLinkAction>) {
  try {
    const answer = yield* apiCall(AuthNetwork.makeVerifyLoginLinkCall, payload);
    if (!answer || 'error' in answer || !(yield* isAwaited(payload.token))) return;
    yield* put(storeSocialLoginType(null));
    yield* followLink(answer);
  } catch (failure) {
    reportUnexpected(failure);
  }
}
