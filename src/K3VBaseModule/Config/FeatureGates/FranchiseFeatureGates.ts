/*
 * Builds the franchise app's gate table while the module loads; of the gates added here, only the
 * wallet varies by country, being on in the UK alone.
 */
import { COUNTRY_ID } from '../CountryConfig';
import { byBoth, byStatus, createGateTable } from './CommonFeatureGates';

export const FRANCHISE_FEATURE_GATE_CONFIG = createGateTable((country) => ({
  show_recommendation: byStatus(true),
  yumvia_wallet: byStatus(country === COUNTRY_ID.UK),
  referral_campaign: byBoth(false),
  showTips_UI: byBoth(false),
  advanced_discounts_toggle: { enable: true },
  add_new_card: byBoth(false),
  google_one_tap: { enable: true },
  log_payment_clicks: byStatus(false),
}));
