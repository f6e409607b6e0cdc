import { WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import {
  BASE_API_CONFIG,
  BASE_PRODUCT_CONFIG,
  NETWORK_METHOD,
} from '#/K3VBaseModule/Network/NetworkConstants';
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
const TOKEN = `api_token=${BASE_PRODUCT_CONFIG.OPEN_API_TOKEN}`;
const TOKEN_AND_APP = `${TOKEN}&app_name=${BASE_API_CONFIG.applicationName}`;

export const LandingNetwork = {
  getCountryListCall: (): ApiRequest<CountryList> => ({
    method: GET,
    url: `/yumvia/country/list?${TOKEN}`,
    isAuthRequired: false,
  }),

  shortUrlApiCall: (data: ShortUrlLookup): ApiRequest<ShortUrlAnswer> => ({
    method: POST,
    url: `${WEB_CONSTANTS.SHORT_URL}?${TOKEN_AND_APP}`,
    data,
  }),

  /** Reports the order that a visit by a short link led to. */
  shortUrlApiStats: (data: ShortUrlConversion): ApiRequest<ShortUrlAnswer> => ({
    method: PUT,
    url: `${WEB_CONSTANTS.SHORT_URL_STATS}/${encodeURIComponent(getCookies(SHORT_URL_COOKIE) || '')}?${TOKEN_AND_APP}`,
    data,
  }),
};
