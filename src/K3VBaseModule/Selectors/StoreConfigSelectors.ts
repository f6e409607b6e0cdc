/*
 * Reads the record of the takeaway on show and answers for its address, menu version, payment
 * rules and type. Nearly everything starts from selectStoreConfigResponse, which may hold nothing,
 * so each selector settles its own fallback. Many answers also depend on the flavour of the build
 * or on running in a browser, and those checks come before the record is used. The customer
 * variant of the record is null outside a takeaway's own app, which switches off what hangs on it.
 */
import type { RootState } from '#/App/rootReducer';
import { MENU_V3_5_VERSION, MENU_V3_VERSION } from '#/AppModules/AddressModule/AddressConstants';
import type { StoreConfiguration } from '../AppState/StoreModels';
import { AppConfig } from '../Config/AppConfig';
import { getConfiguration, getFranchiseHost } from '../Config/Configuration';
import { COUNTRY_ID } from '../Config/CountryConfig';
import { FRANCHISE_NAME } from '../Config/Environments';
import { Constants, STORE_TYPE, type StoreType } from '../Constants/Constants';
import { isCustomerApp, isFranchiseApp } from '../Utils/Flavour';
import {
  boolValue,
  isNonEmptyString,
  isValidElement,
  isValidString,
  safeFloatValue,
  safeStringValue,
} from '../Utils/Guards';
import { getWebHost, isWeb } from '../Utils/Platform';
import { selectCountryId } from './CountrySelectors';
import { selectInitialConfigWeb } from './UserSelectors';

export const selectStoreConfigResponse = (state: RootState) => state.appState.storeConfigResponse;

export const selectCustomerStoreConfigResponse = (state: RootState) =>
  isCustomerApp() ? selectStoreConfigResponse(state) : null;

/** Where the app is in the shops. A takeaway's own app has its own pages. */
export function selectStorePages(state: RootState) {
  const takeaway = selectStoreConfigResponse(state);
  if (isCustomerApp()) return { ios: takeaway?.ios_link, android: takeaway?.android_link };
  // The empty object lets callers read both links without a check while the configuration is
  // missing.
  return state.appState.s3ConfigResponse?.config?.links?.app_store ?? {};
}

/** The record of the basket's takeaway, for the way back to it from another one. */
export const selectBasketStoreConfig = (state: RootState) => state.appState.prevStoreConfigResponse;

export const selectReOrderStoreConfigResponse = (state: RootState) =>
  state.orderManagementState.reOrderStoreConfiguration;

/**
 * Before a record is loaded, or when it has no id, the id built into the app stands in.
 */
export const selectStoreId = (state: RootState) =>
  selectStoreConfigResponse(state)?.id ?? AppConfig.STORE_ID;

export function selectTakeawayName(state: RootState): string {
  const name = selectStoreConfigResponse(state)?.name;
  return isValidString(name) ? name : '';
}

/**
 * Without a record this is an empty string, but a record without a phone gives undefined.
 */
export function selectPhone(state: RootState): string | undefined {
  const store = selectStoreConfigResponse(state);
  return store ? store.phone : '';
}

export const selectCustomerStoreHost = (state: RootState) => selectStoreConfigResponse(state)?.host;
export const selectCollectionTime = (state: RootState) =>
  selectStoreConfigResponse(state)?.collection_time;
export const selectDeliveryTime = (state: RootState) =>
  selectStoreConfigResponse(state)?.delivery_time;
export const selectAskPostCode = (state: RootState) =>
  selectStoreConfigResponse(state)?.ask_postcode_first;
export const selectAllergyRedirectLink = (state: RootState) =>
  selectStoreConfigResponse(state)?.allergens_content ?? null;
export const selectAdvanceLoyaltySchemeStatus = (state: RootState) =>
  selectStoreConfigResponse(state)?.ADVANCED_LOYALTY_SCHEME;
export const selectAdvanceLoyaltySchemeForceMigrationStatus = (state: RootState) =>
  selectStoreConfigResponse(state)?.ADVANCED_LOYALTY_SCHEME_FORCE_MIGRATION;

/**
 * Only the exact ENABLED value counts; a missing setting is the same as off.
 */
export const preOrderSelectDateOnly = (state: RootState): boolean =>
  selectStoreConfigResponse(state)?.set_preorder_to_select_date_only === Constants.ENABLED;
export const getIsPreOrderASAP = (state: RootState): boolean =>
  selectStoreConfigResponse(state)?.pre_order_asap === Constants.ENABLED;

export function selectHost(state: RootState): string | undefined {
  // In a browser the page's own host is used, even when a record is loaded.
  if (isWeb()) return getWebHost();
  const store = selectStoreConfigResponse(state);
  return store ? store.host : '';
}

/** The host that a device registers for push messages with; the marketplace's app has none. */
export function selectPushNotificationHost(state: RootState): string | undefined {
  if (isWeb()) return getWebHost();
  // An empty host in the configuration also falls back to the built-in one, because of the ||
  // here.
  if (isFranchiseApp())
    return getFranchiseHost(getConfiguration(state)) || AppConfig.FRANCHISE_HOST;
  // Outside a takeaway's own app the record is null here, so the result is undefined.
  return selectCustomerStoreConfigResponse(state)?.host;
}

