/*
 * Runs a provider's own sign-in on the device and forks makePostSocialLoginCall with the token or
 * code that comes back. Google and Facebook raise the loading state before they ask. Cancelling
 * shows the user no message.
 */
import { call, fork } from 'typed-redux-saga';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { YV_LOG_TYPE } from '#/K3VBaseModule/Logs/LogConstants';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { put } from '#/K3VBaseModule/Store/effects';
import { textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { socialSignIn } from '#/platform/services/socialSignIn';
import {
  isCancelled,
  SIGN_IN_CODE,
  SignInFailure,
} from '#/platform/services/socialSignIn/SignInFailure';
import {
  resetLoginLoadingAction,
  startSocialLoginLoadingAction,
  stopSocialLoginLoadingAction,
} from '../../AuthActions';
import { LOGIN_TYPE } from '../../AuthConstants';
import { makePostSocialLoginCall } from '../../Workers/makePostSocialLoginCall';
import { updateSocialLoginFailApiCall } from '../../Workers/updateSocialLoginFailApiCall';
import {
  FACEBOOK_PERMISSIONS,
  GOOGLE_SIGN_IN_SCOPES,
  PROD_MICROSOFT_AUTH_CONFIGS,
} from '../SocialConstants';

const { apple, google, facebook, microsoft } = socialSignIn;

/**
 * The report is forked, so loading is reset without waiting for it. The fork stays attached, so
 * the saga that called this one ends only after the report has.
 */
function* endFailedSignIn(failure: unknown) {
  yield* fork(updateSocialLoginFailApiCall, {
    type: YV_LOG_TYPE.SOCIAL_LOGIN_FAILURE,
    error: failure,
  });
  yield* put(resetLoginLoadingAction());
}

const sayFailed = (failure: unknown) =>
  isCancelled(failure) || showFailedPress(LOCALIZATION_STRINGS.LOGIN_FAILED);

/**
 * Google's failures can carry a reason worth showing: a failure with the message "no network"
 * reads "Sign-in cancelled: no network". A message that merely repeats the FAILED code gives way
 * to the general one.
 */
function sayGoogleFailed(failure: unknown) {
  if (isCancelled(failure)) return;
  // Without words of its own, or with some that are for us.
  if (!(failure instanceof SignInFailure) || failure.message === SIGN_IN_CODE.FAILED)
    return void sayFailed(failure);
  const { code, message } = failure;
  // Here the code itself is the text shown, without the message.
  if (code === SIGN_IN_CODE.IN_PROGRESS) showFailedPress(code);
  else showFailedPress(`${LOCALIZATION_STRINGS.LOGIN_CANCELLED}: ${message}`);
}

/**
 * A check that rejects counts as a no, so the caller can ask outside its try block.
 */
const hasPlayServices = () => google.hasPlayServices().catch(() => false);

export function* handleGoogleLogin() {
  if (!(yield* call(hasPlayServices))) {
    showFailedPress(SIGN_IN_CODE.PLAY_SERVICES_NOT_AVAILABLE);
    yield* put(resetLoginLoadingAction());
    return;
  }
  try {
    yield* put(startSocialLoginLoadingAction());
    const token = yield* call(google.signIn, Object.values(GOOGLE_SIGN_IN_SCOPES));
    // An empty token goes on as false. Errors inside the fork are not caught by this try, so the
    // catch below deals with the provider's part alone.
    yield* fork(makePostSocialLoginCall, { loginType: LOGIN_TYPE.GOOGLE, token: token || false });
  } catch (failure) {
    sayGoogleFailed(failure);
    yield* endFailedSignIn(failure);
  }
}

export function* handleFacebookLogin() {
  try {
    yield* put(startSocialLoginLoadingAction());
    const token = yield* call(facebook.logIn, FACEBOOK_PERMISSIONS);
    yield* fork(makePostSocialLoginCall, { loginType: LOGIN_TYPE.FACEBOOK, token: token || false });
  } catch (failure) {
    if (isCancelled(failure)) {
      // Cancelling sends no failure report; only the loading state is ended.
      yield* put(stopSocialLoginLoadingAction());
      return;
    }
    sayFailed(failure);
    yield* endFailedSignIn(failure);
  }
}

export function* handleAppleLogin() {
  if (!apple.isSupported) return;
  try {
    const account = yield* call(apple.request);
    const isAuthorized = yield* call(apple.isAuthorized, account.userId);
    // The code alone is not enough: the account must also still be authorized. Either one lacking
    // ends the sign-in with a message and no request.
    if (!account.authorizationCode || !isAuthorized) {
      showFailedPress(LOCALIZATION_STRINGS.LOGIN_FAILED);
      return;
    }
    yield* fork(makePostSocialLoginCall, {
      loginType: LOGIN_TYPE.APPLE,
      token: account.authorizationCode,
      first_name: textOrNothing(account.givenName),
      last_name: textOrNothing(account.familyName),
    });
  } catch (failure) {
    sayFailed(failure);
    yield* endFailedSignIn(failure);
  }
}

export function* handleMicrosoftLogin() {
  const { scopes, additionalParameters } = PROD_MICROSOFT_AUTH_CONFIGS;
  try {
    const token = yield* call(microsoft.signIn, scopes, additionalParameters.prompt);
    yield* fork(makePostSocialLoginCall, {
      loginType: LOGIN_TYPE.MICROSOFT,
      token: token || false,
    });
  } catch (failure) {
    sayFailed(failure);
  }
}
