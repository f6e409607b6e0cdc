/*
 * Builds the request descriptions for saved addresses, delivery lookups, place searches and the
 * guest profile; nothing is sent from here. Each maker returns method, URL and body, plus flags
 * that say whether the call needs a signed-in user and whether the store is left out. Place lookup
 * and autocomplete share `placeRequest`, which ties their calls together by a session token.
 */
import { getVantorConfigURL } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { APP, apiUrl, appNamed, OPEN_TOKEN } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_PRODUCT_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import type {
  AddressRecord,
  AddressSaveAnswer,
  AskDeliveryAnswer,
  DeliveryLookupAnswer,
  DeliveryLookupRequest,
  GuestProfileAnswer,
  GuestProfileRequest,
  NearbySearch,
  PlaceLookup,
  PlaceLookupAnswer,
  PlaceSearch,
  PlacesAnswer,
  SavedAddresses,
} from './AddressModels';

type Saved = { readonly id: LooseNumber };
type Address = { readonly addressObj: AddressRecord };
type Asked = { readonly addressObj: DeliveryLookupRequest };

const { platform_id, product_id } = BASE_PRODUCT_CONFIG;

/** The place search knows all callers by this one name. */
const PLACES_APP = appNamed('FRANCHISE');

/**
 * Spread into the four saved-address calls, which belong to the customer and not to a takeaway.
 */
const OF_ACCOUNT = { isAuthRequired: true, excludeStoreId: true };

/**
 * Update and delete share this address, so `id` must be that of a saved record; a place found by
 * search has none.
 */
const savedAddressUrl = (id: LooseNumber) => apiUrl('/consumer/v2/address/{id}', { id, ...APP });

/** A request to the place service; query and body name the same session. */
function placeRequest<Answer>(
  path: '/location/lookup' | '/location/autocomplete',
  app: typeof APP,
  { sessiontoken, deviceId }: { sessiontoken?: Text; deviceId?: Text },
  body: object,
): ApiRequest<Answer> {
  // Made once and spread into both URL and body. Calling the generator separately for each would
  // give two different tokens when the caller brings none.
  const session = { sessiontoken: sessiontoken || randomSessionToken() };
  const device = { platform_id, product_id, uuid: deviceId };
  return {
    method: NETWORK_METHOD.POST,
    url: apiUrl(path, { ...OPEN_TOKEN, ...app, ...session, ...device }),
    data: { ...session, ...body },
    isAuthRequired: false,
    excludeStoreId: true,
  };
}

/**
 * The first usable key wins: place id, then position, then typed text. With latitude 51.5 and
 * longitude -0.1 but no id, the result is `{ latlng: '51.5,-0.1' }`. Half a position is ignored,
 * and with nothing usable the body carries the session alone.
 */
function searchKeyOf({ addressObj, lat, lng }: PlaceLookup) {
  if (addressObj?.place_id) return { place_id: addressObj.place_id };
  if (isValidElement(lat) && isValidElement(lng)) return { latlng: `${lat},${lng}` };
  return addressObj?.value ? { address: addressObj.value } : {};
}

export const AddressNetwork = {
  makeGetAddressCall: (): ApiRequest<SavedAddresses> => ({
    method: NETWORK_METHOD.GET,
    url: apiUrl('/consumer/v2/address', APP),
    ...OF_ACCOUNT,
  }),

  makePostAddAddressCall: ({ addressObj }: Address): ApiRequest<AddressSaveAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/v2/address', APP),
    data: addressObj,
    ...OF_ACCOUNT,
  }),

  makeUpdateAddressCall: ({ id, addressObj }: Saved & Address): ApiRequest<AddressSaveAnswer> => ({
    method: NETWORK_METHOD.PUT,
    url: savedAddressUrl(id),
    data: addressObj,
    ...OF_ACCOUNT,
  }),

  makeDeleteAddressCall: ({ id }: Saved): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.DELETE,
    url: savedAddressUrl(id),
    ...OF_ACCOUNT,
  }),

  /** A body without `host` leaves it to the header to name the takeaway. */
  makeDeliveryLookupCall: ({
    addressObj,
    storeId,
  }: Asked & { readonly storeId?: LooseNumber | null }): ApiRequest<DeliveryLookupAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/lookup/delivery_charge', APP),
    data: addressObj,
    ...(!addressObj.host && storeId && { config: { headers: { store: storeId } } }),
    isAuthRequired: false,
  }),

  // Unlike the delivery charge lookup, this one adds no store header, so the takeaway has to be
  // named in `addressObj`.
  makeAskDeliveryLookupCall: ({ addressObj }: Asked): ApiRequest<AskDeliveryAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/lookup/delivery/ask', APP),
    data: addressObj,
    isAuthRequired: false,
  }),

  // `lookup` is passed twice: once for its session and device, once reduced to a single search
  // key.
  getLocationLookupCall: (lookup: PlaceLookup) =>
    placeRequest<PlaceLookupAnswer>('/location/lookup', APP, lookup, searchKeyOf(lookup)),

  // Spreading an absent value adds no key, so coordinates, store and types appear in the body just
  // when the search has them.
  getAutocompletePlacesCall: (search: PlaceSearch) =>
    placeRequest<PlacesAnswer>('/location/autocomplete', PLACES_APP, search, {
      address: search.text,
      ...search.coordinates,
      ...(search.storeId && { store_id: search.storeId }),
      ...(search.auto_search_type && { types: search.auto_search_type }),
    }),

  // Bypasses `placeRequest`, so no token is generated here; the caller's own goes into the URL
  // and, with the rest of `search`, into the body.
  getNearbyLocations: (search: NearbySearch): ApiRequest<PlacesAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('location/nearby', { sessiontoken: search.sessiontoken }),
    data: search,
    isAuthRequired: false,
    excludeStoreId: true,
  }),

  // Goes to the host that `getVantorConfigURL` gives for the environment, so the URL is joined by
  // hand and carries no `APP` parameters.
  makePostGuestUserCall: (
    data: GuestProfileRequest,
    environment: Parameters<typeof getVantorConfigURL>[0],
  ): ApiRequest<GuestProfileAnswer> => ({
    method: NETWORK_METHOD.POST,
    url: `${getVantorConfigURL(environment)}/guest/consumer/profile`,
    data,
    isAuthRequired: false,
  }),
};
