/*
 * Posts a referral and logs the result under the sign-up or the basket screen, as isFromSignUp
 * tells. Failures are caught and reported here, so they do not reach the caller.
 */
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { ReferralParams } from '../ProfileActions';
import { ProfileNetwork } from '../ProfileNetwork';

/** Tells the service whose invitation the user has followed. Nobody waits for its word. */
export function* makePostReferralCall(params: ReferralParams) {
  const { SIGN_UP_SCREEN, BASKET_SCREEN } = ANALYTICS_SCREENS;
  const log = (event: string) =>
    logEvent(params.isFromSignUp ? SIGN_UP_SCREEN : BASKET_SCREEN, event, {
      code: params.referralCode,
    });
  try {
    const answer = yield* apiCall(ProfileNetwork.makePostReferralCall, params);
    // An answer with any other outcome logs neither event; the failure event belongs to thrown
    // failures alone.
    if (answer?.outcome === Constants.SUCCESS) log(ANALYTICS_EVENTS.REFERRAL_SUCCESS);
  } catch (failure) {
    reportUnexpected(failure);
    log(ANALYTICS_EVENTS.REFERRAL_FAILURE);
  }
}
