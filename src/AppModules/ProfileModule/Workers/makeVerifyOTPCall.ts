/*
 * Checks a one-time code and carries on with whatever waited for the number. After an accepted
 * code the worker clears the code state, stores the verification, and either dispatches the held
 * profile update or reads the profile afresh. It then offers a merge if other accounts share the
 * number, or else leads back to the order. One catch covers all these steps, so a failure in a
 * later one also ends as an error text on the code screen.
 */
import { accountVerifiedAction } from '#/AppModules/AuthModule/AuthActions';
import { basketLoaderAction } from '#/AppModules/BasketModule/BasketActions';
import { selectOrderHistoryList } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { BUSINESS_CRITICAL_EXCEPTIONAL_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logNonFatalEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { isMergeAccountEnable } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isApiError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { ERROR_CODE } from '#/K3VBaseModule/Network/NetworkConstants';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { decompressApiResponse } from '#/K3VBaseModule/Utils/decompressApiResponse';
import {
  duplicatePhoneNumberAction,
  otpLimitExceededAction,
  resetVerifyOTPValuesAction,
  setDuplicateAccounts,
  type verifyOtpAction,
  verifyOtpErrorMsgAction,
} from '../OtpActions';
import { updateProfileAction } from '../ProfileActions';
import type { VerifiedNumber } from '../ProfileModels';
import { ProfileNetwork } from '../ProfileNetwork';
import { selectIsPBLProfileUpdate, selectUserProfile } from '../ProfileSelectors';
import { textOfFailure } from './handleUpdateProfileError';
import { makeGetProfileCall } from './makeGetProfileCall';
import { otpVerifyRedirection } from './otpVerifyRedirection';
import { resetVerifyOtpValues } from './resetVerifyOtpValues';

type Proof = ReturnType<typeof verifyOtpAction>;

/**
 * Anything but a list counts as no accounts, and entries that are not strings are dropped: ['a',
 * 3, null] gives ['a'].
 */
const accountsIn = (packed: VerifiedNumber['associated_accounts']): readonly string[] => {
  const list = decompressApiResponse(packed);
  return Array.isArray(list) ? list.filter((account) => typeof account === 'string') : [];
};

/** Sends the update that waited for this number; answers whether there was one. */
function* saveHeldUpdate({ phone: proved, isUpdateProfile }: Proof) {
  const unsaved = yield* select((state) => state.profileState.unsavedProfile);
  // The number must match exactly. A held update for another number stays held, and the caller
  // then reads the profile instead.
  if (unsaved?.state !== 'AWAITING_CODE' || unsaved.details.phone !== proved) return false;
  const isFromPayByLink = yield* select(selectIsPBLProfileUpdate);
  const { email = '', phone = '', first_name = '', last_name = '', country_code } = unsaved.details;
  // The spread lets params and country_code be set on top of what the action creator returns.
  yield* put({
    ...updateProfileAction(email, phone, first_name, last_name, isUpdateProfile, isFromPayByLink),
    // Should it fail, the form still leads back to the order.
    params: { isUpdateProfile, isFromPayByLink },
    country_code,
  });
  // True means the update was dispatched, not that it has been saved.
  return true;
}

function* offerMerge(accounts: readonly string[], packed: string, isUpdateProfile: boolean) {
  yield* put(setDuplicateAccounts(accounts, packed));
  handleNavigation('merge_account_modal', { isUpdateProfile });
  trackEvent(SEGMENT_EVENTS.MERGE_ASSOCIATED_ACCOUNTS_LIST, {
    associatedAccounts: accounts,
    isUpdateProfile,
  });
}

function* followProved(proof: Proof, answer: VerifiedNumber) {
  const { isUpdateProfile = false } = proof;
  const canMerge = yield* select(isMergeAccountEnable);
  const hasOrdered = (yield* select(selectOrderHistoryList)).length > 0;
  // Without packed accounts this is an empty string, which leaves the basket loader alone both
  // here and at the end.
  const packed = answer.associated_accounts ?? '';
  const accounts = accountsIn(packed);

  yield* put(duplicatePhoneNumberAction(false));
  if (packed) yield* put(basketLoaderAction(true));
  yield* resetVerifyOtpValues(resetVerifyOTPValuesAction(false, { close_on_success: true }));
  yield* put(accountVerifiedAction(answer));
  // What is saved is read by its own worker.
  const isSaving = yield* saveHeldUpdate(proof);
  // While an update is being saved, the stored profile is enough for the id that the check below
  // needs.
  const profile = isSaving ? yield* select(selectUserProfile) : yield* makeGetProfileCall();
  // A merge needs a known profile, the feature switched on, no past orders and at least one other
  // account. With two accounts found but one order in the history, the user is redirected instead.
  if (profile?.id && canMerge && !hasOrdered && accounts.length > 0)
    yield* offerMerge(accounts, packed, isUpdateProfile);
  else yield* otpVerifyRedirection({ isUpdateProfile });
  if (packed) yield* put(basketLoaderAction(false));
}

/** Checks a typed code. What is wrong with it stands on the code screen, which stays open. */
export function* makeVerifyOTPCall(proof: Proof) {
  try {
    const answer = yield* apiCall(ProfileNetwork.makeVerifyOTPCall, proof);
    // The packed accounts are what a merge needs, so they go nowhere else.
    const { associated_accounts: _packed, ...response } = answer ?? {};
    const isFromPayByLink = yield* select(selectIsPBLProfileUpdate);
    trackEvent(SEGMENT_EVENTS.OTP_VERIFIED, { response, isFromPayByLink });
    // The answer's own fields are spread over the default error, so its message or code, if it has
    // one, reaches the catch. A missing answer leaves the default as it is.
    if (answer?.outcome !== Constants.SUCCESS) throw { ...unreadableAnswer(), ...answer };
    yield* followProved(proof, answer);
  } catch (failure) {
    reportUnexpected(failure);
    if (isApiError(failure) && failure.code === ERROR_CODE.OTP_ATTEMPTS_FAILURE) {
      logNonFatalEvent(undefined, BUSINESS_CRITICAL_EXCEPTIONAL_EVENTS.PHONE_NO_VALIDATION_EXPIRED);
      yield* put(otpLimitExceededAction(true));
    }
    yield* put(verifyOtpErrorMsgAction(textOfFailure(failure)));
    // followProved may have failed between raising the loader and lowering it, so it is lowered
    // here in any case.
    yield* put(basketLoaderAction(false));
  }
}
