/*
 * Reports a referral when three things hold together: a referral code, a basket id and a running
 * campaign for the country. If one is missing it ends without a request or a message. The basket
 * id goes out as order_info_id, so this has to run while the basket still has its id.
 */
import { selectReferralCode } from '#/AppModules/ProfileModule/ProfileSelectors';
import { makePostReferralCall } from '#/AppModules/ProfileModule/Workers/makePostReferralCall';
import { getReferralCampaignStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';

/** Thanks whoever has invited the user, once there is an order to name. */
export function* postReferral(isFromSignUp: boolean) {
  const referralCode = yield* select(selectReferralCode);
  const order_info_id = yield* select(selectBasketID);
  const isRunning = getReferralCampaignStatus(yield* select(selectCountryBaseFeatureGateResponse));
  if (referralCode && order_info_id && isRunning)
    yield* makePostReferralCall({ referralCode, order_info_id, isFromSignUp });
}
