import { BASE_PRODUCT_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import type { PlaceSearch, PlacesAnswer } from './AddressModels';

const { OPEN_API_TOKEN, platform_id, product_id } = BASE_PRODUCT_CONFIG;

/** The place search knows all callers by this one name. */
const PLACES_APP = 'FRANCHISE';

export const AddressNetwork = {
  getAutocompletePlacesCall: ({
    text,
    sessiontoken = null,
    coordinates,
    storeId,
    auto_search_type,
    deviceId,
  }: PlaceSearch): ApiRequest<PlacesAnswer> => {
    const session = sessiontoken ?? randomSessionToken();
    const query = `api_token=${OPEN_API_TOKEN}&app_name=${PLACES_APP}&sessiontoken=${session}`;
    const caller = `platform_id=${platform_id}&product_id=${product_id}&uuid=${deviceId ?? ''}`;
    return {
      method: NETWORK_METHOD.POST,
      url: `/location/autocomplete?${query}&${caller}`,
      data: {
        address: text,
        sessiontoken: session,
        ...coordinates,
        ...(storeId && { store_id: storeId }),
        ...(auto_search_type && { types: auto_search_type }),
      },
      isAuthRequired: false,
      excludeStoreId: true,
    };
  },
};
