/*
 * Takes a link to a list of takeaways from its words to a running search. The link is read against
 * the place searched last; then that search is repeated, the offers are shown alone, or the list
 * is shown and a new search starts. A new search goes by position, town, test postcode or place
 * lookup, in that order of preference. `isNewest`, made once per new search, is handed down so
 * that an overtaken search stops after the lookup and keeps quiet about its failure.
 */
import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { VALID_TEST_POSTCODE } from '#/AppModules/AddressModule/AddressConstants';
import { AddressNetwork } from '#/AppModules/AddressModule/AddressNetwork';
import { lookUpPlaceAction } from '#/AppModules/AddressModule/PlaceActions';
import { isSavedAddress } from '#/AppModules/AddressModule/Utils/isSavedAddress';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getDeviceUniqueId } from '#/K3VBaseModule/Session/getDeviceUniqueId';
import { beside, callLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { IsNewest } from '#/K3VBaseModule/Store/turns';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { isValidRouteString } from '#/K3VBaseModule/Utils/Guards';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import {
  getTakeawayListFailureAction,
  startTakeawayFindLoadingAction,
} from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import {
  selectSearchedAddressData,
  selectSelectedAddress,
  selectSelectedPostcode,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import {
  getTAListByAutoFetchAction,
  getTakeawayListByPostcodeAction,
  searchTakeawaysAction,
  setSelectedAddressAction,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { SearchRecord } from '#/YumviaApp/TakeawayListModule/TakeawaySearchModels';
import { beginSearch } from '#/YumviaApp/TakeawayListModule/Workers/beginSearch';
import { endFailedSearch } from '#/YumviaApp/TakeawayListModule/Workers/endSearch';
import { forgetAddressOfOtherPostcode } from '#/YumviaApp/TakeawayListModule/Workers/forgetAddressOfOtherPostcode';
import { type ListScreen, type ListSearch, type Position, readListLink } from './readListLink';
import { type ListExtras, showListPage } from './showListPage';

/** Where takeaways were searched last: in a whole town, which has no postcode, or at a postcode. */
function selectLastPlace(state: RootState) {
  const { town, postCode, selectedAddress } = selectSearchedAddressData(state) ?? {};
  // A place that was picked from the suggested ones is named by its address alone.
  const selectedTown = (!postCode && (town || selectedAddress?.address_line2)) || null;
  // After a search in Leeds without a postcode, `selectedTown` is "Leeds" and any held postcode is
  // suppressed. After one at a postcode the town is null and the held postcode counts.
  return {
    selectedAddress: selectSelectedAddress(state),
    selectedTown,
    // What is held besides a town is the postcode of a search before.
    selectedPostcode: selectedTown ? null : selectSelectedPostcode(state),
  };
}

/**
 * Repeats the last search for a link that names no place, keeping the link's own screen and its
 * brand or list type.
 */
function* searchAgain(countryId: number, { screen, listFields }: ListSearch) {
  const { selectedAddress, selectedPostcode } = yield* select(selectLastPlace);
  const isUK = isUKApp(countryId);
  const isSaved = isSavedAddress(selectedAddress);
  const { postcode, postCode, latitude, longitude } = selectedAddress ?? {};
  // Only the UK searches by postcode. The address may carry it under either spelling, and its own
  // goes before the one held separately.
  const code = isUK ? (postcode ?? postCode ?? selectedPostcode) : null;
  const { town, lat, lng } = (yield* select(selectSearchedAddressData)) ?? {};
  // With a code the town is emptied, so the postcode alone names the place. Without one the town
  // and coordinates do: those of the chosen address first, then those of the last search. `??`
  // keeps a coordinate of 0.
  yield* put(
    searchTakeawaysAction({
      searchByAddress: !isUK,
      orderType: yield* select(selectSelectedTAOrderType),
      selectedAddress,
      redirectTAList: true,
      isNewUserLocation: !isSaved,
      isSavedAddress: isSaved,
      resetUserSearchedAddress: true,
      screen,
      ...listFields,
      ...(code
        ? { town: '', postCode: code }
        : { town: town ?? '', lat: latitude ?? lat, lng: longitude ?? lng }),
    }),
  );
}

/** The search's code is fetched only by a link that needs it. */
function* runSearch(isNewest: IsNewest, search: SearchRecord) {
  // The list names the link's place from now on, also when nothing is found there.
  yield* put(getTAListByAutoFetchAction(search));
  try {
    yield* callLate(
      () => import('#/YumviaApp/TakeawayListModule/Workers/getTakeawayList'),
      'getTakeawayList',
      { ...search, isFromRouterSaga: true },
      isNewest,
    );
  } catch (failure) {
    // An overtaken search must not put its error over the list of the newer one.
    if (isNewest()) yield* endFailedSearch(failure, searchTakeawaysAction(search));
  }
}

/**
 * Looks for the words of the link among suggested places, and falls back on a search by postcode
 * when none is found.
 */
function* searchAtPlace(search: ListSearch, extras: ListExtras, isNewest: IsNewest) {
  const { postcode, place, screen, listFields } = search;
  const sessiontoken = yield* select((state) => state.appState.googleSessionToken);
  const deviceId = yield* getDeviceUniqueId();
  // With nothing to look for no request is made, and the fallback below runs directly.
  const places = place
    ? yield* askForAnyone(AddressNetwork.getAutocompletePlacesCall, {
        text: place,
        sessiontoken,
        deviceId,
      })
    : undefined;
  // A later link may have begun its own search during the request. Going on would let this one
  // dispatch over it.
  if (!isNewest()) return;
  // The first suggestion is taken. No reply and an empty list both give undefined.
  const place_id = places?.data?.[0]?.place_id;
  if (place_id) {
    // The looked-up place carries the search on from here, so the return below keeps a second one
    // from starting. The usual list, whose screen is the empty text, is passed as undefined.
    yield* put(
      lookUpPlaceAction({
        addressObj: { place_id },
        postCode: postcode,
        forSearchTA: true,
        sessiontoken,
        userSearch: true,
        isNewUserLocation: true,
        isFromRouterSaga: true,
        screen: screen || undefined,
        ...extras,
        ...listFields,
        redirectTAList: false,
      }),
    );
    return;
  }
  // An address held for a different postcode is dropped before the search, which is to be about
  // the link's postcode.
  if (postcode) yield* forgetAddressOfOtherPostcode(postcode);
  yield* beside(runSearch, isNewest, {
    postCode: postcode,
    cuisines: extras.cuisines,
    orderType: ORDER_TYPE.DELIVERY,
    isSavedAddress: false,
    isAddressSearched: true,
    searchByAddress: false,
    isNewUserLocation: true,
    redirectTAList: true,
    screen,
    ...listFields,
  });
}

/** A position comes without an address, and that of the last search would name another place. */
function* forgetAddressElsewhere({ lat, lng }: Position) {
  const last = yield* select(selectSearchedAddressData);
  // Compared as numbers because a link's coordinates are text: "51.50" and 51.5 are the same place
  // and keep the address. A last search with undefined coordinates gives NaN, which equals
  // nothing, so its address is dropped.
  if (last && (Number(last.lat) !== Number(lat) || Number(last.lng) !== Number(lng)))
    yield* put(setSelectedAddressAction(null));
}

/**
 * The branches go from the most exact place to the vaguest, and their order matters.
 * "/location/leeds?lat=53.8&lng=-1.5" also counts as by town, but is searched by its coordinates
 * with "leeds" as the town.
 */
function* startSearch(search: ListSearch, extras: ListExtras, isNewest: IsNewest) {
  const { record, townWord, postcode, position, screen, listFields } = search;
  const blank = { addressObj: { description: '' }, description: '' };
  if (position) {
    yield* forgetAddressElsewhere(position);
    yield* beside(runSearch, isNewest, {
      ...position,
      ...blank,
      searchByAddress: true,
      town: townWord ?? '',
      screen,
    });
  } else if (search.isByTown) {
    // For groceries and brands the redirect flag and screen are set after the record, so they
    // override what it holds. For other lists the spread of false adds nothing.
    yield* beside(runSearch, isNewest, {
      ...record,
      ...(search.isListOfItsOwn && { redirectTAList: true, screen }),
      selectedAddress: isValidRouteString(record.town)
        ? { area: firstLetterCapital(record.town) }
        : undefined,
    });
  } else if (postcode === VALID_TEST_POSTCODE) {
    // This postcode is compared after formatting, and is searched for directly, without asking for
    // suggested places.
    yield* beside(runSearch, isNewest, {
      ...blank,
      searchByAddress: false,
      redirectTAList: true,
      postCode: postcode,
      screen,
      ...listFields,
    });
  } else {
    // What is left is mostly a postcode or free words, which need a lookup to become a place.
    yield* searchAtPlace(search, extras, isNewest);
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
  // The last place serves twice: it fills gaps while the link is read, and it decides below
  // whether there is something to search again.
  const last = yield* select(selectLastPlace);
  const search = readListLink({ countryId, words, screen, query, ...last });
  // A bare list link repeats the last search if an address or postcode is held. The list isn't
  // shown from here; the search action carries the redirect flag instead.
  if (!search.namesPlace && (last.selectedAddress || last.selectedPostcode)) {
    yield* searchAgain(countryId, search);
    return;
  }
  if (!search.namesPlace && screen === SCREEN_OPTIONS.OFFERS.route_name) {
    // A search without a place would end on the list of takeaways.
    yield* call(showListPage, { ...search, record: {} }, cuisineText, isWide);
    return;
  }
  // Comes after both early returns, so a link that merely shows offers doesn't overtake a search
  // that is still running.
  const isNewest = beginSearch();
  // Dispatched before the list is shown, so that the list comes up with the search already marked
  // as begun.
  yield* put(startTakeawayFindLoadingAction());
  // On the web this holds the town and cuisines for the place lookup; on devices it is empty.
  const extras = yield* call(showListPage, search, cuisineText, isWide);
  try {
    yield* startSearch(search, extras, isNewest);
  } catch (failure) {
    const place = { postCode: search.postcode, town: search.townWord, redirectTAList: false };
    // Handled here, a failed search doesn't reach the outer catch, and an overtaken one is dropped
    // without a word.
    if (isNewest()) yield* endFailedSearch(failure, getTakeawayListByPostcodeAction(place));
  }
  // Also reached after a failed search, because the catch above doesn't throw again. Links that
  // took an early return aren't counted.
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
  // Catches what the inner handling doesn't cover, such as a failure while the link is read, the
  // last search is repeated or the list is shown. The failure action is put first, then the user
  // gets the message.
  try {
    yield* followListLink(countryId, words, cuisineText, screen, query, isWide);
  } catch (failure) {
    yield* put(getTakeawayListFailureAction());
    showErrorMessage(failure);
  }
}
