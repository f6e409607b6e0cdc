/*
 * Runs a sign-in with a provider from its fields to an entered account. exchange posts the fields
 * and gives back the account or throws, and it is handed to enterWith as a function, so the
 * request starts when enterWith calls it. What depends on the account comes after that, and a
 * failure on the way lands in one catch, which shows it and ends the loading.
 */
import { fork } from 'typed-redux-saga';
import { clearOrderIntervalAction } from '#/AppModules/OrderManagementModule/OrderResultActions';
import { isMergeAccountEnable } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  otpPhoneNumberAction,
  resetLoginLoadingAction,
  startSocialLoginLoadingAction,
  storeSocialLoginType,
} from '../AuthActions';
import { LOGIN_TYPE } from '../AuthConstants';
import type { SocialLoginFields } from '../AuthModels';
import { AuthNetwork } from '../AuthNetwork';
import { refusalOf } from '../Utils/refusalOf';
import { enterWith } from './enterAccount';
import { makeConsentLookupCall } from './makeConsentLookupCall';

function* exchange(fields: SocialLoginFields) {
  const isMergeAccount = yield* select(isMergeAccountEnable);
  const isOneTap = fields.loginType === LOGIN_TYPE.GOOGLE_ONE_TAP;
  const { makePostOneTapGoogleLogin, makePostSocialLoginCall: byProvider } = AuthNetwork;
  const account = yield* apiCall(isOneTap ? makePostOneTapGoogleLogin : byProvider, {
    ...fields,
    isMergeAccount,
  });
  // An answer without an id counts as a refusal although the call itself did not throw; the throw
  // passes through enterWith's callback.
  if (!account?.id) throw refusalOf(account);
  return account;
}

/** Signs in with what a provider has given. */
export function* makePostSocialLoginCall(fields: SocialLoginFields) {
  try {
    yield* put(startSocialLoginLoadingAction());
    yield* put(clearOrderIntervalAction(true));
    const account = yield* enterWith(() => exchange(fields));
    // No account and no error: leave quietly, with no login type stored and no consent looked up.
    if (!account) return;
    yield* put(storeSocialLoginType(fields.loginType));
    if (account.phone) yield* put(otpPhoneNumberAction(account.phone));
    // The fork doesn't hold up this body, but the saga stays open until the lookup ends, and an
    // error in it is not caught below.
    yield* fork(makeConsentLookupCall, fields.loginType);
  } catch (failure) {
    yield* put(clearOrderIntervalAction(true));
    showFailedPress(failure);
    yield* put(resetLoginLoadingAction());
  }
}