/** One line; each part after the number ends in a comma and a blank. */
export function selectTakeawayAddressSelector(state: RootState): string {
  const store = selectStoreConfigResponse(state);
  const start = isNonEmptyString(store?.number) ? `${store.number} ` : '';
  // Missing parts are left out, and a blank also goes before each part. Number 12, High St and
  // Leeds give "12  High St,  Leeds, " with doubled blanks and an ending comma.
  return [store?.street, store?.city, store?.town, store?.postcode]
    .filter(isNonEmptyString)
    .reduce((line, part) => `${line} ${part}, `, start);
}

// Menu version

type Store = StoreConfiguration | null | undefined;

/**
 * The new version may stand in either of two places, as a number or a string, hence the comparison
 * as strings.
 */
const isV3_5 = (store: Store): boolean =>
  [store?.menu_version?.new_value?.version, store?.menu_version?.data?.new_version].some(
    (version) => String(version) === MENU_V3_5_VERSION,
  );

export function selectStoreV3Status(state: RootState) {
  const menu = selectStoreConfigResponse(state)?.menu_version;
  // There are three results: undefined without a status, an empty string for a menu that isn't V3,
  // and otherwise the status itself.
  if (!isValidElement(menu?.status)) return undefined;
  const isV3 = [menu.value?.version, menu.data?.version].some((version) =>
    MENU_V3_VERSION.includes(String(version)),
  );
  return isV3 ? menu.status : '';
}

/**
 * A caller may pass a record to ask about another takeaway; null or nothing means the one on show.
 */
export const selectStoreV3_5Status = (state: RootState, record?: Store): boolean => {
  const store = record ?? selectStoreConfigResponse(state);
  return (
    Boolean(state.appConfiguratorState.isV3_5FeatureEnabled && store?.menu_version?.status) &&
    isV3_5(store)
  );
};

export function selectStoreMenuVersion(state: RootState): string | undefined {
  const store = selectStoreConfigResponse(state);
  const menu = store?.menu_version;
  if (!isValidElement(menu?.status)) return undefined;
  // A 3.5 menu is reported as '3', whether or not the app's 3.5 feature is switched on.
  if (isV3_5(store)) return '3';
  // The version under value goes before the one under data, and a number such as 3.1 becomes
  // '3.1'.
  const version = menu.value?.version ?? menu.data?.version;
  return isValidElement(version) ? String(version) : undefined;
}

// Payment and access

/** The discount for cash, as a fraction of the price. */
export function selectDualPricePercentage(state: RootState): number {
  const store = selectCustomerStoreConfigResponse(state);
  // Only the first discount in the list is used.
  const percent = store?.cash_discounts?.[0]?.percent;
  // A percent of 5 gives 0.05. Without dual pricing, or outside a takeaway's own app, the discount
  // is 0.
  return store?.DUAL_PRICE === Constants.ENABLED ? safeFloatValue(percent) / 100 : 0;
}

export function selectDisableCashForAlcohol(state: RootState) {
  const rule = selectStoreConfigResponse(state)?.DISABLE_CASH_FOR_ALCOHOL;
  // The takeaway's own rule decides if it says either enabled or disabled. Anything else, such as
  // a missing rule, leaves it to the app-wide setting.
  const ownRule = safeStringValue(rule).toUpperCase();
  if (ownRule === Constants.ENABLED) return true;
  if (ownRule === Constants.DISABLED) return false;
  return state.appConfiguratorState.disable_cash_for_alcohol;
}

export function selectIsStoreAccessible(state: RootState): boolean {
  // The default covers a missing record and a missing field, so a takeaway is accessible unless
  // its record says otherwise. A null isn't replaced and goes on to boolValue.
  const { isStoreAccessible = true } = selectStoreConfigResponse(state) ?? {};
  return isCustomerApp() || boolValue(isStoreAccessible);
}

/**
 * The chosen country comes first. Failing that, a takeaway's own app asks its record, and other
 * builds ask the site's initial configuration.
 */
function selectTypeCountryId(state: RootState) {
  return (
    selectCountryId(state) ??
    (isCustomerApp()
      ? selectCustomerStoreConfigResponse(state)?.country_id
      : selectInitialConfigWeb(state)?.country?.code)
  );
}

/**
 * A takeaway's own app knows its business type from the record; elsewhere the web host's name
 * decides.
 */
const isGiftShop = (state: RootState): boolean =>
  isCustomerApp()
    ? selectCustomerStoreConfigResponse(state)?.businessType === STORE_TYPE.GIFT
    : getWebHost().includes(FRANCHISE_NAME.PETALVEX);

export function selectStoreType(state: RootState): StoreType {
  // The country is checked first, so a gift shop in the US is a TAKEOUT as well.
  if (selectTypeCountryId(state) === COUNTRY_ID.US) return STORE_TYPE.TAKEOUT;
  return isGiftShop(state) ? STORE_TYPE.GIFT : STORE_TYPE.TAKEAWAY;
}
