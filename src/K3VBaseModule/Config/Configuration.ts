/*
 * Answers which address, store, franchise and API version apply, given an environment record that
 * the caller passes in. getConfiguration takes that record from the state or picks a default by
 * flavour, and the getters then read single fields from it. Where the platform or a missing record
 * calls for it, they use the web host or the constants of the build instead. updateConfiguration
 * goes the other way and puts a new record into the store.
 */
import type { RootState } from '#/App/rootReducer';
import { put } from '#/K3VBaseModule/Store/effects';
import { buildKeys } from '#/platform/build/buildKeys';
import type { WebConfiguration } from '../AppState/AppModels';
import type { EnvConfigRecord } from '../AppState/EnvConfigReducer';
import { updateConfigurationAction } from '../AppState/StartupActions';
import { APP_TYPE_CONSTANTS, type AppType, WEB_CONSTANTS } from '../Constants/AppConstants';
import { isCustomerApp, isDebugBuildType, isFranchiseApp, isYumviaApp } from '../Utils/Flavour';
import { isValidElement } from '../Utils/Guards';
import { getSlashAPI, getWebHost, isWeb } from '../Utils/Platform';
import { AppConfig } from './AppConfig';
import {
  DEFAULT_CONFIGURATOR,
  FRANCHISE_DEFAULT_CONFIGURATOR,
  WEB_DEFAULT_CONFIGURATOR,
  YUMVIA_DEFAULT_CONFIGURATOR,
} from './EnvConfigurator';
import { readEnvConfig } from './EnvironmentGetters';
import { BASE_URL } from './Environments';

/**
 * Hides TypeScript's own Record type within this module, so a mapped type can't be written with
 * that name here.
 */
type Record = EnvConfigRecord | null | undefined;

function defaultConfigurator(): EnvConfigRecord {
  // Asked first, so the marketplace default wins even where the franchise check would hold too.
  if (isYumviaApp()) return YUMVIA_DEFAULT_CONFIGURATOR;
  return isFranchiseApp() ? FRANCHISE_DEFAULT_CONFIGURATOR : DEFAULT_CONFIGURATOR;
}

/** The environment configurator's record, or the flavour's default. */
export const getConfiguration = (state: Pick<RootState, 'envConfigState'>): EnvConfigRecord =>
  readEnvConfig(state.envConfigState?.envConfigData) ?? defaultConfigurator();

export const getInitialConfigWeb = (state: Pick<RootState, 'appState'>): WebConfiguration =>
  state.appState?.initialConfigWeb ?? WEB_DEFAULT_CONFIGURATOR;

/** Towards the back end the marketplace names itself a franchise. */
export const getAppType = (): AppType =>
  buildKeys.APP_TYPE === APP_TYPE_CONSTANTS.YUMVIA
    ? APP_TYPE_CONSTANTS.FRANCHISE
    : buildKeys.APP_TYPE;

/**
 * The second fallback covers a record whose address is null or undefined. An empty text is kept,
 * since ?? doesn't replace it.
 */
const phoneBaseUrl = (record: Record) => (record ? record.config_base_url : BASE_URL) ?? BASE_URL;

/**
 * On the web the record has no say. On phones the result is the same as that of
 * getBaseURLWithoutSlash.
 */
export const getBaseURL = (record?: Record): string =>
  isWeb() ? getSlashAPI() : phoneBaseUrl(record);

/** For static files: texts, feature gates, configuration. */
export const getBaseURLWithoutSlash = (record?: Record): string =>
  isWeb() ? WEB_CONSTANTS.PROTOCOL + getWebHost() : phoneBaseUrl(record);

/** The takeaway that requests stand for. */
export function getStoreId(record?: Record): string | number | null | undefined {
  if (isCustomerApp()) return record?.config_store_id ?? AppConfig.STORE_ID;
  // The basket's store goes before the configured one, and null says that the record names
  // neither. The build's store is not used as a fallback here, unlike in the customer app.
  return record?.basket_store_id ?? record?.config_store_id ?? null;
}

/**
 * The customer app makes no difference between the two stores, so it gets the answer of
 * getStoreId.
 */
export const getFranchiseStoreId = (record?: Record): string | number | null | undefined =>
  isCustomerApp() ? getStoreId(record) : (record?.config_franchise_store_id ?? AppConfig.STORE_ID);

// A record that lacks the franchise says that there is none.
export const getFranchiseId = (record?: Record): string | number | null | undefined =>
  record ? record.config_franchise_id : AppConfig.FRANCHISE_ID;

export function getFranchiseHost(record?: Record): string | null | undefined {
  if (isWeb()) return getWebHost();
  // A record without a host gives undefined; the build's host serves only where there is no record
  // at all.
  return record ? record.config_franchise_host : AppConfig.FRANCHISE_HOST;
}

/** Debug builds may try another version; without a record they answer false. */
export const getApiVersion = (record?: Record): string | false | null | undefined =>
  isDebugBuildType() ? (record?.config_api_version ?? false) : AppConfig.API_VERSION;

export const getPassport = () => '1';

/**
 * Gives '' both for text that the guard refuses and for text that isn't JSON, so callers needn't
 * catch. What was parsed is unchecked, hence the unknown type, and must be narrowed before use.
 */
export function constructBuildInfo(text: string | null | undefined): unknown {
  try {
    return isValidElement(text) ? JSON.parse(text) : '';
  } catch {
    return '';
  }
}

/** Replaces the record whole: give a complete one. */
export function* updateConfiguration(record: EnvConfigRecord) {
  yield* put(updateConfigurationAction(record));
}
