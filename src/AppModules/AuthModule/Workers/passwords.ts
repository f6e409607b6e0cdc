/*
 * Two workers for a lost password: one asks for the mail, the other sends the new password
 * together with what the mail's link brought. Both treat an answer other than success as a thrown
 * refusal, so that refusals and network errors share one catch and one message. The first reports
 * through the flags of the mail, the second through the reset state, which takes one of three
 * values: success, failed or unanswered.
 */
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isUnanswered } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  resendEmailSuccessAction,
  resetEmailSuccessAction,
  resetErrorAction,
} from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';
import type { forgotPasswordAction, updatePasswordAction } from '../AuthRequestActions';
import { refusalOf } from '../Utils/refusalOf';

const LOGIN = SCREEN_OPTIONS.LOGIN.route_name;
/**
 * Kept apart from Constants.FAILED, so that a screen can offer another try instead of giving up
 * the link.
 */
const UNANSWERED = 'unanswered';

/** Has the mail sent with which a forgotten password is replaced. */
export function* makePostForgotPasswordCall(fields: ReturnType<typeof forgotPasswordAction>) {
  try {
    // Goes to the login screen before the request, so the user doesn't wait for the answer on the
    // form, whichever way it turns out.
    handleNavigation(LOGIN);
    const answer = yield* apiCall(AuthNetwork.makePostForgotPasswordCall, fields);
    // An empty answer is refused as well, since its outcome reads as undefined.
    if (answer?.outcome !== Constants.SUCCESS) throw refusalOf(answer);
    // A repeated mail puts its own flag to false; a first one sets the flag that a mail has gone
    // out.
    yield* put(
      fields.isResendEmail ? resendEmailSuccessAction(false) : resetEmailSuccessAction(true),
    );
    showInfoMessage(LOCALIZATION_STRINGS.FORGOT_PASSWORD_SUCCESS_MSG);
  } catch (failure) {
    showFailedPress(failure);
  }
}

/** Sets the new password that was typed on the page of that mail. */
export function* makePostUpdatePasswordCall(fields: ReturnType<typeof updatePasswordAction>) {
  try {
    const answer = yield* apiCall(AuthNetwork.makePostUpdatePasswordCall, fields);
    if (answer?.outcome !== Constants.SUCCESS) throw refusalOf(answer);
    showInfoMessage(LOCALIZATION_STRINGS.PASSWORD_UPDATED_SUCCESS);
    yield* put(resetErrorAction(Constants.SUCCESS));
    // Somebody who is signed in already stays on the present screen.
    if (!(yield* select(selectHasUserLoggedIn))) handleReplace(LOGIN);
  } catch (failure) {
    showFailedPress(failure);
    // A lost connection says nothing against the link.
    yield* put(resetErrorAction(isUnanswered(failure) ? UNANSWERED : Constants.FAILED));
  }
}
