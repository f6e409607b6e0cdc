/*
 * Builds the table of switches and settings that tells an app what it may do in a country. One
 * function writes out the whole set for a portal and a country, after working out a few facts that
 * many entries share. The other calls it for each listed country and files the sets by country id.
 * Some entries carry a status word, some an enable flag, some both, and a few only numbers, so a
 * change has to keep the form of its entry.
 */
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { COUNTRIES } from './countries.ts';

/**
 * The type below is taken from this list, so a new portal is added here alone. In a gate set it
 * then counts as neither marketplace nor customer, as "franchise" does, until a condition names
 * it.
 */
export const PORTALS = ['yumvia', 'franchise', 'customer'] as const;
export type Portal = (typeof PORTALS)[number];

/**
 * These have to agree with the ids in the list of countries, because `gateFile` passes those in.
 * With another number a country would silently get the switches of the rest.
 */
const UK = 1;
const AUSTRALIA = 3;
const NEW_ZEALAND = 4;
const USA = 7;

/**
 * Without options the key is still there, as null.
 */
const status = (on: boolean, options: ServerRecord | null = null) => ({
  status: on ? 'ENABLED' : 'DISABLED',
  options,
});

/**
 * The same answer in both forms, from one argument, so the status word and the flag can't
 * contradict each other.
 */
const both = (on: boolean, options: ServerRecord | null = null) => ({
  ...status(on, options),
  enable: on,
});

/** What one kind of app may do in one country. */
export function gateSet(portal: Portal, countryId: number) {
  const inUk = countryId === UK;
  const marketplace = portal === 'yumvia';
  const customer = portal === 'customer';
  // Turns off only the order type toggle; its default of delivery is sent all the same.
  const oneTypeAtATime = countryId === AUSTRALIA || countryId === NEW_ZEALAND;

  // For the franchise in the United Kingdom, saved cards and the wallet are ENABLED, but adding a
  // new card is DISABLED, since that also asks for the marketplace. In the USA both payment
  // buttons are on while saved cards are off. Options go along even with a switch that is off.
  return {
    hygiene_rating: status(inUk),
    total_savings: status(inUk),
    show_recommendation: status(!customer),
    discovery_screen_recent_orders: status(true),
    live_tracking: status(true),
    liveBackgroundTracking: {
      enable: marketplace,
      options: { enableInIos: true, enableInAndroid: true },
    },
    saved_cards: status(inUk),
    add_new_card: both(inUk && marketplace),
    yumvia_wallet: status(inUk && !customer),
    payment_google_pay: status(inUk || countryId === USA, { gateway: 'checkout' }),
    payment_apple_pay: status(inUk || countryId === USA, { gateway: 'checkout' }),
    contactless_delivery: status(false),
    referral_campaign: both(inUk && marketplace),
    showTips_UI: both(true),
    order_type_toggle: both(!oneTypeAtATime, { default: 'delivery' }),
    code_push_silent: status(true),
    haptic_feedback: status(true, {
      addon_added: 'impactLight',
      order_placed: 'notificationSuccess',
      item_added: 'impactMedium',
    }),
    yumvia_logo: status(true, { enable_black: false }),
    toolTipVisbleDistance: { distanceByMeter: 50 },
    TA_list_miles_restriction: { enable: false, miles: 5 },
    hide_zedara_options: { enable: false },
    advanced_discounts_toggle: { enable: !customer },
    item_image_zoom: both(true),
    item_prep_time: { enable: true },
    group_ordering: both(true),
    nearBySuggestions: { enable: true, no_of_suggestions: 4 },
    review_management: { enable: true, noOfDays: 14 },
    store_recommendation_order_history: { enable: true, position: 3, storeCount: 5 },
    order_help_cx_toggle: { enable: marketplace, version: { number: 10.22, enable: false } },
    order_help_cx_duration: { hours: 72 },
    otp_modal_hours: { minutes: 15 },
    google_one_tap: { enable: false },
    microsoft_login: { enable: true },
    apple_siginin_web: { enable: true },
    merge_account: { enable: true },
    disable_edit_mail: { enable: true },
    enable_guest_details_auto_fill: { enable: false },
    magic_link: {
      enable: true,
      magic_link_configs: {
        // In seconds, and shorter than elsewhere: here nobody waits for his mail.
        magic_link_resend_gap: 10,
        magic_link_expiry_time: 30,
        magic_link_resend_count: 3,
        magic_link_expiry_duration: 15,
        magic_link_polling_gap: 3,
      },
    },
    site_cookies: { enable: true },
    cart_item_validator: { enable: true, frequency: 30_000 },
    takeaway_status_check_on_view_basket: { enable: true },
    css_toggle: { enable: customer },
    skip_store_status: both(false),
    log_payment_clicks: status(false),
    log_close_takeaway: status(false),
    store_endpoint_hit_durations: { interval: 5 },
    store_api_optimisation: { enable: false },
  };
}

/** The gate file of one kind of app: a set for each country, by its id. */
export const gateFile = (portal: Portal) => ({
  data: Object.fromEntries(
    COUNTRIES.map(({ country }) => [country.id, gateSet(portal, country.id)]),
  ),
});
