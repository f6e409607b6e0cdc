/*
 * Decides which entries the account menu has, in what order and with which label, icon and route.
 * Each builder takes plain inputs and the texts, binds the route of the page beside the menu
 * through `entriesBeside`, and returns slots in which a failed condition leaves `false`.
 * `isAvailable` then judges each slot by its position, the feature gates and the flavour, so an
 * entry in a list isn't yet an entry on the screen. Nothing here reads the store or keeps state;
 * apart from the inputs, only the build's flavour and type count.
 */
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import type { LanguageRecord } from '#/K3VBaseModule/Config/CountryModels';
import { getWalletStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { PlainName } from '#/K3VBaseModule/Navigation/RouteTypes';
import { FeatureVisible, SIDE_MENU_CONSTANTS } from '#/K3VBaseModule/Navigation/SideMenuConstants';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isAutomationBuildType, isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getCountryNameIso, getTakeawayCountryName } from '#/K3VBaseModule/Utils/Postcodes';
import { isFeatureVisible } from '#/K3VBaseModule/Utils/SideMenuItems';
import type { UserProfile } from '../ProfileModels';
import { VIEW_ID } from '../ProfileViewIds';

const S = SCREEN_OPTIONS;

/** Keys on which the menu acts itself. */
export const OTHERS = { MORE: 'MORE', LOGOUT: 'LOGOUT', RATE_US: 'RATE_US' } as const;

export interface AccountOption {
  /** The route that it opens, or one of `OTHERS`. */
  readonly key: PlainName | (typeof OTHERS)[keyof typeof OTHERS];
  readonly name: string;
  /**
   * Checked by `isAvailable` and not by the builders, so a list can hold entries that this flavour
   * never draws.
   */
  readonly featureVisible: (typeof FeatureVisible)[keyof typeof FeatureVisible];
  /** The country's entry has the code of its flag. */
  readonly icon_name: IconName | (string & {});
  readonly viewId?: string;
  /** The entry's page is the one beside the menu. */
  readonly isSelected?: boolean;
}

/** An entry whose condition fails leaves its place empty. */
export type OptionSlots = readonly (AccountOption | false)[];

/** Where a press on the card with the user's name leads. */
export const profile = {
  profile: S.PROFILE.route_name,
  login: S.SOCIAL_LOGIN.route_name,
  account: S.ACCOUNT.route_name,
} as const;

const { ALL, YUMVIA, IS_NOT_CUSTOMER_APP, CUSTOMER_APP } = FeatureVisible;

/**
 * What an entry may leave out. Without these it is visible in all flavours, has no view id and is
 * marked when its own route is the page beside the menu.
 */
type Rest = Partial<Pick<AccountOption, 'viewId' | 'featureVisible'>> & {
  /** The page that marks it, where that isn't its own. */
  readonly page?: string;
};

/** Makes the entries of a menu; `shown` is the route of the page beside it, if there is one. */
const entriesBeside =
  (shown: string | undefined) =>
  (
    key: AccountOption['key'],
    name: string,
    icon_name: AccountOption['icon_name'],
    { page = key, featureVisible = ALL, viewId }: Rest = {},
  ): AccountOption => ({
    key,
    name,
    icon_name,
    featureVisible,
    viewId,
    isSelected: page === shown,
  });

export interface PromotionInputs {
  /** The phone app, and not the site. */
  readonly isNativeApp: boolean;
  readonly selectedScreen?: string;
  readonly isLandscape: boolean;
  readonly isSignedIn: boolean;
  readonly hasLoyaltyPoints: boolean;
  readonly hasTableBooking: boolean;
  readonly isEventOrder: boolean;
  readonly hasPassword: boolean;
  readonly isLoginByLink: boolean;
  readonly hasGiftCards: boolean;
  readonly guestProfile: UserProfile | null;
  readonly hasFranchiseLoyalty: boolean;
  readonly hasBrands: boolean;
  /** The takeaway's newer loyalty scheme. */
  readonly loyaltyScheme: unknown;
}

