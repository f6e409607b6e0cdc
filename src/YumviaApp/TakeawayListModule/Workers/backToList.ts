import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { isSavedAddress } from '#/AppModules/AddressModule/Utils/isSavedAddress';
import {
  handleReplace,
  LOCATION_SEARCH,
  navigateReset,
  type ResetRoute,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectAddressResponse } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getPreviousSessionLocation } from '#/K3VBaseModule/Utils/Addresses';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { headerLocationParams } from '#/K3VBaseModule/Utils/SearchQuery';
import { getUserAddressFormBackground } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import {
  type goBackToTAListAction,
  navigatingTAWithPrevLocationAction,
  refreshTakeawayData,
  startTakeawayFindLoadingAction,
} from '../TakeawayListActions';
import { SCREEN_NAME } from '../TakeawayListConstants';

const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;

/** To the list of the last known place; without one, to the location search. */
export function* goBackToTAList({ redirect }: ReturnType<typeof goBackToTAListAction>) {
  const state = yield* select();
  const place = getPreviousSessionLocation({
    lastSearchedAddress: selectedAddressState(state),
    savedAddressList: selectAddressResponse(state)?.data,
    isUserLoggedIn: selectHasUserLoggedIn(state),
  });
  if (!place) handleReplace(LOCATION_SEARCH.name, LOCATION_SEARCH.params);
  else if (isSavedAddress(place))
    yield* put(navigatingTAWithPrevLocationAction(null, null, place, redirect));
  else
    yield* put(navigatingTAWithPrevLocationAction(place.latitude, place.longitude, null, redirect));
}

export function* navigatingTAWithPrevLocation({
  latitude,
  longitude,
  savedAddress,
  isRedirect,
}: ReturnType<typeof navigatingTAWithPrevLocationAction>) {
  yield* put(startTakeawayFindLoadingAction());
  yield* put(
    getUserAddressFormBackground(
      savedAddress?.latitude ?? latitude,
      savedAddress?.longitude ?? longitude,
      true,
    ),
  );
  if (isRedirect) handleReplace(LIST);
}

/** The list of the searched place, above the front page where the app has one. */
export function* resetStackAndNavigateToTakeawayList() {
  const state = yield* select();
  const { searchedAddressData, selectedPostcode } = state.takeawayListReducer;
  const country = selectCountryId(state);
  const params = headerLocationParams(
    searchedAddressData,
    !isUKApp(country),
    selectedPostcode,
    country,
  );
  const list: ResetRoute = { name: LIST, params: params ?? {} };
  if (state.appConfiguratorState.skip_location_for_takeaway_listing) navigateReset(0, [list]);
  else navigateReset(1, [{ name: SCREEN_NAME.HOME_SCREEN }, list]);
  // The page that a bank returns to holds none.
  yield* put(refreshTakeawayData());
}
