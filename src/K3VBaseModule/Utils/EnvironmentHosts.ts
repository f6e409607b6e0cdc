/*
 * Picks the values that depend on country, environment and kind of app: hosts, franchise and store
 * ids, reCAPTCHA keys, names and languages. The country lookups find a row in `COUNTRY_DATA` and
 * let the environment record choose the column. Where a row or column is empty, hosts become an
 * empty string and ids fall back to the product's defaults. Some answers on the web come from the
 * page's own host, and the record is then ignored.
 */
import { isTestType } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { buildKeys } from '#/platform/build/buildKeys';
import {
  AppConfig,
  DISABLE_IP_ADDRESS_FOR_RECAPTCHA,
  LANGUAGE,
  type Language,
} from '../Config/AppConfig';
import { getAppType } from '../Config/Configuration';
import { COUNTRY_DATA, type CountryRow } from '../Config/CountryData';
import type { EnvConfigData } from '../Config/EnvConfigurator';
import { getEnvHost } from '../Config/EnvironmentGetters';
import { DEFAULT_STORE_ID, YUMVIA_FRANCHISE_ID } from '../Config/Environments';
import { OUTSIDE_LINKS } from '../Constants/AppConstants';
import { isCustomerApp, isYumviaApp } from './Flavour';
import { isValidString, safeIntValue } from './Guards';
import { getWebHost, isLowerEnvironment, isWeb } from './Platform';

/**
 * The chat host has no partner in `FRANCHISE_FIELD`, so it can't be used to choose a franchise id.
 */
type HostField = 'host' | 'sit_host' | 'preprod_host' | 'SIT_CX_HOST';

export interface FranchiseHost {
  readonly franchise: string;
}

/**
 * The match is strict: the text "1" doesn't find the id 1.
 */
const rowOf = (countryId: unknown): CountryRow | undefined =>
  COUNTRY_DATA.data.find(({ id }) => id === countryId);

/**
 * An unknown country and a row without this host both give an empty string, so check for it before
 * reading `franchise`.
 */
function franchiseHost(countryId: unknown, field: HostField): FranchiseHost | '' {
  const host = rowOf(countryId)?.[field];
  return host ? { franchise: host } : '';
}

export function getHostBasedOnEnv(
  countryId: unknown,
  data?: EnvConfigData,
): FranchiseHost | string {
  // The web answer is a plain string, not a `FranchiseHost`, hence the wider return type.
  if (isWeb()) return getWebHost();
  return franchiseHost(countryId, isTestType(data) ? 'sit_host' : 'host');
}

export function getHostBasedOnURL(
  countryId: unknown,
  data?: EnvConfigData,
  forChat = false,
): FranchiseHost | '' {
  // `forChat` matters for test environments only; elsewhere chat shares the ordinary host.
  if (!isTestType(data)) return franchiseHost(countryId, getEnvHost(data));
  return franchiseHost(countryId, forChat ? 'SIT_CX_HOST' : 'sit_host');
}

/**
 * Pairs each host column with the franchise id column of the same environment. A new environment
 * needs an entry here, or its id can't be looked up.
 */
const FRANCHISE_FIELD = {
  host: 'franchise_id',
  sit_host: 'sit_franchise_id',
  preprod_host: 'preprod_franchise_id',
} as const;

/** The product's franchise in a country; without a record the live one, whatever the country. */
export function getFranchiseIdBasedOnURL(countryId: unknown, data?: EnvConfigData): string {
  if (!data) return YUMVIA_FRANCHISE_ID.LIVE;
  const field = isTestType(data) ? 'sit_host' : getEnvHost(data);
  const row = rowOf(countryId);
  // The host decides whether the row's id counts. A test record reads `sit_franchise_id` only if
  // `sit_host` is filled; otherwise the product's QA id is returned.
  if (row?.[field]) return row[FRANCHISE_FIELD[field]];
  return isTestType(data) ? YUMVIA_FRANCHISE_ID.QA : YUMVIA_FRANCHISE_ID.LIVE;
}

/** Takes the id as text too. */
export function getCountryBasedYumviaStoreID(countryId: unknown, data?: EnvConfigData): string {
  const row = COUNTRY_DATA.data.find(({ id }) => String(id) === String(countryId));
  // An empty store id falls back to the default as a missing one does.
  return isTestType(data)
    ? row?.sit_yumvia_store_id || DEFAULT_STORE_ID.YUMVIA_SIT
    : row?.yumvia_store_id || DEFAULT_STORE_ID.YUMVIA_LIVE;
}

/**
 * On the web the page's host alone decides; in the apps it is the record, and pre-production
 * counts as a test place too.
 */
function isTestPlace(config: EnvConfigData): boolean {
  if (!isWeb()) return isTestType(config) || getEnvHost(config) === 'preprod_host';
  const host = getWebHost();
  return isLowerEnvironment(host) || host.includes('preprod');
}

export function getReCaptchaKey({
  config,
  networkIp,
}: {
  config?: EnvConfigData;
  networkIp?: string | null;
}): string {
  const keys = isCustomerApp() ? AppConfig.nativeReCaptchaToken : AppConfig.reCaptchaToken;
  // Comes before the environment check, so a listed network gets the automation key even on live.
  // Without an address the step is skipped.
  if (networkIp && DISABLE_IP_ADDRESS_FOR_RECAPTCHA.includes(networkIp)) return keys.AUTOMATION;
  return isTestPlace(config) ? keys.QA : keys.LIVE;
}

interface WebViewStore {
  readonly id?: unknown;
  readonly name?: unknown;
  readonly web_view?: unknown;
}

/** The page on which a takeaway is ordered from inside a web view. */
export function getWebviewUrl(store: WebViewStore): string {
  const site = isYumviaApp() ? OUTSIDE_LINKS.productOrdering : OUTSIDE_LINKS.clientOrdering;
  // The id in the path is five times the store's: store 12 becomes "/-/60".
  return `${site}${store.name}/-/${safeIntValue(store.id) * 5}`;
}

/**
 * Letter case doesn't matter. A missing store turns into the text "UNDEFINED", which isn't in the
 * list, so the answer is false.
 */
export const isWebviewEnabled = (store: WebViewStore | null | undefined): boolean =>
  ['YES', 'ENABLED'].includes(String(store?.web_view).toUpperCase());

/** In the customer app the takeaway's own name; elsewhere the build's. */
export const getAppName = (name?: string | null): string | undefined =>
  (isCustomerApp() ? name : undefined) ?? buildKeys.APP_NAME;

/**
 * Outside the web the given name is not passed on, so the build's name is returned even in the
 * customer app.
 */
export function getAppNameForWeb(name?: string | null): string | undefined {
  if (!isWeb()) return getAppName();
  return isValidString(name) ? name : getAppType();
}

type MaybeLanguage = Language | null | undefined;

export const getDefaultLanguageName = (language?: MaybeLanguage): Language =>
  isValidString(language) ? language : LANGUAGE().default;

/**
 * Only null or undefined gives way to the default.
 */
export const getSelectedLanguage = (
  selected?: MaybeLanguage,
  defaultLanguage?: MaybeLanguage,
): Language => selected ?? getDefaultLanguageName(defaultLanguage);

/**
 * Looks at the name, not the language: a selected language with a blank name still yields the
 * default's name.
 */
export function getSelectedLanguageName(
  selected?: MaybeLanguage,
  defaultLanguage?: MaybeLanguage,
): string {
  const name = selected?.name;
  return isValidString(name) ? name : getDefaultLanguageName(defaultLanguage).name;
}