/** The user's own pages. */
export function getPromotion(inputs: PromotionInputs, texts: Texts): OptionSlots {
  // The remaining inputs are read where they are needed; these three each decide more than one
  // thing or change an entry's route.
  const { isSignedIn, isLandscape, isEventOrder } = inputs;
  const entry = entriesBeside(inputs.selectedScreen);
  // Franchise loyalty counts even during an event order; the other two sources don't. With
  // `isEventOrder` and `hasLoyaltyPoints` both true and no franchise loyalty, the result is false.
  // The scheme has to equal the constant exactly, capitals included.
  const hasLoyalty =
    inputs.hasFranchiseLoyalty ||
    (!isEventOrder &&
      (inputs.hasLoyaltyPoints || inputs.loyaltyScheme === SIDE_MENU_CONSTANTS.ENABLED));
  // The order of this array is the order on the screen. The first entry also shows for a guest
  // with a profile. In landscape its key is `account` while its `page` stays `profile`, so with
  // the profile page beside the menu it is still marked as selected.
  return [
    (isSignedIn || inputs.guestProfile !== null) &&
      entry(isLandscape ? profile.account : profile.profile, texts.PROFILE, FONT_ICON.PROFILE, {
        viewId: VIEW_ID.PROFILE,
        page: profile.profile,
      }),
    inputs.hasBrands &&
      entry(S.BRANDED_TAKEAWAY_LIST.route_name, texts.NATIONAL_BRANDS, FONT_ICON.SELECT, {
        viewId: VIEW_ID.BRAND_TA_LIST,
      }),
    entry(S.FAVOURITE_TAKEAWAY_SCREEN.route_name, texts.FAVOURITES, FONT_ICON.HEART_STROKE, {
      viewId: VIEW_ID.FAVOURITES,
      featureVisible: IS_NOT_CUSTOMER_APP,
    }),
    entry(S.ORDER_HISTORY.route_name, texts.ORDERS, FONT_ICON.Order, { viewId: VIEW_ID.REORDER }),
    entry(S.DELIVERY_ADDRESS.route_name, texts.ADDRESS_BOOK, FONT_ICON.MAP, {
      viewId: VIEW_ID.ADDRESS_BOOK,
    }),
    entry(S.WALLET.route_name, texts.YUMVIAWALLET, FONT_ICON.PAY, {
      viewId: VIEW_ID.WALLET,
      featureVisible: YUMVIA,
    }),
    entry(S.SAVED_CARD_DETAILS.route_name, texts.SAVED_CARDS, FONT_ICON.CARD, {
      viewId: VIEW_ID.SAVED_CARD,
    }),
    inputs.hasGiftCards &&
      entry(S.GIFT_CARDS.route_name, texts.GIFT_CARD, FONT_ICON.GIFT, {
        viewId: VIEW_ID.GIFT_CARD,
      }),
    hasLoyalty &&
      entry(S.LOYALTY_POINTS.route_name, texts.LOYALTY_POINTS, FONT_ICON.LOYALTY_POINTS, {
        viewId: 'loyalty_points',
      }),
    isSignedIn &&
      inputs.hasPassword &&
      !inputs.isLoginByLink &&
      entry(S.CHANGE_PASSWORD.route_name, texts.CHANGE_PASSWORD, FONT_ICON.PASSWORD, {
        viewId: VIEW_ID.CHANGE_PASSWORD,
      }),
    inputs.hasTableBooking &&
      !isEventOrder &&
      entry(S.TABLE_BOOKING.route_name, texts.TABLE_BOOKING, FONT_ICON.TABLE, {
        featureVisible: CUSTOMER_APP,
      }),
    inputs.isNativeApp &&
      entry(S.NOTIFICATIONS.route_name, texts.NOTIFICATIONS, FONT_ICON.NOTIFICATION, {
        viewId: VIEW_ID.NOTIFICATION,
      }),
  ];
}

/**
 * Routes for which somebody signed out is led to the sign-in first. The address book is left out
 * on purpose of that rule: it opens for a signed-out user too. A new page that needs a user has to
 * be added here as well as to its list.
 */
