/*
 * Sends an order's id and the referral code from the store to makePostReferralCall while the
 * referral campaign of the user's country runs.
 */
import { getReferralCampaignStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { selectReferralCode } from '../ProfileSelectors';
import { makePostReferralCall } from './makePostReferralCall';

/** Thanks whoever has invited the user, once there is an order to name. */
export function* postReferral(order_info_id: LooseNumber | Missing, isFromSignUp = false) {
  const referralCode = yield* select(selectReferralCode);
  const isRunning = getReferralCampaignStatus(yield* select(selectCountryBaseFeatureGateResponse));
  // A missing code, an id of 0 or a stopped campaign ends this quietly, so callers needn't check
  // beforehand.
  if (referralCode && order_info_id && isRunning)
    yield* makePostReferralCall({ referralCode, order_info_id, isFromSignUp });
}
