/*
 * Builds the action objects by which screens ask for navigation, start-up, country, store and web
 * page work. The functions only pack their arguments, so nothing happens until the result is
 * dispatched to the store. Reducers and workflows then pick an action by its `type` and read its
 * fields by name. Some values travel under `payload` and others under a name of their own, so
 * renaming a field here breaks its readers. Two actions feed the launch status in `launchAfter`,
 * and one replaces the state of `envConfigReducer`.
 */
import {
  APP_ACTION_TYPE,
  TYPES_CONFIG,
  TYPES_SIDE_MENU,
} from '#/K3VBaseModule/AppState/AppActions';
import type {
  RouteParams,
  SavedRoute,
  UserPosition,
  WebConfiguration,
} from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { CountryRecord, LanguageRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { AppInitializationStatus } from '#/K3VBaseModule/Constants/AppConstants';
import type { RouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { EnvConfigRecord } from './EnvConfigReducer';

// Side menu and navigation

export const refreshSideMenuAction = () => ({ type: TYPES_SIDE_MENU.REFRESH_SIDE_MENU });

export const setSideMenuActiveAction = (activeMenu: string) => ({
  type: TYPES_SIDE_MENU.SET_ACTIVE_SIDE_MENU,
  activeMenu,
});

/**
 * The screen that a sign-in leads to. With parameters, be they none, it opens always; without them
 * only when no screen lies below the sign-in, and a filled basket goes before it.
 */
export const redirectRouteAction = (route: RouteName | '', params?: RouteParams | null) => ({
  type: TYPES_SIDE_MENU.REDIRECT_ROUTE,
  route,
  params,
});

/**
 * Carries the route as `prevRoute`, whereas `setcurrentUrlRouteAction` takes the same kind of
 * value under `payload`; a reader of one can't be reused for the other as it stands.
 */
export const updateCurrentRouteURL = (prevRoute: SavedRoute | null) => ({
  type: TYPES_CONFIG.GET_CURRENT_ROUTE_URL,
  prevRoute,
});

/**
 * With the link alone, `isFirst` is false and `isLandscapeTabletWebDevice` stays undefined, so a
 * reader must tell "not stated" from false if the difference matters to it.
 */
export const deepLinkToPage = (
  payload: string,
  isLandscapeTabletWebDevice?: boolean,
  isFirst = false,
) => ({
  type: TYPES_CONFIG.DEEPLINK_TO_PAGE,
  payload,
  isLandscapeTabletWebDevice,
  /** The link has started the app. */
  isFirst,
});

export const deepLinkToTAPages = (
  countryID: LooseNumber,
  paths: readonly string[],
  appLink: string,
) => ({ type: TYPES_CONFIG.DEEP_LINK_TO_TA_PAGES, countryID, paths, appLink });

/**
 * `orderId` and `store` have the same type, so the compiler won't notice when a caller swaps them;
 * keep to the order host, order, store.
 */
export const payViaPBLFlow = (
  host: string,
  orderId: LooseNumber,
  store: LooseNumber,
  appLink?: string,
) => ({ type: TYPES_CONFIG.PBL_TO_PAY, host, orderId, store, appLink });

/**
 * Called without an argument it clears the link: both a missing and an undefined value become
 * null.
 */
export const setDeeplinkedUrl = (payload: string | null = null) => ({
  type: TYPES_CONFIG.SET_DEEPLINKED_URL,
  payload,
});

export const setcurrentUrlRouteAction = (payload: SavedRoute | null) => ({
  type: TYPES_CONFIG.SET_CURRENT_URL_ROUTE,
  payload,
});

export const setDynamicHeaderHeight = (payload: number) => ({
  type: TYPES_CONFIG.SET_HEADER_HEIGHT,
  payload,
});

// Start-up, launch status and life of the app

/** `keepsCountry`: the user has just chosen it, so the service isn't asked. */
export const appInitialSetupAction = (keepsCountry = false) => ({
  type: APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION,
  keepsCountry,
});

/**
 * `launchAfter` weighs this against the status it holds. COMPLETED and FAILED don't displace a web
 * page that is already showing, while other statuses replace what is held. `fallbackUrl` counts
 * only together with FALLBACK_SCREEN, where one that isn't a valid string is stored as null.
 */
export const setAppLaunchAPIAction = (
  payload: AppInitializationStatus,
  fallbackUrl?: string | null,
) => ({
  type: APP_ACTION_TYPE.APP_LAUNCH_API_ACTIONS,
  payload,
  fallbackUrl,
});

/**
 * Doesn't by itself reset the launch status, as `launchAfter` has no case for this type; a held
 * web page is given up on `appInitialSetupAction` instead.
 */
export const restartAppAction = () => ({ type: APP_ACTION_TYPE.APP_RESET_ACTION });

export const onAppMountedSetupAction = () => ({ type: TYPES_CONFIG.ON_APP_MOUNTED_SETUP });

/**
 * `envConfigReducer` puts this record in place of the old one and merges nothing. If the state
 * holds a base URL and a store id, a payload of only `{ config_store_id: 5 }` loses the base URL,
 * so pass the full record.
 */
export const updateConfigurationAction = (payload: EnvConfigRecord) => ({
  type: TYPES_CONFIG.SET_CONFIG_FILE_NAME,
  payload,
});

export const updateGoogleSessionToken = (googleSessionToken: string | null) => ({
  type: TYPES_CONFIG.UPDATE_GOOGLE_SESSION_TOKEN,
  googleSessionToken,
});

export const updateAppStoreRatingByUser = (ratingStatus: unknown, appVersion: string) => ({
  type: TYPES_CONFIG.APP_STORE_RATING_BY_USER,
  ratingStatus,
  appVersion,
});

export const showQuickReviewFeedbackAction = (show: boolean) => ({
  type: TYPES_CONFIG.SHOW_QUICK_REVIEW_FEEDBACK_POPUP,
  show,
});

export const showMarketingBannerAction = (payload: boolean) => ({
  type: TYPES_CONFIG.SHOW_MARKETING_BANNER,
  payload,
});

export const setEnteredEmail = (payload: string | null) => ({
  type: TYPES_CONFIG.ENTERED_EMAIL,
  payload,
});

export const setTheme = (payload: boolean) => ({ type: TYPES_CONFIG.SET_THEME, payload });

/**
 * Takes an object, not a bare flag: `{}` yields true and `{ initialLocationFetch: false }` yields
 * false. The object itself has no default, so it can't be left out.
 */
export const updateIntialLocationFetch = ({
  initialLocationFetch = true,
}: {
  initialLocationFetch?: boolean;
}) => ({ type: TYPES_CONFIG.INITIAL_LOCATION_FETCH, initialLocationFetch });

export const getUserLocationAction = () => ({ type: TYPES_CONFIG.GET_USER_LOCATION });

export const setUserCurrentLocation = (payload: UserPosition | null) => ({
  type: TYPES_CONFIG.SAVE_USER_LAST_KNOWN_LOCATION,
  payload,
});

/**
 * The address is wrapped, so readers find it at `payload.email` and not in `payload` itself.
 */
export const unsubscribeAction = (email: string) => ({
  type: TYPES_CONFIG.UN_SUBSCRIBE_TYPE,
  payload: { email },
});

// Country, language and policies

export const chooseCountryList = (screenName?: string) => ({
  type: TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG_SCREEN,
  screenName,
});

export const changeCountryConfig = (countryKey: string, countryName: string) => ({
  type: TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG,
  countryKey,
  countryName,
});

/**
 * Leaves the launch status alone: the unsupported country moved it to the country choice, and
 * `launchAfter` has no case that takes it back on this type.
 */
export const resetUnsupportedCountryResponseAction = () => ({
  type: TYPES_CONFIG.RESET_UNSUPPORTED_COUNTRY_RESPONSE,
});

/**
 * The flags go by position. To set only the last, pass undefined for the middle one:
 * `updateDefaultLanguage(language, undefined, true)` gives `notification` true and
 * `ignoreIfAlready` true.
 */
export const updateDefaultLanguage = (
  language: LanguageRecord,
  notification = true,
  ignoreIfAlready = false,
) => ({ type: TYPES_CONFIG.UPDATE_LANGUAGE, language, notification, ignoreIfAlready });

export const landingPageCall = () => ({ type: TYPES_CONFIG.LANDING_PAGE_CALL });

export const policyLookupAction = () => ({ type: TYPES_CONFIG.GET_POLICY_LOOKUP });

// Store configuration

export const getStoreConfig = (s3Response?: CountryRecord | null) => ({
  type: TYPES_CONFIG.GET_STORE_CONFIG,
  s3Response,
});

export const getStoreConfigWithStoreID = (storeId: LooseNumber) => ({
  type: TYPES_CONFIG.GET_STORE_CONFIG_WITH_STORE_ID,
  storeId,
});

/**
 * Has the same shape as `getStoreConfig`, so the type alone decides whether the menu is part of
 * the request.
 */
export const getStoreAndSyncMenuAction = (s3Response?: CountryRecord | null) => ({
  type: TYPES_CONFIG.GET_STORE_AND_SYNC_MENU,
  s3Response,
});

export const storeConfigResponseAction = (payload: StoreConfiguration | null) => ({
  type: TYPES_CONFIG.STORE_CONFIG_SUCCESS,
  payload,
});

/**
 * Same payload as `storeConfigResponseAction` under another type; the compiler accepts either, so
 * the choice of function decides which record is meant.
 */
export const prevStoreConfigResponseAction = (payload: StoreConfiguration | null) => ({
  type: TYPES_CONFIG.PREV_STORE_CONFIG_SUCCESS,
  payload,
});

export const setPrevToCurrentStoreAction = (payload: StoreConfiguration | null) => ({
  type: TYPES_CONFIG.GET_TEMP_PREV_STORE_CONFIG,
  payload,
});

export const resetStoreConfigAction = () => ({ type: TYPES_CONFIG.RESET_STORE_CONFIG });

/**
 * Only carries the address. The switch to the web page needs `setAppLaunchAPIAction` with
 * FALLBACK_SCREEN, since `launchAfter` doesn't react to this type.
 */
export const updateFallbackUrl = (takeawayFallbackUrl?: string | null) => ({
  type: TYPES_CONFIG.TAKEAWAY_FALL_BACK,
  takeawayFallbackUrl,
});

// The web page: configuration, style sheet, structured data and cookies

export const setInitialWebConfig = (
  result: WebConfiguration | null,
  appName?: string,
  town?: string,
  postCode?: string,
) => ({
  type: TYPES_CONFIG.GET_INITIAL_CONFIG_WEB,
  payload: { result, appName, town, postCode },
});

export const setPrerenderStoreData = (payload: StoreConfiguration | null) => ({
  type: TYPES_CONFIG.GET_PRE_RENDERED_STORE,
  payload,
});

export const getCustomerCSSURL = (payload?: unknown) => ({
  type: TYPES_CONFIG.GET_CUSTOMER_STORE_CSS,
  payload,
});

/**
 * Copies the top level, so keys that the caller later sets on `record` don't reach the action;
 * nested objects are still shared with it.
 */
export const getOldCSS = (record: ServerRecord) => ({
  type: TYPES_CONFIG.GET_OLD_CSS,
  payload: { ...record },
});

/**
 * Shares its type with `getCSSTemplate`, so a reader can't tell the two apart. The record given
 * here should therefore already have that function's shape, with `websiteBackground` and
 * `navMenuTextColor` as objects.
 */
export const setCSSTemplateAction = (payload: ServerRecord) => ({
  type: TYPES_CONFIG.GET_CSS_TEMPLATE,
  payload,
});

/**
 * The named values come after the spread and so win over keys of the same name in `variables`,
 * even when they are undefined: `{ navColor: 'red' }` with an undefined `navColor` ends as
 * undefined. `websiteBackground` and `navMenuTextColor` are replaced whole, so other keys inside
 * them are lost.
 */
export const getCSSTemplate = (
  variables: ServerRecord,
  navColor: string | undefined,
  primaryColor: string | undefined,
  backgroundImage: string | undefined,
  color: string | undefined,
) => ({
  type: TYPES_CONFIG.GET_CSS_TEMPLATE,
  payload: {
    ...variables,
    navColor,
    primaryColor,
    websiteBackground: { backgroundImage },
    navMenuTextColor: { color },
  },
});

/**
 * An omitted `dataList` arrives as null, so readers can test for null alone.
 */
export const getSchemaAction = (route: string, dataList: unknown = null) => ({
  type: TYPES_CONFIG.GET_SCHEMA_TYPE,
  route,
  dataList,
});

export const setIsCookiesConsentEnabledAction = (payload: boolean) => ({
  type: TYPES_CONFIG.SET_IS_COOKIES_CONSENT_ENABLED,
  payload,
});

/**
 * Holds the user's answer apart from whether consent is asked for at all, which
 * `setIsCookiesConsentEnabledAction` carries; setting one leaves the other action's value
 * untouched.
 */
export const setIsCookiesAcceptedAction = (payload: boolean) => ({
  type: TYPES_CONFIG.SET_IS_COOKIES_ACCEPTED,
  payload,
});
