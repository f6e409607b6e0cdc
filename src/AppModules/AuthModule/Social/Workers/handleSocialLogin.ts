/*
 * Picks the saga that serves the kind of sign-in in the action. The forks are attached, and so are
 * those that the provider sagas make, so this saga also outlasts the request to the back end; a
 * spawn would let it end early.
 */
import { fork } from 'typed-redux-saga';
import { LOGIN_TYPE } from '../../AuthConstants';
import type { handleSocialLoginAction } from '../../AuthRequestActions';
import { makePostSocialLoginCall } from '../../Workers/makePostSocialLoginCall';
import {
  handleAppleLogin,
  handleFacebookLogin,
  handleGoogleLogin,
  handleMicrosoftLogin,
} from './byProvider';

/** Lasts until the sign-in that it starts has ended, so a second press meanwhile does nothing. */
export function* handleSocialLogin({
  loginType,
  token,
}: ReturnType<typeof handleSocialLoginAction>) {
  switch (loginType) {
    case LOGIN_TYPE.GOOGLE:
      yield* fork(handleGoogleLogin);
      break;
    case LOGIN_TYPE.FACEBOOK:
      yield* fork(handleFacebookLogin);
      break;
    case LOGIN_TYPE.APPLE:
      yield* fork(handleAppleLogin);
      break;
    case LOGIN_TYPE.MICROSOFT:
      yield* fork(handleMicrosoftLogin);
      break;
    // The token has come with the action, so no provider is asked.
    case LOGIN_TYPE.GOOGLE_ONE_TAP:
      yield* fork(makePostSocialLoginCall, { loginType, token });
      break;
    // Nothing is started for this kind.
    case LOGIN_TYPE.EMAIL:
  }
}
