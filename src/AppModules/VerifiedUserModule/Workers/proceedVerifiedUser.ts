/*
 * Exchanges a payer's token for a session and then loads his account. An exchange that answers
 * true or false ends the matter, while one that throws is tried again after a wait, up to three
 * attempts in all. Only true leads on to the profile and the consent lookup.
 */
import { delay, fork } from 'typed-redux-saga';
import { dropSession } from '#/AppModules/AuthModule/Workers/dropSession';
import { makeConsentIDLookupCall } from '#/AppModules/AuthModule/Workers/fetchConsentId';
import { makeGetProfileCall } from '#/AppModules/AuthModule/Workers/makeGetProfileCall';
import { VERIFIED_USER_DELAY } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectSignIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { setUserProfileAction } from '#/K3VBaseModule/Session/SessionActions';
import { selectIsSessionOfUser } from '#/K3VBaseModule/Session/SessionSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { VerifiedUserNetwork } from '../VerifiedUserNetwork';
import type { VerifiedUser } from '../VerifiedUserReducer';

const ATTEMPTS = 3;

/** Answers whether there is a session now. */
function* exchangeToken(user: VerifiedUser) {
  // Whoever has signed in himself since he paid keeps his account.
  if (yield* select(selectIsSessionOfUser)) return false;
  // The user stays where he is.
  yield* put(redirectRouteAction('', { isFromVerifiedUser: true }));
  const answer = yield* apiCall(VerifiedUserNetwork.makeGetVerifiedUserCall, user);
  // No answer at all ends it without a retry, whereas an answer that lacks its data throws and is
  // tried again.
  if (!answer) return false;
  if (!answer.data) throw unreadableAnswer();
  // Asked a second time because he may have signed in during the call, and the payer's session
  // mustn't replace his own.
  if (yield* select(selectIsSessionOfUser)) return false;
  yield* put(setUserProfileAction(answer.data));
  return true;
}

function* exchangeWithRetries(user: VerifiedUser) {
  // The loop ends only by a return, on a result or on the third failure, so there are at most two
  // waits.
  for (let attempt = 1; ; attempt++) {
    try {
      // Delegated inside the try, so that a throw from the exchange lands in the catch below.
      return yield* exchangeToken(user);
    } catch (failure) {
      reportUnexpected(failure);
      // Each failure is reported above, but the event is tracked once, when no attempt is left.
      if (attempt === ATTEMPTS) {
        const { storeID, orderId, userData } = user;
        trackEvent(SEGMENT_EVENTS.VERIFIED_USER_FAILED, {
          data: JSON.stringify({ storeID, orderId, userData }),
          error: JSON.stringify(failure),
        });
        return false;
      }
    }
    yield* delay(VERIFIED_USER_DELAY);
  }
}

function* loadAccount() {
  yield* makeGetProfileCall();
  // If the profile call leaves nobody signed in, the session just stored is dropped again.
  if ((yield* select(selectSignIn)) === 'nobody') yield* dropSession();
}

/** Signs in whoever has proved who he is by paying with the wallet of his phone. */
export function* proceedVerifiedUser(user: VerifiedUser) {
  if (!(yield* exchangeWithRetries(user))) return;
  // Forked so that neither lookup waits for the other; both stay attached, so this worker ends
  // only when they have.
  yield* fork(loadAccount);
  yield* fork(makeConsentIDLookupCall);
}
