/*
 * Looks up a place the user has chosen and carries it into a takeaway search or into the address
 * form's state. A run goes from the choice through `resolvePlace`, and for a search on to
 * `searchAt`, which builds the parameters with `searchFor`. The turns and `running` live outside
 * the runs, so that a later choice can outdate an earlier one. A run therefore asks `isWanted`
 * once the lookup is back, before it writes its result. A search that comes to nothing is handed
 * to `abandonSearch`.
 */
import type { RootState } from '#/App/rootReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { updateGoogleSessionToken } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { forceErrorMessage, showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { backTo } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns, type IsNewest } from '#/K3VBaseModule/Store/turns';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import {
  searchTakeawaysAction,
  setUserSearchedAddressAction,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { leaveSearch } from '#/YumviaApp/TakeawayListModule/Utils/leaveSearch';
import { beginSearch } from '#/YumviaApp/TakeawayListModule/Workers/beginSearch';
import { forgetAddressOfOtherPostcode } from '#/YumviaApp/TakeawayListModule/Workers/forgetAddressOfOtherPostcode';
import { resetDeliveryAddress } from '../AddressActions';
import { VALID_TEST_POSTCODE } from '../AddressConstants';
import type { AddressRecord, GeocodedPlace } from '../AddressModels';
import { getAddressFromPlaceIdFailureAction } from '../AddressResultActions';
import { selectTAOrderType } from '../AddressSelectors';
import { lookUpPlaceAction, setAddressFromLocationAction } from '../PlaceActions';
import { watchScreen } from '../Utils/addressNavigation';
import { extractAddress } from '../Utils/extractAddress';
import { isAtOtherPostcode } from '../Utils/placePostcode';
import { abandonSearch } from './abandonSearch';
import { logTakeawayListSearch } from './logTakeawayListSearch';
import { isUsablePlace, lookUpPlace } from './lookUpPlace';
import { searchedAddressOf } from './searchedAddressOf';

type Action = ReturnType<typeof lookUpPlaceAction>;

/** A link may name a postcode that has no place. */
type Place = GeocodedPlace | undefined;

function* searchFor(place: Place, address: AddressRecord | undefined, action: Action) {
  const isUK = isUKApp(yield* select(selectCountryId));
  // With a place, a UK search takes the postcode of its address, and an empty one becomes null;
  // elsewhere it is null. Without a place, the postcode of the action is all there is to search
  // by, whatever the country.
  const postCode = place ? (isUK && address?.postCode) || null : action.postCode;
  const searched = yield* searchedAddressOf(place);
  // Both are undefined without an address. On the web a UK search leaves them out once it has a
  // postcode, while a town without one keeps its name and position together.
  const position = { lat: address?.latitude, lng: address?.longitude };
  // A site's address names the place in one way only; a whole town has no postcode.
  const inPageAddress = isUK
    ? { postcode: nonFormattedPostCode(postCode), town: action.town, ...(!postCode && position) }
    : position;
  // `redirectTAList` is true unless the action says otherwise, and an explicit false is kept.
  // `brandName` and `listType` are left out altogether when empty, rather than passed on as empty
  // values.
  return {
    postCode,
    searchByAddress: !isUK,
    orderType: yield* select(selectTAOrderType),
    selectedAddress: searched && { ...searched, googleResponseAddress: action.addressObj },
    searchAddress: place,
    isSavedAddress: false,
    screen: action.screen || undefined,
    redirectTAList: action.redirectTaList ?? true,
    isAddressSearched: action.isAddressSearched,
    isLandscapeMode: action.isLandscapeMode,
    isFromRouterSaga: action.isFromRouterSaga,
    ...(action.brandName && { brandName: action.brandName }),
    ...(action.listType && { listType: action.listType }),
    ...(isWeb() ? { ...inPageAddress, cuisines: action.cuisines } : position),
  };
}

function* searchAt(place: Place, address: AddressRecord | undefined, action: Action) {
  const search = yield* searchFor(place, address, action);
  const { isFromPromotionCoupon: isCoupon, isFromPromotionOffer: isOffer } = action;
  // The screens change before the search is put. An action with both flags goes back to its screen
  // and does not call `leaveSearch`.
  if (action.formLocationFetch) {
    backTo(action.screen || SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name, search);
  } else if (action.fromLocationSearchScreen) {
    leaveSearch(search, !search.searchByAddress);
  }
  yield* beside(logTakeawayListSearch, search.postCode, 'postcode', isCoupon, isOffer);
  // Here the postcode alone says where to search, so an address kept from another postcode has to
  // go before the search starts.
  if (!place && search.postCode) yield* forgetAddressOfOtherPostcode(search.postCode);
  yield* put(searchTakeawaysAction(search));
  if (action.isNewUserLocation) {
    // Null unless the user searched himself; the place is stored beside it either way.
    const searched = action.userSearch ? yield* searchedAddressOf(place) : null;
    yield* put(setUserSearchedAddressAction(searched, place));
    yield* put(resetDeliveryAddress());
  }
}

