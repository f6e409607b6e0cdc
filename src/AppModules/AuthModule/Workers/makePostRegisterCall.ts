/*
 * Makes an account from the sign-up form, opens its session and hands the ticked boxes to
 * makeBulkUpdateConsentCall, which records them and completes the sign-in. That saga handles its
 * own failures, so a refused consent does not count as a failed registration: the account exists,
 * and success is logged. The catch here is for what goes wrong around it, above all a refused
 * registration.
 */
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  otpPhoneNumberAction,
  resetLoginLoadingAction,
  setRegisterError,
  startSignUpLoadingAction,
  storeSocialLoginType,
} from '../AuthActions';
import { LOGIN_TYPE } from '../AuthConstants';
import type { SignUpFields } from '../AuthModels';
import { AuthNetwork } from '../AuthNetwork';
import type { registerAction } from '../AuthRequestActions';
import { refusalOf } from '../Utils/refusalOf';
import { analyticsLog } from './analyticsLog';
import { enterWith } from './enterAccount';
import { makeBulkUpdateConsentCall } from './makeBulkUpdateConsentCall';

const METHOD = 'email';

/** Events carry no password. */
const reported = ({ email, phone, first_name, last_name, ...fields }: SignUpFields) => ({
  email,
  phone,
  first_name,
  last_name,
  smsChecked: fields.smsChecked,
  emailChecked: fields.emailChecked,
  notificationChecked: fields.notificationChecked,
});

function* register(fields: SignUpFields) {
  // Renamed, because the saga exported below has the same name as the network call.
  const { makeV3PostRegisterCall, makePostRegisterCall: withPassword } = AuthNetwork;
  const isByLink = yield* select(selectIsLoginWithEmailEnabled);
  const account = yield* apiCall(isByLink ? makeV3PostRegisterCall : withPassword, fields);
  // Thrown inside enterWith, so no session is opened for an answer without an account id.
  if (!account?.id) throw refusalOf(account);
  return account;
}

/** Makes an account, and signs in with it once its consents are on record. */
export function* makePostRegisterCall(fields: ReturnType<typeof registerAction>) {
  try {
    yield* put(startSignUpLoadingAction());
    // Read before the request, so the consents go to the store that was selected when the form was
    // sent.
    const storeId = yield* select(selectStoreId);
    const account = yield* enterWith(() => register(fields));
    // Somebody else's session was opened during the request: it stays, and neither consents nor an
    // event are recorded from here.
    if (!account) return;
    yield* put(storeSocialLoginType(LOGIN_TYPE.EMAIL));
    // The number comes from the form and not from the answer, so it is there for the phone check
    // whatever the back end returns.
    yield* put(otpPhoneNumberAction(fields.phone));
    // The form's fields come first, so the three values below them win over any of the same name.
    // With isFromSignUp set, the end of the sign-in logs no event of its own, as the registration
    // is logged here.
    yield* makeBulkUpdateConsentCall({
      ...fields,
      profileID: account.id,
      storeId,
      isFromSignUp: true,
    });
    yield* analyticsLog(Constants.SUCCESS, { ...reported(fields), id: account.id }, METHOD);
  } catch (failure) {
    showFailedPress(failure);
    yield* put(setRegisterError(true));
    yield* put(resetLoginLoadingAction());
    yield* analyticsLog(Constants.FAILED, reported(fields), METHOD);
  }
}
