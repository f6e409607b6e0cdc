/*
 * Answers questions about single feature gates from a gate set that may be absent, incomplete or
 * wrongly typed, so each getter carries its own fallback. Factories make the getters that share a
 * pattern: status alone, status in the marketplace only, or payment gateway. The others combine
 * status, flag and options by hand. Nothing is cached: the gates are passed in at each call, and
 * flavour and device version are looked up then.
 */
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { recordOf } from '#/K3VBaseModule/Utils/records';
import { device } from '#/platform/device/info';
import { Constants, HapticType } from '../../Constants/Constants';
import type { LooseNumber } from '../../Network/ServerModels';
import { isCustomerApp, isFranchiseApp, isYumviaApp } from '../../Utils/Flavour';
import { convertFloat, isValidElement, isValidString, isValidStringType } from '../../Utils/Guards';

type Gates = FeatureGateSet | null | undefined;
type Getter = (gates: Gates) => boolean;

/** The service's own spelling counts: "enabled" is off. */
const isOn = (status: unknown): boolean => status === Constants.ENABLED;

/**
 * The fallback applies only where the gate has no usable status. A gate that says DISABLED, or any
 * other word, is off even when missing is true.
 */
const byStatus =
  (name: string, missing = false): Getter =>
  (gates) => {
    const status = gates?.[name]?.status;
    return isValidString(status) ? isOn(status) : missing;
  };

/** Only the marketplace asks its gate; the other apps always answer the same. */
const byStatusInMarketplace = (name: string, elsewhere: boolean): Getter => {
  // The reader is made once, but the flavour is asked at each call. The fallback for a missing
  // gate stays false in the marketplace, whatever elsewhere says.
  const read = byStatus(name);
  return (gates) => (isYumviaApp() ? read(gates) : elsewhere);
};

export const getHygieneRatingStatus = byStatusInMarketplace('hygiene_rating', true);
export const getDiscoveryScreenRecentOrdersStatus = byStatusInMarketplace(
  'discovery_screen_recent_orders',
  true,
);
export const getAdaChatBotStatus = byStatusInMarketplace('ada_chat_bot', true);
export const getShowRecommendationStatus = byStatusInMarketplace('show_recommendation', true);
export const getLive_trackingStatus = byStatusInMarketplace('live_tracking', true);
/**
 * Unlike the getters above, this one is off outside the marketplace, even when the gate is
 * enabled.
 */
export const getApplePayStatus = byStatusInMarketplace('payment_apple_pay', false);

export const getYumviaTotalSavingsStatus = byStatus('total_savings');
export const getGooglePayStatus = byStatus('payment_google_pay');
export const getContactlessDeliveryStatus = byStatus('contactless_delivery');
export const getShowPlayStoreRatingLeftMenu = byStatus('show_play_store_rating_left_menu');
/**
 * Saved cards stay available until a gate turns them off.
 */
export const getSavedCardStatus = byStatus('saved_cards', true);
export const getReferralCampaignStatus = byStatus('referral_campaign');
export const isGlobalTipEnable = byStatus('showTips_UI');
export const getLogCloseTakeawayEnabled = byStatus('log_close_takeaway');

/**
 * Three different rules: the franchise app follows the gate, the customer app is always on and the
 * marketplace always off.
 */
export const getTotalSavingStatus: Getter = (gates) =>
  isFranchiseApp() ? getYumviaTotalSavingsStatus(gates) : isCustomerApp();

const isOldAddressFormOn = byStatus('delivery_address_legacy_version');
/**
 * A franchise app never shows the old form, whatever its gate says.
 */
export const getDeliveryAddressLegacyVersionStatus: Getter = (gates) =>
  !isFranchiseApp() && isOldAddressFormOn(gates);

/** The one status that may be spelt in any letter case. */
export const getWalletStatus: Getter = (gates) =>
  isYumviaApp() && isOn(String(gates?.yumvia_wallet?.status).toUpperCase());

/** Whether a found update waits for the next start; a version of its own in the options decides first. */
export function getSilentCodePushStatus(gates: Gates): boolean {
  const { status, options } = gates?.code_push_silent ?? {};
  // Without a status the options aren't consulted, and updates stay silent.
  if (!isValidElement(status)) return true;
  const versions = recordOf(options);
  // With "9.8" listed as DISABLED, version 9.8 answers false, while 9.9 has no entry and takes the
  // gate's status. A listed version without a status of its own counts as off.
  return isOn(device.version in versions ? recordOf(versions[device.version]).status : status);
}

