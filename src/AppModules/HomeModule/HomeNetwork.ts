/*
 * Describes the two requests of the home, popular dishes and offer banners, without sending them.
 * Each is a function, so its address is put together anew on every call.
 */
import { APP, apiUrl, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { getDeviceInfo } from '#/K3VBaseModule/Utils/DeviceInfo';
import type { CurrentOffers, RecommendationsAnswer } from './HomeModels';

export const HomeNetWork = {
  // The date is the moment of the call in UTC, so a request should be built when it is sent and
  // not kept for later.
  makeGetOurRecommendationsCall: ({
    envType,
  }: {
    /** The franchise of the country. */
    readonly envType: string;
  }): ApiRequest<RecommendationsAnswer> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/menu/popular', {
      ...APP,
      date: new Date().toISOString(),
      franchise_id: envType,
      browser: String(getDeviceInfo().app_version),
      platform: 'APP',
    }),
    isAuthRequired: false,
    isAccessTokenRequired: false,
  }),
  /** The banners of the takeaway's offers. */
  makeGetCurrentOffersCall: (): ApiRequest<CurrentOffers> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/offer/banner_original', { ...OPEN_TOKEN, version: 'mobile' }),
    isAuthRequired: false,
  }),
};
