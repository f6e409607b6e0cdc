import { addLocalAddressToUser } from '#/AppModules/AddressModule/Workers/addLocalAddressToUser';
import { syncFirstTimeAppOpenOrUserLogin } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { postReferral } from '#/AppModules/ProfileModule/Workers/postReferral';
import { setUserId } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isBannedCustomer } from '#/K3VBaseModule/Network/ApiErrors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectHasUserLoggedIn,
  selectPrevRouteURLData,
  selectSignIn,
  selectUserResponseWithoutConsent,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { watchDeparture } from '#/K3VBaseModule/Session/userChange';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { accountVerifiedAction, consentIdAction, resetLoginLoadingAction } from '../AuthActions';
import { showTerms } from '../Utils/terms';
import { analyticsLog } from './analyticsLog';
import { cancelOneTapPrompt } from './cancelOneTapPrompt';
import { dropSession } from './dropSession';
import { fetchConsentId, makeConsentIDLookupCall } from './fetchConsentId';
import { makeGetProfileCall } from './makeGetProfileCall';

function* logSignIn(method: string) {
  const account = yield* select(selectUserResponseWithoutConsent);
  yield* analyticsLog(Constants.SUCCESS, account ?? {}, method);
}

/** The terms were agreed to: the rest of the sign-in. */
function* complete(method: string, isFromSignUp: boolean) {
  const account = yield* select(selectUserResponseWithoutConsent);
  yield* put(accountVerifiedAction(account?.account_verified ?? null));
  yield* addLocalAddressToUser();
  yield* makeGetProfileCall();
  if (!(yield* select(selectHasUserLoggedIn))) {
    // The user has been told why.
    yield* dropSession();
    return;
  }
  yield* put(syncFirstTimeAppOpenOrUserLogin());
  const { consentId } = (yield* select()).authState;
  if (consentId) setUserId(consentId);
  if (!isFromSignUp) yield* logSignIn(method);
  yield* postReferral(yield* select(selectBasketID), isFromSignUp);
}

/** Without an account at hand, as after a refused session, there is nobody to ask. */
function* askForConsent(isFromSignUp: boolean, prevRouteURLName?: string) {
  if ((yield* select(selectSignIn)) === 'nobody') return;
  showTerms({ isFromSignUp, prevRouteURLName });
}

function* endWaiting() {
  yield* cancelOneTapPrompt();
  yield* put(resetLoginLoadingAction());
}

/** Ends a sign-in: with a consent to the terms on record it is completed, else they are shown. */
export function* makeConsentLookupCall(method = 'email', isFromSignUp = false) {
  try {
    const consentId = yield* fetchConsentId();
    if (consentId) {
      yield* put(consentIdAction(consentId));
      yield* complete(method, isFromSignUp);
    } else {
      yield* logSignIn(method);
      yield* askForConsent(isFromSignUp);
    }
  } catch (failure) {
    const { prevRouteURLName } = yield* select(selectPrevRouteURLData);
    // The terms can be agreed to (again) in both other cases; a banned customer may not come in.
    if (isBannedCustomer(failure) || (yield* select(selectHasUserLoggedIn)))
      showFailedPress(failure);
    else yield* askForConsent(isFromSignUp, prevRouteURLName);
    reportUnexpected(failure);
  }
  yield* endWaiting();
}

/** Whoever has agreed this moment is let in, whether or not his consent can be looked up already. */
export function* enterAfterConsent(isFromSignUp: boolean) {
  const hasUserGone = watchDeparture();
  yield* makeConsentIDLookupCall();
  if (!hasUserGone()) yield* complete('email', isFromSignUp);
  yield* endWaiting();
}
