/*
 * Finds where the user is and fetches the takeaways there, unless a time slot has to be chosen
 * first. The worker has the place worked out, puts the address in the state and calls the list's
 * own worker, all within a race that a cancel action can end. Every search takes a turn, and the
 * worker asks `isNewest` after the long waits so as not to write over a later search. Where no
 * address is found or something fails, the user is brought to typing one, unless a newer search
 * has begun.
 */
import { call, race, take } from 'typed-redux-saga';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { selectLastChosenSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import {
  handleNavigation,
  handleReplace,
  LOCATION_SEARCH,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectHomeSchedulePopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { IsNewest } from '#/K3VBaseModule/Store/turns';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  type getUserAddressFormBackground,
  HOME_TYPE,
  postcodeInput,
} from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { stopTakeawayButtonLoadingAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import {
  getTAListByAutoFetchAction,
  searchTakeawaysAction,
  setShowNewLocationTooltip,
  setUserSearchedAddressAction,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { beginSearch } from '#/YumviaApp/TakeawayListModule/Workers/beginSearch';
import { getTakeawayList } from '#/YumviaApp/TakeawayListModule/Workers/getTakeawayList';
import { resetDeliveryAddress } from '../AddressActions';
import { setDeliveringToAddressAction } from '../AddressResultActions';
import { selectAppState, selectedAddressState, selectTAOrderType } from '../AddressSelectors';
import { searchTakeawayAddressFormat } from '../Utils/addressTexts';
import { selectIsOrderAddressed } from '../Utils/selectIsOrderAddressed';
import { abandonSearch } from './abandonSearch';
import {
  getUserLocationFromLatLng,
  hasCoordinates,
  type UserLocation,
} from './getUserLocationFromLatLng';
import { logTakeawayListSearch } from './logTakeawayListSearch';

type Action = ReturnType<typeof getUserAddressFormBackground>;

function* noteNewLocation({ formattedResponse, apiResponse }: UserLocation, action: Action) {
  // With coordinates the place comes from this run's lookup. Without them the address is that of
  // the last search, so the lookup answer already stored for that search is kept with it.
  const lookupResponse = hasCoordinates(action)
    ? apiResponse?.data?.[0]
    : yield* select((state) => state.takeawayListReducer.searchLookupResponse);
  yield* put(setUserSearchedAddressAction(formattedResponse, lookupResponse));
  if (!(yield* select(selectIsOrderAddressed))) yield* put(resetDeliveryAddress());
}

function* searchAt(found: UserLocation, action: Action, startTime: number, isNewest: IsNewest) {
  const { formattedResponse: address, isUserSavedAddress } = found;
  yield* put(setDeliveringToAddressAction(searchTakeawayAddressFormat(address)));
  if (action.fromLocationFetchScreen) {
    yield* put(setShowNewLocationTooltip(found.showNewLocationToolTip));
  }
  // Addresses carry the postcode under either spelling; with both empty it becomes null.
  const postcode = address.postcode || address.postCode || null;
  yield* beside(logTakeawayListSearch, postcode, 'auto_search');

  // A UK search goes by postcode, and elsewhere the postcode is null and the address counts. A
  // position missing from the address is filled from the action, and `??` keeps a coordinate of 0.
  const isUK = isUKApp(yield* select(selectCountryId));
  const search = {
    postCode: isUK ? postcode : null,
    town: address.area,
    searchByAddress: !isUK,
    lat: address.latitude ?? action.latitude,
    lng: address.longitude ?? action.longitude,
    orderType: yield* select(selectTAOrderType),
    selectedAddress: address,
    redirectTAList: action.redirectTAList,
    startTime,
    isNewUserLocation: !isUserSavedAddress,
    isSavedAddress: isUserSavedAddress,
    updateAddress: !(yield* select(selectIsOrderAddressed)),
  };
  yield* put(getTAListByAutoFetchAction(search));
  // Called rather than left to an action, so that this worker waits for the list and a cancel in
  // the race stops the fetch too.
  yield* call(getTakeawayList, searchTakeawaysAction(search), isNewest);
  // A search begun during the fetch has its own location and postcode, which the lines below would
  // overwrite.
  if (!isNewest()) return;
  if (!isUserSavedAddress) yield* noteNewLocation(found, action);
  yield* put(postcodeInput(postcode));
}

/**
 * The chosen place is known by its name. Looked up by its position, it would come back as a house that
 * the user has never named.
 */
function* withoutChosenPosition(action: Action): Generator<unknown, Action> {
  const { latitude, longitude, postcode, postCode, area } =
    (yield* select(selectedAddressState)) ?? {};
  // Only exactly equal coordinates count as the chosen place. A new position that differs in the
  // last digit is looked up, as is any position from the location fetch screen.
  const isChosen =
    !action.fromLocationFetchScreen &&
    Boolean(postcode || postCode || area) &&
    action.latitude === latitude &&
    action.longitude === longitude;
  // Without coordinates `getUserLocationFromLatLng` skips the lookup and takes the last searched
  // address, which is the very one compared here.
  return isChosen ? { ...action, latitude: null, longitude: null } : action;
}

/** The user types where he is, unless a link has taken him somewhere already. */
function* fallBackToManualEntry() {
  yield* put(stopTakeawayButtonLoadingAction());
  yield* put(setShowNewLocationTooltip(false));
  trackEvent(SEGMENT_EVENTS.ENTER_MANULLY_SCREEN, { type: SEGMENT_EVENTS.FALLBACK_NO_LOCATION });
  if (!isWeb() && !(yield* select(selectAppState))) {
    handleReplace(LOCATION_SEARCH.name, LOCATION_SEARCH.params);
  }
}

function* getAddressTaskWorker(asked: Action, isNewest: IsNewest) {
  // Taken before the lookup, so that a duration measured from it includes finding the address.
  const startTime = Date.now();
  const action = yield* withoutChosenPosition(asked);
  try {
    const found = yield* getUserLocationFromLatLng(action);
    if (!isNewest()) return;
    yield* put(makeGetOrderListAction());
    // Returns whatever becomes of the search, so manual entry below is only for no address or a
    // failure.
    if (found) return yield* searchAt(found, action, startTime, isNewest);
  } catch (failure) {
    // Covers the list search as well as the lookup; after the report the run goes on to manual
    // entry.
    reportUnexpected(failure);
  }
  if (isNewest()) yield* fallBackToManualEntry();
}

/** From the device's position, or without one from the last search, to the takeaways there. */
export function* getUserAddressFromBackground(action: Action) {
  const asksForTimeFirst = yield* select(selectHomeSchedulePopup);
  // This comes before a turn is taken, so being sent off to choose a time does not outdate a
  // search that is running.
  if (asksForTimeFirst && !(yield* select(selectLastChosenSlot))) {
    handleNavigation(LOCATION_SEARCH.name, LOCATION_SEARCH.params);
    yield* put(stopTakeawayButtonLoadingAction());
    return;
  }
  const isNewest = beginSearch();
  const { cancel } = yield* race({
    end: call(getAddressTaskWorker, action, isNewest),
    cancel: take(HOME_TYPE.CANCEL_GET_ADDRESS),
  });
  // Set only if the cancel action came first. The race has stopped the worker by then, its
  // fallback included, so the search is wound up here.
  if (cancel) yield* abandonSearch(isNewest, action);
}
