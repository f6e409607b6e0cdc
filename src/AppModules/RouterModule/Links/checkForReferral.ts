/*
 * Takes a referral code out of a link's query and hands it to the profile through the store. It
 * does so only in the marketplace app, for the UK and while the campaign's gate is on; otherwise
 * it leaves without a log entry.
 */
import { updateReferralCodeAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { getReferralCampaignStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { validAlphaNumericRegex } from '#/K3VBaseModule/Utils/InputText';
import type { Link } from './parseLink';

/** Keeps the code of the friend who sent the link. */
export function* checkForReferral({ query }: Link, countryId: number) {
  const code = query.get(ROUTER_LIST_IDENTIFIER.YV_REFERRAL);
  if (!isYumviaApp() || !isUKApp(countryId) || !code) return;
  const gates = yield* select(({ appState }) => appState.countryBaseFeatureGateResponse);
  if (!getReferralCampaignStatus(gates)) return;
  // Logged before the code is checked, so a malformed code gives two events, the click and the
  // invalid one, and is not stored.
  logEvent(ANALYTICS_SCREENS.HOME, ANALYTICS_EVENTS.REFERRAL_CLICKED, { code });
  if (validAlphaNumericRegex(code)) yield* put(updateReferralCodeAction(code));
  else logEvent(ANALYTICS_SCREENS.HOME, ANALYTICS_EVENTS.REFERRAL_INVALID, { code });
}