const FOR_USERS: readonly string[] = [
  S.FAVOURITE_TAKEAWAY_SCREEN.route_name,
  S.ORDER_HISTORY.route_name,
  S.REFERRAL_SCREEN.route_name,
  S.WALLET.route_name,
  S.SAVED_CARD_DETAILS.route_name,
  S.LOYALTY_POINTS.route_name,
];

/** Whether the entry's page is empty for somebody who hasn't signed in. */
export const isPromotionSection = (key: string): boolean => FOR_USERS.includes(key);

/**
 * The two flags each govern one entry; the other entries of the card depend on the build or are
 * always there.
 */
export interface SupportInputs {
  readonly selectedScreen?: string;
  readonly hasSupport: boolean;
  /** The app has a page in the store of this device. */
  readonly canRate: boolean;
}

/** Help and settings of the phone app. */
export function getSupport(inputs: SupportInputs, texts: Texts): OptionSlots {
  const entry = entriesBeside(inputs.selectedScreen);
  // The customer app opens the takeaway's details under the same label. As the entry's `page`
  // stays the About us route in both cases, only that route marks it.
  const about = isCustomerApp() ? S.TAKEAWAY_DETAILS : S.ABOUT_US;
  // The theme entry takes its label from the route table and not from the texts. The last entry
  // exists only in automation builds.
  return [
    entry(about.route_name, texts.ABOUT_US, FONT_ICON.INFO_ICON_UNFILLED, {
      viewId: VIEW_ID.ABOUT_US,
      page: S.ABOUT_US.route_name,
    }),
    inputs.hasSupport && supportEntry(entry, texts),
    inputs.canRate &&
      entry(OTHERS.RATE_US, texts.RATE_APP, FONT_ICON.STAR_STROKE, { viewId: VIEW_ID.RATE_APP }),
    entry(S.THEME.route_name, S.THEME.screen_title, FONT_ICON.THEME),
    isAutomationBuildType() &&
      entry(S.AUTOMATION.route_name, texts.QA_CONFIGURATOR, FONT_ICON.EDIT_UNFILL, {
        viewId: VIEW_ID.QA_CONFIGURATOR,
      }),
  ];
}

/**
 * Shared by `getMore` and `getMoreWeb`, so that a caller can build one object and pick the builder
 * by platform. The site's version doesn't read `country`.
 */
export interface MoreInputs {
  readonly selectedScreen?: string;
  readonly isCollapsed: boolean;
  readonly language: LanguageRecord | Missing;
  readonly country: { readonly name?: Text; readonly iso?: Text } | Missing;
  readonly hasAllergyInformation: boolean;
  readonly hasSupport: boolean;
  /** Signed in, or going on as a guest. */
  readonly canSignOut: boolean;
  readonly isNewDineInFlow: boolean;
}

/**
 * The maker of entries with the selected page already bound. The helpers below take it as a
 * parameter, so that each list marks its entries by its own `selectedScreen`.
 */
type Entry = ReturnType<typeof entriesBeside>;

/**
 * The phone app has this entry in its support card, the site in its More card; both get the same
 * one from here.
 */
const supportEntry = (entry: Entry, texts: Texts) =>
  entry(S.SUPPORT.route_name, texts.SUPPORT, FONT_ICON.CALL, { viewId: VIEW_ID.SUPPORT });

const allergyEntry = (entry: Entry, texts: Texts) =>
  entry(
    S.ALLERGY_INFORMATION.route_name,
    texts.ALLERGY_INFORMATION,
    FONT_ICON.ALLERGY_INFORMATION,
    { viewId: VIEW_ID.ALLERGY_INFORMATION },
  );

/**
 * The label names what a press will do: "more" while the card is collapsed, "less" while it is
 * open. The view id changes with it, so a test has to look for the id of the current state.
 */
const toggleEntry = (entry: Entry, isCollapsed: boolean, texts: Texts) =>
  entry(OTHERS.MORE, isCollapsed ? texts.MORE : texts.LESS, FONT_ICON.MORE, {
    viewId: isCollapsed ? VIEW_ID.MORE : VIEW_ID.LESS,
  });

/**
 * The label is the name in the language record and not one of the texts, so it shows which
 * language is in use.
 */
