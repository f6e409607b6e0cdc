/*
 * Describes the landing requests by method, address and body, without sending them. A worker hands
 * one of these builders to `apiCall`, and the type in `ApiRequest` tells what the answer looks
 * like.
 */
import { WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { APP, apiUrl, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { getCookies } from '#/K3VBaseModule/Utils/cookies';
import type {
  CountryList,
  ShortUrlAnswer,
  ShortUrlConversion,
  ShortUrlLookup,
} from './LandingModels';

/** Names the cookie that remembers by which short link this visit began. */
export const SHORT_URL_COOKIE = 'short_url_id';

const { GET, POST, PUT } = NETWORK_METHOD;

/**
 * These are functions so that address and cookie are read when a request is built. As plain
 * objects they would keep the cookie's value from the moment the module loaded.
 */
export const LandingNetwork = {
  getCountryListCall: (): ApiRequest<CountryList> => ({
    method: GET,
    url: apiUrl('/yumvia/country/list', OPEN_TOKEN),
    isAuthRequired: false,
  }),

  shortUrlApiCall: (data: ShortUrlLookup): ApiRequest<ShortUrlAnswer> => ({
    method: POST,
    url: apiUrl(WEB_CONSTANTS.SHORT_URL, { ...OPEN_TOKEN, ...APP }),
    data,
  }),

  /** Reports the order that a visit by a short link led to. */
  shortUrlApiStats: (data: ShortUrlConversion): ApiRequest<ShortUrlAnswer> => ({
    method: PUT,
    url: apiUrl(`${WEB_CONSTANTS.SHORT_URL_STATS}/{id}`, {
      id: getCookies(SHORT_URL_COOKIE) || '',
      ...OPEN_TOKEN,
      ...APP,
    }),
    data,
  }),
};
