/*
 * Builds the actions that report what start-up has found, such as the country, feature gates,
 * policies, language and device ids, and those that set watchers going. Like the request actions,
 * they are plain objects without effect until dispatched. Four of them also drive `launchAfter`,
 * which looks at their type and not at their payload, so dispatching one moves the launch on even
 * when it carries null. That makes their order matter.
 */
import { TYPES_CONFIG, TYPES_SIDE_MENU } from '#/K3VBaseModule/AppState/AppActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { CountryRecord, LanguageRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { AppConfiguratorState } from './AppConfiguratorReducer';
import type { BestMatchWeightage, FeatureGateSet, PolicyLookup, SideMenuEntry } from './AppModels';

// What the start and its workflows have found out, and the watchers that they start.

export const setSideMenuAction = (payload: {
  readonly visibleSideMenuItems: readonly SideMenuEntry[];
  readonly hiddenSideMenuItems: readonly SideMenuEntry[];
}) => ({ type: TYPES_SIDE_MENU.SET_SIDE_MENU, payload });

/**
 * Moves the launch status to SHOW_COUNTRY_PICK, even when a web page is held.
 */
export const chooseCountryConfigScreenSuccessAction = () => ({
  type: TYPES_CONFIG.CHOOSE_COUNTRY_CONFIG_SCREEN_SUCCESS,
});

/**
 * A null payload clears nothing in the launch status: it leads to the country choice just as a
 * record does.
 */
export const unsupportedCountryResponseAction = (payload: CountryRecord | null) => ({
  type: TYPES_CONFIG.UNSUPPORTED_COUNTRY_RESPONSE,
  payload,
});

/**
 * Drops a held web page and returns the launch to its state before the start; other statuses stay.
 * If the country has a web page, dispatch its FALLBACK_SCREEN after this action, or it is wiped
 * out again.
 */
export const s3ConfigSuccessAction = (payload: CountryRecord | null) => ({
  type: TYPES_CONFIG.S3_CONFIG_SUCCESS,
  payload,
});

export const manualCountrySwitchAction = (payload: string | null) => ({
  type: TYPES_CONFIG.MANUAL_COUNTRY_SWITCH,
  payload,
});

/**
 * Ends the launch as COMPLETED, also after FAILED and also without a payload, unless a web page is
 * held. Dispatch it only once the gates are settled, for better or worse.
 */
export const countryBaseFeatureGateSuccessAction = (
  payload?: FeatureGateSet | null,
  countryID?: number,
) => ({ type: TYPES_CONFIG.COUNTRY_BASE_FEATURE_GATE_SUCCESS, payload, countryID });

export const policyLookupSuccessAction = (payload: PolicyLookup | null) => ({
  type: TYPES_CONFIG.POLICY_LOOKUP_SUCCESS,
  payload,
});

export const updateLanguageSuccessAction = (language: LanguageRecord | null) => ({
  type: TYPES_CONFIG.UPDATE_LANGUAGE_SUCCESS,
  language,
});

export const setAppLaunchTimeAction = () => ({ type: TYPES_CONFIG.SET_APP_LAUNCH_TIME });

export const setAppVersionAction = (version: string | null) => ({
  type: TYPES_CONFIG.SET_APP_VERSION,
  version,
});

export const setAppUniqueIdAction = (deviceUniqueID: string | null) => ({
  type: TYPES_CONFIG.SET_APP_UNIQUE_ID,
  deviceUniqueID,
});

export const setOrderStatusListenerAction = (listenerTask: unknown) => ({
  type: TYPES_CONFIG.SET_ORDER_STATUS_LISTENER,
  listenerTask,
});

export const appConfigSuccessAction = (payload: ServerRecord | null) => ({
  type: TYPES_CONFIG.APP_CONFIG_SUCCESS,
  payload,
});

export const updateBestMatchResponseAction = (bestMatchResponse?: BestMatchWeightage | null) => ({
  type: TYPES_CONFIG.UPDATE_BEST_MATCH_RESPONSE,
  bestMatchResponse,
});

export const updateStoreConfigResponseForViewSuccessAction = (
  payload: StoreConfiguration | null,
) => ({ type: TYPES_CONFIG.UPDATE_STORE_CONFIG_RESPONSE_FOR_VIEW_SUCCESS, payload });

export const resetStoreAndConfigResponseAction = () => ({
  type: TYPES_CONFIG.RESET_STORE_AND_BASKET_CONFIG,
});

/**
 * Has a type apart from `resetStoreAndConfigResponseAction`, so a reducer that must clear on both
 * needs a case for each.
 */
export const resetExpiredBasketAction = () => ({ type: TYPES_CONFIG.RESET_EXPIRED_BASKET });

export const setGuestLoginDataAction = (payload: string | null) => ({
  type: TYPES_CONFIG.SET_GUEST_LOGIN_DATA,
  payload,
});

/**
 * Takes a whole `AppConfiguratorState`, not a part of one, so build it from the current state when
 * only one setting changes.
 */
export const setAppConfiguratorAction = (payload: AppConfiguratorState) => ({
  type: TYPES_CONFIG.SET_APP_CONFIGURATOR,
  payload,
});

export const watchOrderStatusEventAction = () => ({ type: TYPES_CONFIG.WATCH_ORDER_STATUS_EVENT });

export const watchLinkingEventAction = () => ({ type: TYPES_CONFIG.WATCH_LINKING_EVENT });

export const orderStatusEventOccuredAction = (payload?: LooseNumber | null) => ({
  type: TYPES_CONFIG.ORDER_STATUS_EVENT_OCCURED,
  payload,
});