const selectFormsPlace = (state: RootState) => state.addressState.addressFromLocation;

/** Answers whether the place was found, and was still wanted by then. */
function* resolvePlace(action: Action, isWanted: IsNewest) {
  const { addressObj, sessiontoken } = action;
  // On the web the test postcode skips the lookup and goes on without a place, as a postcode
  // search does. It is also spared the check for a usable place below.
  const isTest = isWeb() && action.postCode === VALID_TEST_POSTCODE;
  // Compared by identity after the lookup: if the state holds another object by then, something
  // else has set the form's place, and this run must not overwrite it.
  const before = yield* select(selectFormsPlace);
  try {
    const found = isTest
      ? undefined
      : (yield* lookUpPlace({ addressObj, sessiontoken }))?.data?.[0];
    // Before the token is renewed, so that an outdated run leaves the session of a newer choice
    // alone.
    if (!isWanted()) return false;
    // Renewed after any answer that is still wanted, even when the place in it turns out unusable,
    // so the next lookup starts a new session.
    yield* put(updateGoogleSessionToken(randomSessionToken()));
    if (!isTest && !isUsablePlace(found)) {
      forceErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
      return false;
    }
    // A place that lies at another postcode than the one asked for is dropped, but the run goes
    // on: `searchFor` then falls back to the action's postcode, with no address or position.
    const place = isAtOtherPostcode(found, action.postCode) ? undefined : found;
    const address = extractAddress(place, yield* select(selectS3Response));
    if (action.forSearchTA) yield* searchAt(place, address, action);
    else trackEvent(SEGMENT_EVENTS.INTIALIZED_ADD_ADDRESS_WITH_SUGGESTION, address);
    // A form that was opened meanwhile has a place of its own.
    if (action.forSearchTA || (yield* select(selectFormsPlace)) === before)
      yield* put(setAddressFromLocationAction(address));
    return true;
  } catch (failure) {
    // An outdated run fails in silence; its message would seem to be about the newer choice.
    if (!isWanted()) return false;
    if ((yield* select(selectFormsPlace)) === before)
      yield* put(getAddressFromPlaceIdFailureAction());
    showFailedPress(failure);
    return false;
  }
}

/** The list's retry finds no search screen to close. */
const fromTheList = (action: Action) =>
  lookUpPlaceAction({
    ...action,
    formLocationFetch: false,
    fromLocationSearchScreen: false,
    showToastMessage: undefined,
  });

/**
 * Shared by searches and form lookups alike, so a choice for one outdates a lookup still running
 * for the other.
 */
const beginChoice = createTurns();
let running: { readonly choice: string; readonly isWanted: IsNewest } | undefined;

/**
 * A chosen place, for the takeaway search or the address form. Another choice replaces the one that
 * is being looked up; a second press on the same does nothing.
 */
export function* getSearchAddressByPlaceId(action: Action) {
  const { addressObj, postCode, forSearchTA, screen } = action;
  // What makes two presses the same choice. The purpose and the screen count too, so the same
  // place chosen for the form and for a search makes two choices. `join` turns a missing postcode
  // into an empty piece.
  const choice = [addressObj.place_id, addressObj.value, postCode, forSearchTA, screen].join();
  // The same choice may start again once the earlier run is no longer wanted, for instance after
  // the user left the search screen.
  if (running?.choice === choice && running.isWanted()) return;

  const isLastChoice = beginChoice();
  // Only a search takes a turn among the takeaway searches; a lookup for the form leaves one that
  // is running alone.
  const isNewest = forSearchTA ? beginSearch() : undefined;
  const isStillThere = watchScreen();
  // Who leaves the search meanwhile has thought better of it.
  const isCancelled = () => forSearchTA && action.fromLocationSearchScreen && !isStillThere();
  // Without a search there is no `isNewest`, and `?? true` lets the other two conditions decide.
  const isWanted = () => isLastChoice() && (isNewest?.() ?? true) && !isCancelled();
  running = { choice, isWanted };
  try {
    const isResolved = yield* resolvePlace(action, isWanted);
    if (isNewest && !isResolved) yield* abandonSearch(isNewest, fromTheList(action));
  } finally {
    // A run that was replaced must not clear the entry of the run that replaced it.
    if (isLastChoice()) running = undefined;
  }
}
