import { delay } from 'typed-redux-saga';
import { initiateReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import {
  getCurrentPageFromNavigation,
  handleGoBack,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put } from '#/K3VBaseModule/Store/effects';
import { type SendOtpParams, showHideVerifyOtpAction } from '../OtpActions';

/** The screen that asked may be closing. */
const OPENS_AFTER_MS = 100;

/** Has a code sent, once a person is known to ask, and opens the screen to type it in. */
export function* askForCode(send: SendOtpParams, params: ParamsOf<'otp_screen_modal'>) {
  yield* beside(function* openCodeScreen() {
    yield* delay(OPENS_AFTER_MS);
    handleNavigation('otp_screen_modal', params);
  });
  // An earlier one says nothing about this number.
  yield* put(showHideVerifyOtpAction(false, send.isUpdateProfile ?? false));
  yield* put(initiateReCaptchaToken('SENTOTP', { ...send }));
}

/** Goes back from this screen only: an answer may come when the user has long gone on. */
export function leaveScreen(name: 'otp_screen_modal' | 'merge_account_modal') {
  if (getCurrentPageFromNavigation() === name) handleGoBack();
}
