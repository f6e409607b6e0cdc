/*
 * Clears what the code screen has left in the store, then ends quietly after a success or reports
 * the profile as unsaved.
 */
import { accountVerifiedAction, otpPhoneNumberAction } from '#/AppModules/AuthModule/AuthActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  otpLimitExceededAction,
  type resetVerifyOTPValuesAction,
  showHideVerifyOtpAction,
  verifyOtpErrorMsgAction,
} from '../OtpActions';
import { leaveScreen } from './codeScreen';
import { handleUpdateProfileError } from './handleUpdateProfileError';

const GIVEN_UP = 'Phone number verification failed';

/** Closes the code screen. Who gives up lands on his profile, which says why it isn't saved. */
export function* resetVerifyOtpValues({
  type: _type,
  closed,
  close_on_success,
  ...params
}: ReturnType<typeof resetVerifyOTPValuesAction>) {
  leaveScreen('otp_screen_modal');
  trackEvent(SEGMENT_EVENTS.OTP_SCREEN_CLOSED);
  yield* put(showHideVerifyOtpAction(false, undefined, null));
  yield* put(otpLimitExceededAction(false));
  yield* put(verifyOtpErrorMsgAction(null));
  // The phone number held for the code is dropped only if the action says closed.
  if (closed) yield* put(otpPhoneNumberAction(null));
  yield* put(accountVerifiedAction(null));
  // After a success nothing is left to report. Otherwise params, the action without its type and
  // both flags, goes on as the details that weren't saved.
  if (close_on_success) return;
  yield* handleUpdateProfileError(GIVEN_UP, params);
}
