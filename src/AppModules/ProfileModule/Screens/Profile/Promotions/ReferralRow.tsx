/*
 * Shows one row about inviting friends while the referral campaign runs: it opens the referral
 * screen for a user with a link, and the home screen for one without.
 */
import { getReferralCampaignStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { ProfileTextRow } from '../../../Components/ProfileTextRow';
import { VIEW_ID } from '../../../ProfileViewIds';

/**
 * Defined outside the component, so each handler stays the same function from one drawing to the
 * next.
 */
const openReferral = () => handleNavigation(SCREEN_OPTIONS.REFERRAL_SCREEN.route_name);
const openHome = () => handleNavigation(SCREEN_OPTIONS.HOME.route_name);

/** Leads to the link by which a user invites others; who has none yet gets it with his first order. */
export function ReferralRow() {
  const texts = useTexts();
  // A profile that is not loaded and an empty link both count as no link, so the row leads home.
  const hasLink = Boolean(useAppSelector(selectProfileResponseState)?.referralLink);
  const isRunning = useAppSelector(({ appState }) =>
    getReferralCampaignStatus(appState.countryBaseFeatureGateResponse),
  );
  // Returns after the hooks above, since React needs the same hooks to run in each drawing.
  if (!isRunning || isCustomerApp()) return null;
  return hasLink ? (
    <ProfileTextRow
      viewId={VIEW_ID.REFERRAL_LINK_VIEW}
      title={texts.REFER_FRIENDS_HEADER}
      onRowClicked={openReferral}
    />
  ) : (
    <ProfileTextRow
      viewId={VIEW_ID.NO_REFERRAL_VIEW}
      title={texts.NO_REFERRAL_LINK_MSG}
      onRowClicked={openHome}
    />
  );
}
