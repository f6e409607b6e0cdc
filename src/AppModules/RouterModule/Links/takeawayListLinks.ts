import { call } from 'typed-redux-saga';
import { lookUpPlaceAction } from '#/AppModules/AddressModule/AddressActions';
import { AddressNetwork } from '#/AppModules/AddressModule/AddressNetwork';
import { isSavedAddress } from '#/AppModules/AddressModule/Utils/isSavedAddress';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getDeviceUniqueId } from '#/K3VBaseModule/Session/getDeviceUniqueId';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import {
  getTakeawayListFailureAction,
  startTakeawayFindLoadingAction,
} from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import {
  selectSelectedAddress,
  selectSelectedPostcode,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { searchTakeawaysAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { type ListScreen, type ListSearch, readListLink } from './readListLink';
import { showListPage } from './showListPage';

/** The service's test takeaways; no place search knows where they are. */
const TEST_POSTCODE = 'AA1 1AA';

function* searchAgain(countryId: number, screen: string) {
  const selectedAddress = yield* select(selectSelectedAddress);
  const selectedPostcode = yield* select(selectSelectedPostcode);
  const isUK = isUKApp(countryId);
  const isSaved = isSavedAddress(selectedAddress);
  const { postcode, postCode, latitude, longitude } = selectedAddress ?? {};
  yield* put(
    searchTakeawaysAction({
      searchByAddress: !isUK,
      orderType: yield* select(selectSelectedTAOrderType),
      selectedAddress,
      redirectTAList: true,
      town: '',
      isNewUserLocation: !isSaved,
      isSavedAddress: isSaved,
      resetUserSearchedAddress: true,
      screen,
      ...(isUK
        ? { postCode: postcode ?? postCode ?? selectedPostcode }
        : { lat: latitude, lng: longitude }),
    }),
  );
}

function* searchAtPlace(search: ListSearch, extras: object) {
  const { postcode, place, screen, listFields } = search;
  const sessiontoken = yield* select((state) => state.appState.googleSessionToken);
  const deviceId = yield* getDeviceUniqueId();
  const places = place
    ? yield* apiCall(AddressNetwork.getAutocompletePlacesCall, {
        text: place,
        sessiontoken,
        deviceId,
      })
    : undefined;
  const place_id = places?.data?.[0]?.place_id;
  if (place_id) {
    yield* put(
      lookUpPlaceAction({
        addressObj: { place_id },
        forSearchTA: true,
        sessiontoken,
        userSearch: true,
        isNewUserLocation: true,
        screen,
        ...extras,
        ...listFields,
        redirectTAList: false,
      }),
    );
    return;
  }
  // TODO(takeaway list): fork getTakeawayList; until then this action's reducers note the place
  yield* put(
    searchTakeawaysAction({
      postCode: postcode,
      orderType: ORDER_TYPE.DELIVERY,
      isSavedAddress: false,
      isAddressSearched: true,
      searchByAddress: false,
      isNewUserLocation: true,
      redirectTAList: true,
      screen,
      ...listFields,
    }),
  );
}

function* startSearch(search: ListSearch, extras: object) {
  const { record, townWord, postcode, position, screen, listFields } = search;
  const blank = { addressObj: { description: '' }, description: '' };
  // TODO(takeaway list): fork getTakeawayList; until then these three actions' reducers note the place
  if (position) {
    yield* put(
      searchTakeawaysAction({
        ...position,
        ...blank,
        searchByAddress: true,
        town: townWord ?? '',
        screen,
      }),
    );
  } else if (search.isByTown) {
    yield* put(
      searchTakeawaysAction({
        ...record,
        ...(search.isListOfItsOwn && { redirectTAList: true, screen }),
        selectedAddress: { area: firstLetterCapital(record.town) },
      }),
    );
  } else if (postcode === TEST_POSTCODE) {
    yield* put(
      searchTakeawaysAction({
        ...blank,
        searchByAddress: false,
        redirectTAList: true,
        postCode: postcode,
        screen,
        ...listFields,
      }),
    );
  } else {
    yield* searchAtPlace(search, extras);
  }
}

function* followListLink(
  countryId: number,
  words: readonly string[],
  cuisineText: string,
  screen: ListScreen,
  query: ReadonlyMap<string, string>,
  isWide: boolean,
) {
  const selectedAddress = yield* select(selectSelectedAddress);
  const selectedPostcode = yield* select(selectSelectedPostcode);
  const held = { selectedAddress, selectedPostcode };
  const search = readListLink({ countryId, words, screen, query, ...held });
  if (!search.namesPlace && (selectedAddress || selectedPostcode)) {
    yield* searchAgain(countryId, screen);
    return;
  }
  yield* put(startTakeawayFindLoadingAction());
  const extras = yield* call(showListPage, search, cuisineText, isWide);
  try {
    yield* startSearch(search, extras);
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(getTakeawayListFailureAction());
  }
  trackEvent(SEGMENT_EVENTS.ADDRESS_SEARCHED, {
    country_code: yield* select(selectCountryIso),
    search: nonFormattedPostCode(search.postcode),
    method: 'deep_link',
  });
}

/**
 * A link to a list of takeaways: shows the list, and searches at the place that the link names.
 * `cuisineText` may name cuisines after a "#".
 */
export function* handleUKTakeawayList(
  countryId: number,
  words: readonly string[],
  cuisineText = '',
  screen: ListScreen = '',
  query: ReadonlyMap<string, string> = new Map(),
  isWide = false,
) {
  try {
    yield* followListLink(countryId, words, cuisineText, screen, query, isWide);
  } catch (failure) {
    yield* put(getTakeawayListFailureAction());
    showErrorMessage(failure);
  }
}
