/*
 * Signs in with address and password. The request runs inside enterWith, which opens the session
 * for the answered account, and the consent lookup then carries the sign-in to its end. An answer
 * without an id is refused in check, before a session can be opened for it. Refusals and lost
 * requests end in failed, which reports them, puts a text on the form and ends the loading state.
 */
import { fork } from 'typed-redux-saga';
import { fbsetUserData } from '#/K3VBaseModule/Analytics/FacebookEvents';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { isApiError, isUnanswered } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  otpPhoneNumberAction,
  postLoginErrorAction,
  resetLoginLoadingAction,
  startLoginLoadingAction,
  storeSocialLoginType,
} from '../AuthActions';
import { LOGIN_TYPE } from '../AuthConstants';
import type { SignInResponse } from '../AuthModels';
import { AuthNetwork } from '../AuthNetwork';
import type { loginAction } from '../AuthRequestActions';
import { refusalOf } from '../Utils/refusalOf';
import { enterWith } from './enterAccount';
import { makeConsentLookupCall } from './makeConsentLookupCall';

/** What the form shows: the server's words, which a lost request has none of. */
const reasonOf = (failure: unknown) =>
  (isApiError(failure) && !isUnanswered(failure) && failure.message) ||
  LOCALIZATION_STRINGS.GENERIC_ERROR_MSG;

function* failed(failure: unknown) {
  reportUnexpected(failure);
  // What is no API error gives an event with neither message nor type; the failure itself goes to
  // reportUnexpected alone.
  const { message, type } = isApiError(failure) ? failure : {};
  trackEvent(SEGMENT_EVENTS.LOGIN_FAILED, { message, type });
  yield* put(postLoginErrorAction(reasonOf(failure)));
  yield* put(resetLoginLoadingAction());
}

const tellAppEvents = ({ email, first_name, last_name, phone }: SignInResponse) =>
  fbsetUserData({ email, firstName: first_name, lastName: last_name, phone });

function* check(fields: ReturnType<typeof loginAction>) {
  const account = yield* apiCall(AuthNetwork.makePostLoginCall, fields);
  if (!account?.id) throw refusalOf(account);
  return account;
}

/** Signs in with address and password. */
export function* makePostLoginCall(fields: ReturnType<typeof loginAction>) {
  try {
    yield* put(startLoginLoadingAction());
    const account = yield* enterWith(() => check(fields));
    // Nothing comes back when somebody signed in another way during the request. The login type,
    // the phone number and the consent lookup are then left alone, as they would mix this account
    // into the other's session.
    if (!account) return;
    yield* put(storeSocialLoginType(LOGIN_TYPE.EMAIL));
    // Stored before the fork, because the profile call later in the sign-in reads this number and
    // hands it to verifyPhone.
    if (account.phone) yield* put(otpPhoneNumberAction(account.phone));
    // Attached: a second press is dropped until all of the sign-in has ended.
    yield* fork(makeConsentLookupCall, 'email');
    // Runs without waiting for the forked lookup to finish. An error thrown in the fork would not
    // reach the catch below, so makeConsentLookupCall has to deal with its own.
    tellAppEvents(account);
  } catch (failure) {
    yield* failed(failure);
  }
}
