import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import type {
  FeatureGateSet,
  PolicyLookup,
  WebConfiguration,
} from '#/K3VBaseModule/AppState/AppModels';
import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { getBaseURLWithoutSlash } from '#/K3VBaseModule/Config/Configuration';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { API_TYPE, WEB_APP_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import {
  BASE_API_CONFIG,
  BASE_PRODUCT_CONFIG,
  NETWORK_METHOD,
} from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost, getWebInitialConfigUrl, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { buildKeys } from '#/platform/build/buildKeys';

interface ListAnswer extends ServerRecord {
  readonly data?: readonly StoreConfiguration[];
}

export interface UnsubscribeAnswer extends ServerRecord {
  readonly status?: { readonly type?: string };
  readonly outcome?: string;
}

export interface GateFile {
  readonly data?: Readonly<Record<string, FeatureGateSet | undefined>> | null;
}

const { GET, POST } = NETWORK_METHOD;
const { applicationName } = BASE_API_CONFIG;
const { product_id, gdpr_Platform_id, OPEN_API_TOKEN } = BASE_PRODUCT_CONFIG;

/** Makes each address new, so that no cache answers it. */
const now = () => new Date().toISOString();

/** A file that is the same for everybody: no session and no takeaway belong to it. */
const fileRequest = <Answer>(url: string): ApiRequest<Answer> => ({
  method: GET,
  url: `${url}?date=${now()}`,
  isAuthRequired: false,
  isAccessTokenRequired: false,
  excludeStoreId: true,
});

const storeRequest = (
  onSite: string,
  config?: ApiRequest['config'],
): ApiRequest<StoreConfiguration> => {
  const site = isWeb() ? `&host=${getWebHost()}&WebDevice&${onSite}` : '';
  return {
    method: GET,
    url: `/consumer/store?app_name=${applicationName}&date=${now()}${site}`,
    ...(config && { config }),
    isAuthRequired: false,
  };
};

interface OfBackEnd {
  readonly config?: EnvConfigRecord | null;
}

/** The requests that configure the app. */
export const appBase = {
  featureGateAPICall: ({ portal, config }: OfBackEnd & { readonly portal: string }) =>
    fileRequest<GateFile>(
      `${getBaseURLWithoutSlash(config)}/lang/mobile/featuregate/${portal}.json`,
    ),

  defaultAppConfiguratorAPICall: ({ appType, config }: OfBackEnd & { readonly appType: string }) =>
    fileRequest<AppConfiguratorState>(
      `${getBaseURLWithoutSlash(config)}/lang/mobile/featuregate/default/${appType.toLowerCase()}.json`,
    ),

  appConfiguratorAPICAll: ({
    id,
    config,
  }: OfBackEnd & { readonly id: LooseNumber | null | undefined }) =>
    fileRequest<AppConfiguratorState>(
      `${getBaseURLWithoutSlash(config)}/static/features/${id}/${applicationName.toLowerCase()}/config.json`,
    ),

  makeAppConfigCall: () => fileRequest<ServerRecord>('/lang/mobile/theme/ca_theme.json'),

  makeFeatureGateAPICall: (): ApiRequest<ServerRecord> => ({
    method: GET,
    url: `/product/${product_id}/platform/${gdpr_Platform_id}/features/options?app_name=${applicationName}`,
    isAuthRequired: false,
  }),

  /** The takeaway of the site, or of the app's store id. */
  makeStoreConfigCall: () => storeRequest('poc1'),

  makeStoreConfigCallWithStoreID: ({ store }: { readonly store?: LooseNumber | null }) =>
    storeRequest(`poc2&storeId=${isValidString(store) ? store : 'NA'}`, { headers: { store } }),

  makePolicyLookupCall: (): ApiRequest<PolicyLookup> => ({
    method: GET,
    url: `/lookup/product/${product_id}/policy?app_name=${applicationName}`,
    isAuthRequired: false,
    excludeStoreId: true,
  }),

  /** The one request that names the marketplace's app as what it is. */
  makeLocationInitialConfig: (params: {
    readonly isManualSwitch: boolean;
    readonly host?: LooseNumber | null;
  }): ApiRequest<CountryRecord> => {
    const host = isValidElement(params.host) ? `&host=${params.host}` : '';
    return {
      method: GET,
      url: `location/initial?app_name=${buildKeys.APP_TYPE}${host}`,
      params,
      isAuthRequired: false,
      isAccessTokenRequired: false,
      excludeStoreId: true,
    };
  },

  makeWebInitialConfig: (): ApiRequest<WebConfiguration> => ({
    method: GET,
    url: getWebInitialConfigUrl(),
    isAuthRequired: false,
    isAccessTokenRequired: false,
  }),

  makeStoreDetailsFromSlagAPICall: (data: {
    readonly slug_name: string;
    readonly town: string;
  }): ApiRequest<ListAnswer> => ({
    method: POST,
    url: `franchise/takeaway/details?api_token=${OPEN_API_TOKEN}&app_name=${applicationName}`,
    data,
    isLocaleNeeded: false,
    isAuthRequired: false,
  }),

  unSubscribeMailCall: (email: string): ApiRequest<UnsubscribeAnswer> => {
    const [sender, appName] = isCustomerApp()
      ? [API_TYPE.CONSUMER, WEB_APP_TYPE.CUSTOMER]
      : [API_TYPE.FRANCHISE, WEB_APP_TYPE.FRANCHISE];
    const address = encodeURIComponent(email);
    return {
      method: POST,
      url: `/${sender}/unsubscribe?api_token=${OPEN_API_TOKEN}&email=${address}&app_name=${appName}`,
      data: { data: email },
      config: { headers: { 'content-type': 'application/x-www-form-urlencoded' } },
    };
  },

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
    const folder = isCustomerApp() ? 'native' : 'yumvia';
    return {
      method: GET,
      url: `${getBaseURLWithoutSlash(config)}/lang/${folder}/${code}.json?date=${now()}`,
      isAuthRequired: false,
      isAccessTokenRequired: false,
    };
  },
};
