/*
 * Asks the service for the app's version and passes the answer to the store as a success action.
 * The saga hands the request builder itself to `apiCall`. An empty answer or a failure dispatches
 * nothing, so whoever waits for the success action can't count on it.
 */
import { put } from 'typed-redux-saga';
import { apiCall } from '../Network/apiCall';
import { BASE_API_CONFIG, BASE_PRODUCT_CONFIG, NETWORK_METHOD } from '../Network/NetworkConstants';
import type { ApiRequest } from '../Network/NetworkModels';
import { type AppVersionAnswer, VERSION_UPDATE_API } from './UpdateActions';

export const AppUpdate = {
  makeGetAppVersion: (): ApiRequest<AppVersionAnswer> => {
    const { product_id, platform_id } = BASE_PRODUCT_CONFIG;
    return {
      method: NETWORK_METHOD.GET,
      url: `/lookup/product/${product_id}/platform/${platform_id}/version?app_name=${BASE_API_CONFIG.applicationName}`,
      isAuthRequired: false,
      ignoreLog: true,
      excludeStoreId: true,
    };
  },
};

export default function* getAppVersionCall() {
  try {
    const payload = yield* apiCall(AppUpdate.makeGetAppVersion);
    if (payload) yield* put({ type: VERSION_UPDATE_API.GET_VERSION_UPDATE_SUCCESS, payload });
  } catch {
    // The next start asks again.
  }
}
