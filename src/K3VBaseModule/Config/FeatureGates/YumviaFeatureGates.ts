/*
 * Gives createGateTable a function from a country to its built-in gates. Some gates are the same
 * everywhere; others compare the country with UK, US, MEX or GUA as the entry is built.
 */
import { COUNTRY_ID } from '../CountryConfig';
import { byBoth, byStatus, createGateTable, silentUpdates } from './CommonFeatureGates';
import type { BuiltInGates, GateCountry } from './FeatureGateModels';

const { UK, US, MEX, GUA } = COUNTRY_ID;

/**
 * Versions stay strings, because as a number 9.10 would equal 9.1.
 */
function updatesIn(country: GateCountry) {
  if (country === UK) return silentUpdates({ atOnce: '9.10' });
  // A country that is neither UK, MEX nor GUA passes empty options.
  return silentUpdates(country === MEX || country === GUA ? { unlisted: '9.12' } : {});
}

/**
 * Elsewhere the empty object leaves showPreChatForms absent, which is not the same as a gate set
 * to false.
 */
const ukOnly = (country: GateCountry): BuiltInGates =>
  country === UK ? { showPreChatForms: byBoth(true) } : {};

export const YUMVIA_FEATURE_GATE_CONFIG = createGateTable((country) => ({
  show_recommendation: byStatus(true),
  yumvia_wallet: byStatus(country === UK),
  code_push_silent: updatesIn(country),
  payment_google_pay: byStatus(country === UK || country === US, { gateway: 'checkout' }),
  payment_apple_pay: byStatus(country === UK || country === US, { gateway: 'checkout' }),
  referral_campaign: { ...byStatus(country === UK), enable: true },
  showTips_UI: byBoth(country !== UK),
  yumvia_logo: byStatus(true, { enable_black: false }),
  toolTipVisbleDistance: { distanceByMeter: 50 },
  advanced_discounts_toggle: { enable: true },
  order_help_cx_toggle: { enable: true, version: { number: 10.22, enable: false } },
  order_help_cx_duration: { hours: 72 },
  add_new_card: byBoth(country === UK),
  google_one_tap: { enable: true },
  log_payment_clicks: byStatus(false),
  ...ukOnly(country),
}));
