/*
 * Fetches the profile of a signed-in user whose referral code isn't in the store yet, while the
 * campaign runs.
 */
import type { RootState } from '#/App/rootReducer';
import { getReferralCampaignStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { getUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';

const needsReferralCode = (state: RootState): boolean =>
  getUserLoggedIn(state) &&
  getReferralCampaignStatus(state.appState.countryBaseFeatureGateResponse) &&
  !state.profileState.referralCode;

/** The profile brings the code with which a user invites others. */
export function* syncProfileForReferral() {
  // Once a code is held the condition is false, so calling this again costs no further request.
  if (yield* select(needsReferralCode))
    yield* besideLate(() => import('./makeGetProfileCall'), 'makeGetProfileCall', {});
}
