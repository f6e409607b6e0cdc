import { call, delay, race, take } from 'typed-redux-saga';
import { selectNoOfSuggestions } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { getDeviceUniqueId } from '#/K3VBaseModule/Session/getDeviceUniqueId';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidNotEmptyString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import { ADDRESS_TYPE } from '../AddressActions';
import type { PlacesAnswer } from '../AddressModels';
import { AddressNetwork } from '../AddressNetwork';
import {
  autoCompletePlacesSuccessAction,
  fussySearchSuccessAction,
  nearByPlacesSuccessAction,
} from '../AddressResultActions';
import {
  type getAutoCompletePlaces as askForPlaces,
  type getAutocompleteFuzzySearchAreaAction,
  type getNearByPlaces,
  resetAutoCompletePlaces,
} from '../PlaceActions';
import { isValidSearchInput } from '../Utils/searchInput';
import { lookUpPlace } from './lookUpPlace';

/** Whoever still types asks again by then. */
const TELLS_AFTER_MS = 500;

/** The places that can be both shown and looked up. */
const placesOf = (answer: PlacesAnswer, text: 'description' | 'vicinity') =>
  safeArray(answer.data ?? answer.result).filter(
    (place) => isValidNotEmptyString(place?.place_id) && isValidNotEmptyString(place[text]),
  );

function* askForSuggestions(action: ReturnType<typeof askForPlaces>) {
  const { text, sessiontoken, storeId, coordinates, forAddorEditAddress } = action;
  if (!isValidSearchInput(text)) {
    yield* put(resetAutoCompletePlaces());
    return;
  }
  const country = yield* select(selectS3Response);
  try {
    const answer = yield* apiCall(AddressNetwork.getAutocompletePlacesCall, {
      text,
      sessiontoken,
      storeId,
      coordinates,
      deviceId: yield* getDeviceUniqueId(),
      auto_search_type: forAddorEditAddress ? country?.address_2_0?.auto_search_type : undefined,
    });
    if (!answer) throw unreadableAnswer();
    yield* put(autoCompletePlacesSuccessAction(placesOf(answer, 'description')));
  } catch (failure) {
    // The typed text leads nowhere without them, but one message for each letter is too many.
    yield* delay(TELLS_AFTER_MS);
    showFailedPress(failure);
    // The suggestions that are still held belong to an earlier text.
    yield* put(resetAutoCompletePlaces());
  }
}

/** An answer that comes after the field was cleared is dropped. */
export function* getAutoCompletePlaces(action: ReturnType<typeof askForPlaces>) {
  yield* race([
    call(askForSuggestions, action),
    take(ADDRESS_TYPE.RESET_MANAGE_ADDRESS_GET_AUTO_COMPLETE),
  ]);
}

export function* getNearbyAddressLocations(action: ReturnType<typeof getNearByPlaces>) {
  try {
    const answer = yield* apiCall(AddressNetwork.getNearbyLocations, {
      sessiontoken: action.sessiontoken || randomSessionToken(),
      store_id: action.store_id ?? undefined,
      latitude: action.latitude ?? undefined,
      longitude: action.longitude ?? undefined,
    });
    if (!answer) return;
    const most = Number(yield* select(selectNoOfSuggestions));
    yield* put(nearByPlacesSuccessAction(placesOf(answer, 'vicinity').slice(0, most)));
  } catch (failure) {
    reportUnexpected(failure);
  }
}

export function* makeSearchAutoCompletePostcodeCall({
  fussySearchInput,
}: ReturnType<typeof getAutocompleteFuzzySearchAreaAction>) {
  if (!fussySearchInput) return;
  try {
    const answer = yield* lookUpPlace({ addressObj: { value: fussySearchInput } });
    if (answer) yield* put(fussySearchSuccessAction(isCustomerApp() ? answer.data : answer.result));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
