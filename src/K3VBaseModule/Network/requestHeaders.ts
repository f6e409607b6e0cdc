import type { RootState } from '#/App/rootReducer';
import { AppConfig, CP_VERSION } from '#/K3VBaseModule/Config/AppConfig';
import {
  getConfiguration,
  getFranchiseId,
  getPassport,
  getStoreId,
} from '#/K3VBaseModule/Config/Configuration';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectLocale,
  selectRegion,
  selectS3Response,
  selectSwitchLocale,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectIsEventOrder,
  selectSelectedEventId,
} from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectEnvConfig, selectLanguage } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getYVLanguage } from '#/K3VBaseModule/Session/getYVLanguage';
import { getAccessTokenWithTokenType } from '#/K3VBaseModule/Session/SessionSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { getDeviceInfo } from '#/K3VBaseModule/Utils/DeviceInfo';
import { getFranchiseIdBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement, isValidNumber, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { BASE_PRODUCT_CONFIG } from './NetworkConstants';
import type { ApiRequest, HeaderValue, RequestHeaders } from './NetworkModels';
import { urlWithoutSecrets } from './redact';
import {
  excludeCommonLocale,
  excludeCustomerAppStoreID,
  excludeYumviaStoreID,
  isEventOrderFlowURLs,
  isGroupOrderFlowURLs,
  isInFileStore,
  isLocaleNeededForManualSwitch,
  sendCustomerStoreID,
} from './urlRules';

/** One step: what it adds to the headers that the steps before it made. */
type HeaderStep = (
  request: ApiRequest,
  state: RootState,
  headers: RequestHeaders,
) => RequestHeaders;

const isStoreId = (id: HeaderValue) => isValidString(id) || isValidNumber(id);

const addStoreIDToRequest: HeaderStep = (request, state, headers) => {
  const configuration = getConfiguration(state);
  const known = [headers.store, getStoreId(configuration)].find(isStoreId);
  const store = isStoreId(known) ? { store: known } : {};

  if (isCustomerApp()) {
    if (isWeb()) return sendCustomerStoreID(request) ? store : { store: getWebHost() };
    return excludeCustomerAppStoreID(request) ? store : {};
  }
  const franchise = getFranchiseId(configuration);
  return { franchise, ...(excludeYumviaStoreID(request) ? store : {}) };
};

const addLocaleToRequest: HeaderStep = (request, state, headers) => {
  const country = isLocaleNeededForManualSwitch(request)
    ? selectSwitchLocale(state)
    : selectLocale(state);
  const locale = isValidString(headers.locale) ? headers.locale : country;
  return excludeCommonLocale(request) && isValidString(locale) ? { locale } : {};
};

const addLanguageToRequest: HeaderStep = (request, state, headers) => {
  if (!excludeCommonLocale(request)) return {};
  const chosen = selectLanguage(state)?.key;
  const language = [headers.language, chosen].find((key) => isValidString(key)) ?? 'en';
  if (isCustomerApp()) return { language };
  return isYumviaApp() ? { language: getYVLanguage(selectS3Response(state)) } : {};
};

/** Headers carry plain letters only; a device may be called "José's phone". */
const plainJson = (value: unknown) =>
  JSON.stringify(value).replace(
    /[^ -~]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

const addLogDataToRequest: HeaderStep = () => {
  const { platform_id, product_id } = BASE_PRODUCT_CONFIG;
  const deviceInfo = {
    ...getDeviceInfo(),
    ...(isValidString(CP_VERSION) ? { cp_version: CP_VERSION } : {}),
    platform_id,
    product_id,
    path: isWeb() ? urlWithoutSecrets(browserPage.address()) : getCurrentPageFromNavigation(),
  };
  return { deviceInfo: plainJson(deviceInfo) };
};

const addFranchiseToRequestHeader: HeaderStep = (_, state) => {
  const franchise = getFranchiseIdBasedOnURL(
    selectS3Response(state)?.country?.id,
    selectEnvConfig(state),
  );
  return isValidElement(franchise) ? { franchise } : {};
};

const addRegionToRequest: HeaderStep = (request, state, headers) => {
  const region = isValidString(headers.region) ? headers.region : selectRegion(state);
  return excludeCommonLocale(request) && isValidString(region) ? { region } : {};
};

const addEventOrderIDToRequest: HeaderStep = (request, state) =>
  isEventOrderFlowURLs(request) && selectSelectedEventId(state) ? { event_ordering: true } : {};

const addFranchiseToRequest: HeaderStep = (_, _state, headers) => ({
  franchise: isWeb() ? getWebHost() : headers.franchise || AppConfig.FRANCHISE_ID,
});

const addGroupOrderIDToRequest: HeaderStep = (request, state) =>
  isGroupOrderFlowURLs(request) ? { group_id: selectBasketID(state) } : {};

const addJWTToRequest: HeaderStep = (request, state) => {
  const token = getAccessTokenWithTokenType(state)?.trim();
  return request.isAccessTokenRequired !== false && token
    ? { Authorization: token, passport: getPassport() }
    : {};
};

function stepsFor(state: RootState): readonly HeaderStep[] {
  const isEventOrder = selectIsEventOrder(state);
  return [
    addStoreIDToRequest,
    addLocaleToRequest,
    addLanguageToRequest,
    addLogDataToRequest,
    ...(isYumviaApp() ? [addFranchiseToRequestHeader] : []),
    ...(isCustomerApp() ? [addRegionToRequest] : [addFranchiseToRequest]),
    ...(isEventOrder ? [addEventOrderIDToRequest] : []),
    ...(selectGroupOrdering(state) ? [addGroupOrderIDToRequest] : []),
    addJWTToRequest,
  ];
}

/**
 * The request with all that the back end must know: takeaway, country, language, user, device. The file
 * store is open to everybody, and learns nothing of it.
 */
export function* addToRequest(request: ApiRequest) {
  if (isInFileStore(request.url)) return request;
  const state = yield* select((whole) => whole);
  let headers = request.config?.headers ?? {};
  for (const step of stepsFor(state)) headers = { ...headers, ...step(request, state, headers) };
  const params = { ...request.config?.params, sid: state.appState.userSessionId };
  return { ...request, config: { ...request.config, headers, params } };
}
