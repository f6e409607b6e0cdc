import { late } from '#/K3VBaseModule/Store/late';
import { every, latest, leading } from '#/K3VBaseModule/Store/policies';
import { PROFILE_TYPE } from './ProfileActions';

export const profileWorkers = late(() => import('./ProfileWorkers'));
export const loyaltyWorkers = late(() => import('./Workers/fetchLoyaltyPoints'));

export function* ProfileSaga() {
  const T = PROFILE_TYPE;
  yield* latest(T.GET_PROFILE, profileWorkers('getProfile'), 'background');
  yield* every(T.UPDATE_CONSENT_PROFILE_RESPONSE, profileWorkers('outdateReads'), 'background');
  yield* latest(T.UPDATE_PROFILE, profileWorkers('makeUpdateProfileCall'));
  yield* latest(T.UPDATE_PROFILE_LOCALLY, profileWorkers('makeUpdateProfileLocally'));
  yield* latest(T.POST_REFERRAL_CODE, profileWorkers('makePostReferralCall'), 'background');

  yield* latest(T.POST_SEND_OTP, profileWorkers('makePostSendOTPCall'));
  yield* latest(T.VERIFY_OTP, profileWorkers('makeVerifyOTPCall'));
  yield* latest(T.RESET_VERIFY_OTP_VALUES, profileWorkers('resetVerifyOtpValues'));
  yield* leading(T.MERGE_ACCOUNT_ACTION, profileWorkers('makeMergeAccountCall'));
  yield* latest(T.MERGE_ACCOUNT_ACTION_CANCEL, profileWorkers('otpVerifyRedirection'));

  yield* latest(T.CHECK_IS_USER_BANNED, profileWorkers('makeGetUserBannedDetail'), 'anyone');

  // The one that waits for a new card must not be lost to the next screen's; the newest answer counts.
  yield* every(T.GET_CARD_DETAILS, profileWorkers('makeGetCardDetailsCall'), 'background');
  // Each must come to its end: the basket may hold the card.
  yield* every(T.DELETE_CARD_DETAILS, profileWorkers('makeDeleteCardDetailsCall'));

  // A second press, while the first is under way, must not send it again.
  yield* leading(T.EXPORT_DATA, profileWorkers('makeExportDataCall'));
  yield* leading(T.DELETE_ACCOUNT, profileWorkers('makeDeleteAccountCall'));
  yield* leading(T.CHANGE_PASSWORD_ACTION, profileWorkers('changePassword'));

  const getTransactions = profileWorkers('makeLookupLoyaltyTransactionsCall');
  yield* latest(T.GET_LOYALTY_TRANSACTIONS, getTransactions, 'background');
  yield* latest(T.FETCH_LOYALTY_POINTS, loyaltyWorkers('fetchLoyaltyPoints'), 'background');
}
