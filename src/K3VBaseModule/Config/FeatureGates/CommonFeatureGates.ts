/*
 * Builds the feature gates that ship with the app, as one set for each country id. A flavour
 * passes createGateTable a function from country to its own gates; these are spread over the
 * common ones, so a gate of the same name replaces the common gate whole, options included. The
 * small builders above the table keep the two shapes of a gate, status and flag, consistent.
 */
import { TOGGLE_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { FeatureGate } from '#/K3VBaseModule/AppState/AppModels';
import { COUNTRY_ID } from '../CountryConfig';
import type { BuiltInGates, FeatureGateTable, GateCountry } from './FeatureGateModels';

const { UK, AUS, NZ } = COUNTRY_ID;

type Options = FeatureGate['options'];

/**
 * Without options the key is left out altogether rather than set to undefined.
 */
export const byStatus = (on: boolean, options?: Options): FeatureGate => ({
  status: on ? TOGGLE_STATUS.ENABLED : TOGGLE_STATUS.DISABLED,
  ...(options && { options }),
});

/** For gates of which some readers look at the status and others at the flag. */
export const byBoth = (on: boolean, options?: Options): FeatureGate => ({
  ...byStatus(on, options),
  enable: on,
});

/**
 * The versions are strings because they serve as option keys that are matched exactly: as numbers,
 * 9.10 and 9.1 would be the same.
 */
const SILENT_UPDATE_VERSIONS = [
  '9.8',
  '9.9',
  '9.10',
  '9.11',
  '9.12',
  '9.13',
  '9.14',
  '9.15',
  '9.16',
] as const;
type SilentUpdateVersion = (typeof SILENT_UPDATE_VERSIONS)[number];

/** Every over-the-air update waits for the next restart, but for the versions that install at once. */
export function silentUpdates(exceptions: {
  /**
   * This version gets the status DISABLED in the options, so its updates don't wait for a restart.
   */
  readonly atOnce?: SilentUpdateVersion;
  /**
   * This version is left out of the options, so a reader finds no entry for it and falls back to
   * the gate's own status, which is on.
   */
  readonly unlisted?: SilentUpdateVersion;
}): FeatureGate {
  const listed = SILENT_UPDATE_VERSIONS.filter((version) => version !== exceptions.unlisted);
  // With atOnce "9.10", the options hold "9.10" as DISABLED and the other listed versions as
  // ENABLED.
  return byStatus(
    true,
    Object.fromEntries(listed.map((version) => [version, byStatus(version !== exceptions.atOnce)])),
  );
}

/** The gates on which all flavours agree. */
const commonGates = (country: GateCountry): BuiltInGates => ({
  hygiene_rating: byStatus(country === UK),
  total_savings: byStatus(country === UK),
  saved_cards: byStatus(country === UK),
  live_tracking: byStatus(true),
  contactless_delivery: byStatus(false),
  code_push_silent: silentUpdates({ atOnce: '9.10' }),
  haptic_feedback: byStatus(true, {
    addon_added: 'impactLight',
    order_placed: 'notificationSuccess',
    item_added: 'impactMedium',
  }),
  order_type_toggle: byBoth(country !== AUS && country !== NZ, { default: 'delivery' }),
  item_image_zoom: byBoth(true),
  otp_modal_hours: { minutes: 15 },
  merge_account: { enable: true },
  disable_edit_mail: { enable: true },
  magic_link: {
    enable: false,
    magic_link_configs: {
      magic_link_resend_gap: 30,
      magic_link_expiry_time: 30,
      magic_link_resend_count: 3,
      magic_link_expiry_duration: 15,
      magic_link_polling_gap: 7,
    },
  },
  // The service sends these too; nothing in the app depends on them.
  discovery_screen_recent_orders: byStatus(true),
  ada_chat_bot: byStatus(false),
  discovery_page_re_order: byStatus(true),
  takeaway_menu_recent_order: byStatus(true),
  show_play_store_rating_left_menu: byStatus(true),
  native_app: byStatus(true),
  consumer_cancel_request: byStatus(false),
  segment_enabled: byStatus(true),
  braze_enabled: byStatus(true),
  zoho_desk: byStatus(true),
  takeaway_cuisine_list: byStatus(true),
  chat_bot_duration: { hours: 72 },
  basket_items_reminder: byStatus(false),
  orderTypeForCoupon: byStatus(false),
  campaign_enabled: byStatus(false),
  show_Schdule_option: byStatus(true),
});

/** One set for each country: the common gates and the flavour's own. */
export const createGateTable = (
  flavourGates: (country: GateCountry) => BuiltInGates,
): FeatureGateTable =>
  Object.fromEntries(
    Object.values(COUNTRY_ID).map((country) => [
      country,
      { ...commonGates(country), ...flavourGates(country) },
    ]),
  );