const languageEntry = (entry: Entry, language: MoreInputs['language']) =>
  entry(S.LANGUAGE.route_name, language?.name ?? '', FONT_ICON.LANGUAGE, {
    viewId: S.LANGUAGE.route_name,
  });

/**
 * The key isn't a route: a press on it asks the user to confirm before anything is signed out.
 */
const logoutEntry = (entry: Entry, texts: Texts) =>
  entry(OTHERS.LOGOUT, texts.LOGOUT, FONT_ICON.LOGOUT, { viewId: VIEW_ID.LOG_OUT });

/** Language, country and legal pages of the phone app, and the way out. */
export function getMore(inputs: MoreInputs, texts: Texts): OptionSlots {
  const { country, hasAllergyInformation } = inputs;
  const entry = entriesBeside(inputs.selectedScreen);
  // Either an entry or `false`, worked out before the branch because both results below use it.
  const allergy = hasAllergyInformation && allergyEntry(entry, texts);
  // The list has one slot even when there is nothing to show, so its length doesn't tell whether
  // the card is empty. The entry sits at position 0, which `isAvailable` keeps whether the card is
  // collapsed or not.
  if (inputs.isNewDineInFlow) return [allergy];
  // The toggle has to stay first, because `isAvailable` knows it by position 0 and not by its key.
  // Anything put before it would be the only entry left on a collapsed card, which could then no
  // longer be opened.
  return [
    toggleEntry(entry, inputs.isCollapsed, texts),
    !isCustomerApp() && languageEntry(entry, inputs.language),
    entry(
      S.COUNTRY_PICKER.route_name,
      getTakeawayCountryName(country?.name),
      getCountryNameIso(country?.iso),
      { viewId: S.COUNTRY_PICKER.route_name, featureVisible: YUMVIA },
    ),
    allergy,
    entry(
      S.TERMS_AND_CONDITIONS.route_name,
      texts.TERMS_AND_CONDITIONS,
      FONT_ICON.TERMS_AND_CONDITIONS,
    ),
    entry(S.TERMS_OF_USE.route_name, texts.TERMS_OF_USE, FONT_ICON.TERMS_OF_USE),
    entry(S.PRIVACY_POLICY.route_name, texts.PRIVACY_POLICY, FONT_ICON.PRIVACY_POLICY),
    inputs.canSignOut && logoutEntry(entry, texts),
  ];
}

/** The same on a site, whose footer has the legal pages. */
export function getMoreWeb(inputs: MoreInputs, texts: Texts): OptionSlots {
  const entry = entriesBeside(inputs.selectedScreen);
  // Held as an array of its own because it is the whole list at a table and the middle of the list
  // otherwise.
  const help = [
    inputs.hasSupport && supportEntry(entry, texts),
    inputs.hasAllergyInformation && allergyEntry(entry, texts),
  ];
  if (inputs.isNewDineInFlow) return help;
  // As in `getMore`, the toggle must come first. The two slots of `help` take positions 2 and 3,
  // and the way out comes last. The language entry is there for every flavour, whereas the phone
  // app leaves it out of the customer app.
  return [
    toggleEntry(entry, inputs.isCollapsed, texts),
    languageEntry(entry, inputs.language),
    ...help,
    inputs.canSignOut && logoutEntry(entry, texts),
  ];
}

/** Whether a card draws the entry at this place; a collapsed one keeps only its toggle. */
export function isAvailable(
  option: AccountOption | false,
  position: number,
  isCollapsed: boolean,
  gates: FeatureGateSet | Missing,
): option is AccountOption {
  // The empty slot is ruled out first, so the lines below can read the option. On a collapsed card
  // position 0 goes on to the other checks, while an entry at position 3 is refused whatever its
  // gates say.
  if (!option || (isCollapsed && position !== 0)) return false;
  // Only the wallet depends on the gates here; other keys pass without looking at them. The status
  // has to be exactly true, so an undefined one hides the wallet.
  const hasFeature = option.key !== S.WALLET.route_name || getWalletStatus(gates) === true;
  // The flavour has the last word: the favourites entry, marked as not for the customer app, is
  // dropped there although `getPromotion` always returns it.
  return hasFeature && isFeatureVisible(option);
}
