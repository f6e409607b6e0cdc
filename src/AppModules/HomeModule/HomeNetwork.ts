import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { getDeviceInfo } from '#/K3VBaseModule/Utils/DeviceInfo';
import type { RecommendationsAnswer } from './HomeModels';

export const HomeNetWork = {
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
};
