/*
 * Builds the side menu in two steps and answers a few small questions about what it shows. `menu`
 * turns the table of rows into entries with a route name, a label and an icon; `constructSideMenu`
 * then drops those that don't fit the user, matching them by that route name. Labels are read when
 * `menu` runs, so it must be called again after a change of language.
 */
import type { FeatureGateSet, SideMenuEntry } from '#/K3VBaseModule/AppState/AppModels';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import {
  getTotalSavingStatus,
  getWalletStatus,
} from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { type RouteKey, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isCustomerApp, isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { FeatureVisible, SIDE_MENU_CONSTANTS } from './SideMenuConstants';

/**
 * Route, label and icon are looked up separately and needn't share a key: the `SOCIAL_LOGIN` row
 * takes the label `LOGIN` and the icon `LOGOUT`. A key missing from its table fails to compile.
 */
type Row = [
  route: RouteKey,
  label: StringKey,
  icon: keyof typeof FONT_ICON,
  visible: keyof typeof FeatureVisible,
  isMore?: boolean,
];

/**
 * The order here is the order of the menu, as neither later step sorts. `visible` is only passed
 * on as `featureVisible`; `constructSideMenu` doesn't look at it.
 */
const rows = (): readonly Row[] => [
  ['HOME', 'HOME', 'HOME', 'ALL'],
  ['PROFILE', 'PROFILE', 'PROFILE', 'ALL'],
  ['SOCIAL_LOGIN', 'LOGIN', 'LOGOUT', 'ALL'],
  ['FAVOURITE_TAKEAWAY_SCREEN', 'FAVOURITES', 'HEART_STROKE', 'IS_NOT_CUSTOMER_APP'],
  ['ORDER_HISTORY', 'ORDER_HISTORY', 'ORDER_HISTORY', 'ALL'],
  ['WALLET', 'WALLET', 'PAY', 'YUMVIA'],
  ['REFERRAL_SCREEN', 'REFERRAL_LINK_MSG', 'SHARE_FILL', 'YUMVIA'],
  ['NOTIFICATIONS', 'NOTIFICATIONS', 'NOTIFICATION', 'ALL'],
  ['VIEW_ALL_REVIEWS', 'REVIEWS', 'STAR_STROKE', 'CUSTOMER_APP'],
  [isCustomerApp() ? 'TAKEAWAY_DETAILS' : 'ABOUT_US', 'ABOUT_US', 'INFO_ICON_UNFILLED', 'ALL'],
  ['LOYALTY_POINTS', 'LOYALTY_POINTS', 'LOYALTY_POINTS', 'CUSTOMER_APP'],
  ['TABLE_BOOKING', 'TABLE_BOOKING', 'TABLE', 'CUSTOMER_APP'],
  ['TOTAL_SAVINGS', 'TOTAL_SAVINGS', 'TOTAL_SAVINGS', 'YUMVIA'],
  ['ALLERGY_INFORMATION', 'ALLERGY_INFORMATION', 'ALLERGY_INFORMATION', 'ALL', true],
  ['TERMS_AND_CONDITIONS', 'TERMS_AND_CONDITIONS', 'TERMS_AND_CONDITIONS', 'ALL', true],
  ['TERMS_OF_USE', 'TERMS_OF_USE', 'TERMS_OF_USE', 'ALL', true],
  ['PRIVACY_POLICY', 'PRIVACY_POLICY', 'PRIVACY_POLICY', 'ALL', true],
  ['SUPPORT', 'SUPPORT', 'CALL', 'ALL'],
];

/** Every entry of the side menu, labelled in the language of the moment. */
export const menu = (): SideMenuEntry[] =>
  rows().map(([route, label, icon, visible, isMore = false]) => ({
    key: SCREEN_OPTIONS[route].route_name,
    name: LOCALIZATION_STRINGS[label],
    is_more: isMore,
    featureVisible: FeatureVisible[visible],
    icon_name: FONT_ICON[icon],
  }));

/** The entries that apply to this user. */
export function constructSideMenu<Entry extends { readonly key: string }>(
  entries: readonly Entry[] | null | undefined,
  isSignedIn: boolean | null | undefined,
  hasLoyalty: boolean,
  hasTableBooking: boolean,
  hasReferral: boolean,
  gates: FeatureGateSet | null | undefined,
): readonly Entry[] | null | undefined {
  // Null or undefined means that the sign-in state isn't known yet, unlike false. The list then
  // goes back unfiltered, with both the login and the profile entry in it.
  if (!entries || isSignedIn === null || isSignedIn === undefined) return entries;
  const applies: Partial<Record<string, boolean>> = {
    [SCREEN_OPTIONS.SOCIAL_LOGIN.route_name]: !isSignedIn,
    [SCREEN_OPTIONS.PROFILE.route_name]: isSignedIn,
    [SCREEN_OPTIONS.LOYALTY_POINTS.route_name]: hasLoyalty,
    [SCREEN_OPTIONS.TABLE_BOOKING.route_name]: hasTableBooking,
    [SCREEN_OPTIONS.TOTAL_SAVINGS.route_name]: getTotalSavingStatus(gates),
    [SCREEN_OPTIONS.WALLET.route_name]: getWalletStatus(gates),
    [SCREEN_OPTIONS.REFERRAL_SCREEN.route_name]: hasReferral,
  };
  // A route without a rule gives undefined and stays; `||` in place of `??` would turn false into
  // true and keep everything. Signed in, `SOCIAL_LOGIN` is false and goes, while `ORDER_HISTORY`
  // has no rule and stays.
  return entries.filter(({ key }) => applies[key] ?? true);
}

/**
 * A message hides the points only when the balance is exactly 0: with a message, 0 gives false,
 * but 5 or an unknown balance gives true. Without a message, 0 gives true as well.
 */
export const isLoyalityPointEnabled = (
  status: string | null | undefined,
  statusMessage: string | null | undefined,
  availablePoints: number | null | undefined,
): boolean => status !== SIDE_MENU_CONSTANTS.DISABLED && !(statusMessage && availablePoints === 0);

/**
 * Branding from the configuration comes first, with the symbol joined on without a space; an empty
 * one counts as unset and leaves the choice to the kind of app.
 */
export function getPoweredByMessage(): string {
  const { POWERED_BY_BRANDING } = AppConfig;
  if (POWERED_BY_BRANDING) return POWERED_BY_BRANDING + SIDE_MENU_CONSTANTS.COPYRIGHT_SYMBOL;
  return isNonCustomerApp()
    ? SIDE_MENU_CONSTANTS.YUMVIA_VERSION
    : SIDE_MENU_CONSTANTS.MAKER_VERSION;
}

/**
 * Gives undefined, not false, when the gates or this gate are absent, so test it for truth rather
 * than against false.
 */
export const isBasketItemsReminder = (gates: FeatureGateSet | null | undefined) =>
  gates?.basket_items_reminder?.enable;
