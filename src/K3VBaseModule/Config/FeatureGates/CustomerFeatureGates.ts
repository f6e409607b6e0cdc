/*
 * Builds the customer app's gate table while the module loads, adding its own gates to the common
 * ones; only payment-click logging and skip_store_status vary by country here.
 */
import { COUNTRY_ID } from '../CountryConfig';
import { byBoth, byStatus, createGateTable } from './CommonFeatureGates';

const { US, GUA } = COUNTRY_ID;

/**
 * In Guatemala skip_store_status has its flag on while its status stays DISABLED, so the two must
 * be read separately.
 */
export const CUSTOMER_FEATURE_GATE_CONFIG = createGateTable((country) => ({
  show_recommendation: byStatus(false),
  yumvia_wallet: byStatus(false),
  referral_campaign: byBoth(false),
  showTips_UI: byBoth(false),
  advanced_discounts_toggle: { enable: false },
  add_new_card: byBoth(false),
  google_one_tap: { enable: false },
  log_payment_clicks: byStatus(country === US),
  skip_store_status: { ...byStatus(false), enable: country === GUA },
  log_close_takeaway: byStatus(false),
  store_endpoint_hit_durations: { interval: 5 },
  store_api_optimisation: { enable: false },
}));
