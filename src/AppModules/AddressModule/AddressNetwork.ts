import { apiUrl, appNamed, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_PRODUCT_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import type { PlaceSearch, PlacesAnswer } from './AddressModels';

const { platform_id, product_id } = BASE_PRODUCT_CONFIG;

/** The place search knows all callers by this one name. */
const PLACES_APP = appNamed('FRANCHISE');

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
    return {
      method: NETWORK_METHOD.POST,
      url: apiUrl('/location/autocomplete', {
        ...OPEN_TOKEN,
        ...PLACES_APP,
        sessiontoken: session,
        platform_id,
        product_id,
        uuid: deviceId,
      }),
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
