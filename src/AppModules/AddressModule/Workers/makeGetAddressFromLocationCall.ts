import { handleGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { SCREEN_NAME } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { searchTakeawaysAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { beginSearch } from '#/YumviaApp/TakeawayListModule/Workers/beginSearch';
import { deliveryLookupAction } from '../AddressActions';
import { ADDRESS_FORM_TYPE, DELIVERY_FOR } from '../AddressConstants';
import type { AddressRecord, GeocodedPlace } from '../AddressModels';
import {
  getAddressFromLatLongFailureAction,
  updateCurrentLocationAction,
} from '../AddressResultActions';
import { currentAddressLocation } from '../AddressSelectors';
import { type getAddressFromLatLong, setAddressFromLocationAction } from '../PlaceActions';
import { extractAddress } from '../Utils/extractAddress';
import { getPostCode } from '../Utils/placePostcode';
import { abandonSearch } from './abandonSearch';
import { lookupRequestOf } from './askForDelivery';
import { logTakeawayListSearch } from './logTakeawayListSearch';
import { lookUpPlace } from './lookUpPlace';
import { makeDeliveryLookupCall } from './makeDeliveryLookupCall';
import { searchAround } from './searchAround';

type Action = ReturnType<typeof getAddressFromLatLong>;

function* searchAt(address: AddressRecord | undefined, action: Action) {
  const { latitude, longitude, screenName } = action;
  const search = yield* searchAround({
    postcode: address?.postCode,
    latitude: address?.latitude ?? latitude ?? undefined,
    longitude: address?.longitude ?? longitude ?? undefined,
  });
  // The list's own search field has no screen to close.
  if (screenName !== SCREEN_NAME.TAKEAWAY_LIST_SCREEN) handleGoBack();
  yield* beside(logTakeawayListSearch, address?.postCode, 'address_location');
  yield* put(searchTakeawaysAction({ ...search, selectedAddress: address }));
}

function* askForDeliveryTo(place: GeocodedPlace, screenName: string | undefined) {
  const postcode = getPostCode(place);
  if (!postcode) return;
  const body = yield* lookupRequestOf({ postcode });
  const isForAddress = screenName === ADDRESS_FORM_TYPE.ADD_SELECTED_ADDRESS;
  const purpose = isForAddress ? DELIVERY_FOR.ADDRESS : DELIVERY_FOR.LOCATION;
  yield* makeDeliveryLookupCall(deliveryLookupAction(body, purpose, null, place.formatted_address));
}

/** The address at a position, or of a text. */
export function* makeGetAddressFromLocationCall(action: Action) {
  if (action.cancel) return;
  const { latitude: lat, longitude: lng } = action;
  const isNewest = action.forSearchTA ? beginSearch() : undefined;
  let hasSearched = false;
  try {
    const isFirst = !(yield* select(currentAddressLocation));
    const answer = yield* lookUpPlace({ lat, lng, addressObj: { value: action.address } });
    if (isNewest && !isNewest()) return;
    const place = answer?.data?.[0];
    if (!place) {
      yield* put(getAddressFromLatLongFailureAction());
      return;
    }
    const address = extractAddress(place, yield* select(selectS3Response));
    if (action.isUpdateAddressFromLocation) yield* put(setAddressFromLocationAction(address));
    if (action.updateCurrentLocation || isFirst) yield* put(updateCurrentLocationAction(place));
    if (action.forSearchTA) yield* searchAt(address, action);
    hasSearched = true;
    if (action.isCallDeliveryLookup) yield* askForDeliveryTo(place, action.screenName);
  } catch (failure) {
    reportUnexpected(failure);
  } finally {
    if (isNewest && !hasSearched) {
      yield* abandonSearch(isNewest, searchTakeawaysAction({ searchByAddress: true, lat, lng }));
    }
  }
}
