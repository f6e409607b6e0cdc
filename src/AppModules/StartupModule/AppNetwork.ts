/*
 * Describes the requests that configure the app and fetch its texts; nothing is sent from here.
 * Each builder returns a plain ApiRequest with a method, an address and flags, which the caller
 * hands on. Most addresses go through apiUrl, where a value named in braces fills the path and the
 * others become the query. The platform and the flavour are asked at the time of the call, so the
 * same builder can give different addresses on a phone and on a site.
 */
import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import type {
  BestMatchWeightage,
  PolicyLookup,
  UnsubscribeAnswer,
  WebConfiguration,
} from '#/K3VBaseModule/AppState/AppModels';
import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { getBaseURLWithoutSlash } from '#/K3VBaseModule/Config/Configuration';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { GateFile } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateModels';
import { API_TYPE, WEB_APP_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import { APP, apiUrl, appNamed, NAME_ONLY, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import {
  BASE_API_CONFIG,
  BASE_PRODUCT_CONFIG,
  NETWORK_METHOD,
} from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { ListAnswer, LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost, getWebInitialConfigUrl, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { buildKeys } from '#/platform/build/buildKeys';
import type { Query } from '#/platform/network/query';

const { GET, POST } = NETWORK_METHOD;
const { applicationName } = BASE_API_CONFIG;
const { product_id, gdpr_Platform_id } = BASE_PRODUCT_CONFIG;

/** Makes each address new, so that no cache answers it. */
const uncached = () => ({ date: new Date().toISOString() });

/** A file that is the same for everybody: no session and no takeaway belong to it. */
const fileRequest = <Answer>(url: string): ApiRequest<Answer> => ({
  method: GET,
  url,
  isAuthRequired: false,
  isAccessTokenRequired: false,
  excludeStoreId: true,
});

/**
 * Shared by both takeaway requests. It leaves excludeStoreId unset, unlike fileRequest, because on
 * a phone the app's store id is what picks the takeaway.
 */
const storeRequest = (
  onSite: Query,
  config?: ApiRequest['config'],
): ApiRequest<StoreConfiguration> => {
  // On a phone everything in onSite is dropped, and the query holds just the app's name and the
  // time. On a site, poc1 gives "&host=bella.test&WebDevice&poc1" behind them: NAME_ONLY writes a
  // name without "=" or a value.
  const site: Query = isWeb() ? { host: getWebHost(), WebDevice: NAME_ONLY, ...onSite } : {};
  return {
    method: GET,
    url: apiUrl('/consumer/store', { ...APP, ...uncached(), ...site }),
    ...(config && { config }),
    isAuthRequired: false,
  };
};

/**
 * For files whose address starts with the back end's own base. The builders pass a null or missing
 * config on to getBaseURLWithoutSlash unchecked, and add the slash after the base themselves.
 */
interface OfBackEnd {
  readonly config?: EnvConfigRecord | null;
}

/** The requests that configure the app. */
export const appBase = {
  featureGateAPICall: ({ portal, config }: OfBackEnd & { readonly portal: string }) =>
    fileRequest<GateFile>(
      apiUrl(`${getBaseURLWithoutSlash(config)}/lang/mobile/featuregate/{portal}.json`, {
        portal,
        ...uncached(),
      }),
    ),

  // The type is put in lower case because it becomes the file's name in the path.
  defaultAppConfiguratorAPICall: ({ appType, config }: OfBackEnd & { readonly appType: string }) =>
    fileRequest<AppConfiguratorState>(
      apiUrl(`${getBaseURLWithoutSlash(config)}/lang/mobile/featuregate/default/{app}.json`, {
        app: appType.toLowerCase(),
        ...uncached(),
      }),
    ),

  appConfiguratorAPICAll: ({
    id,
    config,
  }: OfBackEnd & { readonly id: LooseNumber | null | undefined }) =>
    fileRequest<AppConfiguratorState>(
      apiUrl(`${getBaseURLWithoutSlash(config)}/static/features/{id}/{app}/config.json`, {
        id: String(id),
        app: applicationName.toLowerCase(),
        ...uncached(),
      }),
    ),

  // Takes no base from a config, so it can be built before one is known.
  makeAppConfigCall: () =>
    fileRequest<ServerRecord>(apiUrl('/lang/mobile/theme/ca_theme.json', uncached())),

  makeFeatureGateAPICall: (): ApiRequest<ServerRecord> => ({
    method: GET,
    url: apiUrl('/product/{product_id}/platform/{gdpr_Platform_id}/features/options', {
      product_id,
      gdpr_Platform_id,
      ...APP,
    }),
    isAuthRequired: false,
  }),

  /** The takeaway of the site, or of the app's store id. */
  makeStoreConfigCall: () => storeRequest({ poc1: NAME_ONLY }),

  // The store always travels in the header. On a site it is in the query as well, where 'NA'
  // replaces a store that isValidString turns down; with no store the address ends in
  // "&poc2&storeId=NA".
  makeStoreConfigCallWithStoreID: ({ store }: { readonly store?: LooseNumber | null }) =>
    storeRequest(
      { poc2: NAME_ONLY, storeId: isValidString(store) ? store : 'NA' },
      { headers: { store } },
    ),

  makePolicyLookupCall: (): ApiRequest<PolicyLookup> => ({
    method: GET,
    url: apiUrl('/lookup/product/{product_id}/policy', { product_id, ...APP }),
    isAuthRequired: false,
    excludeStoreId: true,
  }),

  /** The one request that names the marketplace's app as what it is. */
  makeLocationInitialConfig: ({
    chosen,
    host,
  }: {
    /** The name of the country that the user has chosen himself. */
    readonly chosen?: string;
    /**
     * Goes into the query unchanged: 42 gives "&host=42".
     */
    readonly host?: LooseNumber | null;
  }): ApiRequest<CountryRecord> => ({
    method: GET,
    url: apiUrl('location/initial', { ...appNamed(buildKeys.APP_TYPE), host }),
    params: { isManualSwitch: chosen !== undefined },
    ...(chosen !== undefined && { config: { headers: { locale: chosen } } }),
    isAuthRequired: false,
    isAccessTokenRequired: false,
    excludeStoreId: true,
  }),

  /** How much each quality of a takeaway counts when the list is sorted by best match. */
  makeS3BestMatchWeightageCall: ({ config }: OfBackEnd): ApiRequest<BestMatchWeightage> => ({
    method: GET,
    url: apiUrl(
      `${getBaseURLWithoutSlash(config)}/lang/yumvia/best_match_weightage_united_kingdom.json`,
      { ...OPEN_TOKEN, ...APP },
    ),
    isAccessTokenRequired: false,
    excludeStoreId: true,
  }),

  // The address comes whole from the platform's helper, so neither the app's name nor a time is
  // added here.
  makeWebInitialConfig: (): ApiRequest<WebConfiguration> => ({
    method: GET,
    url: getWebInitialConfigUrl(),
    isAuthRequired: false,
    isAccessTokenRequired: false,
  }),

  // The slug and the town go into the body, not the query. The answer is typed as a list, so a
  // caller has to take the takeaway out of it.
  makeStoreDetailsFromSlagAPICall: (data: {
    readonly slug_name: string;
    readonly town: string;
  }): ApiRequest<ListAnswer<StoreConfiguration>> => ({
    method: POST,
    url: apiUrl('franchise/takeaway/details', { ...OPEN_TOKEN, ...APP }),
    data,
    isLocaleNeeded: false,
    isAuthRequired: false,
  }),

  unSubscribeMailCall: (email: string): ApiRequest<UnsubscribeAnswer> => {
    // The path and the app's name are chosen as one pair, so that a customer app can't ask under
    // the franchise's path or the other way round.
    const [sender, appName] = isCustomerApp()
      ? [API_TYPE.CONSUMER, WEB_APP_TYPE.CUSTOMER]
      : [API_TYPE.FRANCHISE, WEB_APP_TYPE.FRANCHISE];
    // The mail address is sent twice, as email in the query and as data in the body. The header
    // declares that body as a form instead of JSON.
    return {
      method: POST,
      url: apiUrl('/{sender}/unsubscribe', { sender, ...OPEN_TOKEN, email, ...appNamed(appName) }),
      data: { data: email },
      config: { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } },
    };
  },

  // The caller must pass the complete address, since it is used as given.
  makeCustomerStoreHost: (url: string): ApiRequest<string> => ({
    method: GET,
    url,
    isAccessTokenRequired: false,
  }),
};

export const LocalizationNetwork = {
  makeGetLocalizationStrings: ({
    config,
    code,
  }: OfBackEnd & { readonly code: string }): ApiRequest<Readonly<Record<string, string>>> => {
    // Every app that isn't a customer app reads the yumvia folder, so a new flavour would get
    // those texts too.
    const folder = isCustomerApp() ? 'native' : 'yumvia';
    return {
      method: GET,
      url: apiUrl(`${getBaseURLWithoutSlash(config)}/lang/{folder}/{code}.json`, {
        folder,
        code,
        ...uncached(),
      }),
      isAuthRequired: false,
      isAccessTokenRequired: false,
    };
  },
};
