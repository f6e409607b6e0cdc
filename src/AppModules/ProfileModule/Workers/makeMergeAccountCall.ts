import { delay, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { getAddressAction } from '#/AppModules/AddressModule/AddressActions';
import { profileSuccessWithoutConsentAction } from '#/AppModules/AuthModule/AuthActions';
import type { SignInResponse } from '#/AppModules/AuthModule/AuthModels';
import { AuthNetwork } from '#/AppModules/AuthModule/AuthNetwork';
import {
  convertProfileResponseToAnalytics,
  logLoginAnalytics,
} from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { logLogoutAnalytics } from '#/K3VBaseModule/Analytics/UserAttributes';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { UserGoneError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectOtpPhoneNumber,
  selectUserResponseWithoutConsent,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside, besideLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isOff } from '#/K3VBaseModule/Utils/Guards';
import {
  mergeAccountInitiatedAction,
  onClickMergeCancelButton,
  updateProfileIdOnMergeAction,
} from '../OtpActions';
import type { MergeAnswer } from '../ProfileModels';
import { ProfileNetwork } from '../ProfileNetwork';
import {
  selectAssociatedAccounts,
  selectEncodedAccount,
  selectUserProfile,
} from '../ProfileSelectors';
import { leaveScreen } from './codeScreen';
import { makeGetProfileCall } from './makeGetProfileCall';

/** The analytics services take a merge for a sign-out; they need time until the next sign-in. */
const BETWEEN_ACCOUNTS_MS = 3000;

/** The sign-in as it was answered; after a restart, as much as is still known of it. */
function selectSignIn(state: RootState): SignInResponse {
  const { tokenType, access_expires_in, refresh_expires_in } = state.userSessionState;
  return {
    ...selectUserProfile(state),
    token_type: tokenType,
    access_expires_in,
    refresh_expires_in,
    ...selectUserResponseWithoutConsent(state),
  };
}

function* logMergeAccountEvents(signIn: SignInResponse, id: LooseNumber | undefined) {
  const countryIso = yield* select(selectCountryIso);
  const properties = convertProfileResponseToAnalytics(signIn, countryIso);
  trackEvent(SEGMENT_EVENTS.DELETE_ACCOUNT, properties);
  logLogoutAnalytics('manual', signIn, countryIso);
  yield* delay(BETWEEN_ACCOUNTS_MS);
  const { access_token: _access, refresh_token: _refresh, ...told } = signIn;
  logLoginAnalytics({ ...signIn, id }, countryIso, SEGMENT_EVENTS.SIGN_UP_SUCCESS, {
    ...told,
    id,
    user_id: id,
  });
  trackEvent(SEGMENT_EVENTS.UPDATED_PROFILE_DETAILS, { ...properties, user_id: id });
}

/** The account that is left takes the details of the one that the user has seen. */
function* makeUpdateProfileCallAfterMerge() {
  const { email, phone, first_name, last_name } = (yield* select(selectUserProfile)) ?? {};
  const isLoginWithEmailEnable = yield* select(selectIsLoginWithEmailEnabled);
  try {
    yield* apiCall(ProfileNetwork.makeUpdateProfileCall, {
      action: { email, phone, first_name, last_name },
      isLoginWithEmailEnable,
    });
  } catch (failure) {
    showFailedPress(failure);
  }
}

/** Whether no other account is left: its owner would have to sign up anew. */
function* areOthersGone() {
  const accounts = (yield* select(selectAssociatedAccounts)) ?? [];
  for (const email_id of accounts) {
    const answer = yield* apiCall(AuthNetwork.makeGetEmailLookUpCall, { email_id });
    if (answer?.outcome !== Constants.SUCCESS || !isOff(answer.existing)) return false;
  }
  return accounts.length > 0;
}

/**
 * Answers nothing when the accounts are merged, but the answer that told so is lost: no further request
 * can merge them.
 */
function* sendMerge(): SagaGenerator<MergeAnswer | undefined> {
  try {
    const answer = yield* apiCall(ProfileNetwork.makeMergeAccount, {
      phone: yield* select(selectOtpPhoneNumber),
      associated_accounts: yield* select(selectEncodedAccount),
    });
    if (answer?.outcome === Constants.SUCCESS) return answer;
    throw unreadableAnswer();
  } catch (failure) {
    if (failure instanceof UserGoneError || !(yield* areOthersGone())) throw failure;
    return undefined;
  }
}

/** From here on the user is signed in to the merged account. */
function* switchAccount({ customer_id: id, access_token, refresh_token }: MergeAnswer) {
  yield* put(updateProfileIdOnMergeAction({ id }));
  const signIn = { ...(yield* select(selectSignIn)), access_token, refresh_token };
  yield* beside(logMergeAccountEvents, signIn, id);
  yield* put(profileSuccessWithoutConsentAction(signIn));
  yield* besideLate(
    () => import('#/AppModules/AuthModule/Workers/fetchConsentId'),
    'makeConsentIDLookupCall',
  );
}

function* merge() {
  const answer = yield* sendMerge();
  if (answer) yield* switchAccount(answer);
  yield* makeUpdateProfileCallAfterMerge();
  if (!answer) yield* makeGetProfileCall();
  // The checkout offers those of the other accounts too.
  yield* put(getAddressAction());
  showInfoMessage(LOCALIZATION_STRINGS.MERGE_ACCOUNT_SUCCESS_MESSAGE);
  leaveScreen('merge_account_modal');
  yield* put(onClickMergeCancelButton());
}

/**
 * Makes one account of all that share the number which the user has just proved. After a failure the
 * page stays open and can try again.
 */
export function* makeMergeAccountCall() {
  yield* put(mergeAccountInitiatedAction(true));
  try {
    yield* merge();
  } catch (failure) {
    reportUnexpected(failure);
    const failed = LOCALIZATION_STRINGS.MERGE_ACCOUNT_FAILED_MESSAGE;
    showFailedPress(failure instanceof UserGoneError ? failure : failed);
  }
  yield* put(mergeAccountInitiatedAction(false));
}