/** A gate that is off doesn't silence the device: every action then feels the same. */
export function getHapticFeedbackType(gates: Gates, triggerPoint?: string | null): string {
  const { status, options } = gates?.haptic_feedback ?? {};
  // The options are read only for an enabled gate and a named action; the light impact covers the
  // rest, including an action without a pattern.
  const pattern = isOn(status) && triggerPoint ? options?.[triggerPoint] : undefined;
  return isValidStringType(pattern) && isValidString(pattern) ? pattern : HapticType.IMPACT_LIGHT;
}

/** Versions compare as decimals, so 10.3 is above 10.22. */
export function getOrderHelpFeatureEnabled(gates: Gates): boolean {
  const gate = gates?.order_help_cx_toggle;
  const { number, enable } = recordOf(gate?.version);
  // The limit is inclusive. The check for a missing number comes first because Number(null) is 0
  // and would pass for a real limit.
  const isUpTo = isValidElement(number) && Number(number) >= convertFloat(device.version);
  // Up to the limit the version's flag wins, even when it is false; above it, or without such a
  // flag, the gate's own flag counts.
  return Boolean(isUpTo && isValidElement(enable) ? enable : gate?.enable);
}

export function getHelpActionVisibleHours(gates: Gates): number {
  // Going through text lets numbers and strings share one path: "48h" gives 48, and undefined
  // becomes the word "undefined", which parses to NaN and so to 72.
  const hours = Number.parseInt(String(gates?.order_help_cx_duration?.hours), 10);
  return Number.isNaN(hours) ? 72 : hours;
}

export const getAdvanceDiscountEnabled = (gates: Gates) =>
  gates?.advanced_discounts_toggle?.enable ?? false;

/** Minutes for which a received code still opens its dialog. */
export const getOTPModelHours = (gates: Gates): LooseNumber =>
  (gates?.otp_modal_hours?.minutes as LooseNumber | null | undefined) ?? 15;

// Payment

type Gateway = string | null;

/**
 * The gate's status plays no part here: a disabled gate still returns its gateway.
 */
const gatewayOf =
  (name: string) =>
  (gates: Gates): Gateway =>
    (gates?.[name]?.options?.gateway as string | null | undefined) ?? null;

export const getGooglePayGateway = gatewayOf('payment_google_pay');
export const getApplePayGateway = gatewayOf('payment_apple_pay');

/**
 * Other payment types, a missing one included, have no native gateway and give null.
 */
export function getNativePayGateway(paymentType: string | null | undefined, gates: Gates): Gateway {
  if (paymentType === 'GOOGLE_PAY') return getGooglePayGateway(gates);
  return paymentType === 'APPLE_PAY' ? getApplePayGateway(gates) : null;
}

// Single records of the country and of the takeaway

/** Takes the gate set or the country's record: both may hold the banner. */
export function getMarketingBannerURL(
  holder: { readonly marketing_promotion_banner?: unknown } | null | undefined,
): string | undefined {
  const { status, url } = recordOf(holder?.marketing_promotion_banner);
  // Callers get undefined both for a banner that is off and for an address that isn't text.
  return isOn(status) && isValidStringType(url) ? url : undefined;
}

/**
 * The overloads tie the result to the flag: true gives a list position, otherwise an address.
 */
export function getAnimatedCuisinesBannerURL(banner: unknown, wantPosition: true): number;
export function getAnimatedCuisinesBannerURL(
  banner: unknown,
  wantPosition?: false,
  isWide?: boolean,
): string | null | undefined;
export function getAnimatedCuisinesBannerURL(
  banner: unknown,
  wantPosition = false,
  isWide = false,
): unknown {
  const { status, takeaway_list_cuisines_position, web_url, url } = recordOf(banner);
  // Off means position 0 or a null address. A banner that is on but lacks the address gives
  // undefined instead.
  if (!isOn(status)) return wantPosition ? 0 : null;
  if (wantPosition) return takeaway_list_cuisines_position ?? 0;
  return isWide ? web_url : url;
}

export function getGroceriesInListPosition(record: unknown): number {
  const { status, position } = recordOf(record);
  // Zero stands both for a record that is off and for one without a position.
  return isOn(status) ? ((position as number | null | undefined) ?? 0) : 0;
}

export const checkWebsiteHygieneRatingsEnabled = (status: unknown): boolean => isOn(status);
