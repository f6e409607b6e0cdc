/*
 * Carries out what the user picks in the search and leaves the screen in the matching way. A
 * takeaway search navigates and requests the list, an address entry opens the form with the place,
 * and the embedded view answers through the store without navigating. Delayed steps share one
 * timer, so a later choice takes the place of one still waiting. State is read from the store at
 * the moment of the press, not at render.
 */
import { Keyboard } from 'react-native';
import {
  getSelectedAddressFromAFP,
  showSelectAddressPopupAction,
} from '#/AppModules/MenuModule/MenuActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  backTo,
  handleNavigation,
  handleSafeGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCountryId, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { ValidatePostCodeUK } from '#/K3VBaseModule/Utils/Postcodes';
import { isLandscapeMode as isWideMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { resetAction } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import {
  getTakeawayListAction,
  resetUserSearchedAddress,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { TakeawaySearch } from '#/YumviaApp/TakeawayListModule/TakeawaySearchModels';
import { leaveSearch } from '#/YumviaApp/TakeawayListModule/Utils/leaveSearch';
import { resetDeliveryAddress, resetPostcodeLookup } from '../../AddressActions';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import type { AddressRecord, PlaceSuggestion } from '../../AddressModels';
import {
  getAddressFromPlacesId,
  getAddressResponseFromPlaceId,
  resetAddressFromLocationAction,
  resetAutoCompletePlaces,
  setAddressFromLocationAction,
} from '../../PlaceActions';
import { getFormattedFullAddress } from '../../Utils/addressLines';
import { extractAddress } from '../../Utils/extractAddress';
import { openAddressToEdit } from '../../Utils/openAddressToEdit';
import { isValidSearchInput } from '../../Utils/searchInput';
import type { SearchView } from './searchView';
import {
  hasActiveFilters,
  logAddressSearched,
  searchAtPostcode,
  searchAtSavedAddress,
} from './takeawaySearches';
import { useGuardedPress } from './useGuardedPress';
import type { SearchText } from './useSearchText';

const FORM = SCREEN_OPTIONS.ADD_ADDRESS_FORM_SCREEN.route_name;
const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;

/** The place is usually known by then, so the form opens filled. */
const UNTIL_FORM = 800;
const UNTIL_EDIT = 100;

/**
 * Only these two methods are needed, and an embedded search passes no navigation at all.
 */
type Navigation = Pick<ScreenNavigation, 'canGoBack' | 'goBack'>;

/** Every way out of the search. */
export function useChoices(view: SearchView, search: SearchText, navigation?: Navigation) {
  const { dispatch, getState } = useAppStore();
  const texts = useTexts();
  const isLandscapeMode = isWideMode(useScreenModes());
  const { viewType, forSearchTA, formLocationFetch, isEditFormattedAddress, addressId } = view;
  const isEdit = viewType === ADDRESS_FORM_TYPE.EDIT;
  // What the form needs to know about its origin, whether it opens from a place or from the
  // current location.
  const forForm = {
    viewType,
    isEditFormattedAddress,
    source: view.source,
    popBack: view.popBack,
    paymentAction: view.paymentAction,
  };

  // Who leaves the search, or chooses again, no longer waits for the form of his last choice.
  const { start: openAfter } = useTimer();

  // Embedded, there is no screen to leave, so closing the popup and dropping its suggestions is
  // all. Otherwise the step back goes through the shared timer, which also displaces a form still
  // waiting to open.
  const goBack = useGuardedPress(() => {
    if (view.isEmbedded) {
      dispatch(showSelectAddressPopupAction(false));
      dispatch(resetAutoCompletePlaces());
      return;
    }
    Keyboard.dismiss();
    openAfter(0, () => {
      search.clear();
      // While an address is being edited, the one in the store is kept, because the screen gone
      // back to may still be working on it.
      if (!isEdit && !isEditFormattedAddress) dispatch(resetAddressFromLocationAction());
      handleSafeGoBack(navigation);
    });
  });

  // A search begun from the list returns to that list, and any other leaves through leaveSearch,
  // which is told whether the search is by postcode. The request follows the navigation in both
  // cases.
  function searchTakeaways(wanted: TakeawaySearch) {
    if (formLocationFetch) backTo(LIST);
    else leaveSearch(wanted, !wanted.searchByAddress);
    dispatch(getTakeawayListAction({ ...wanted, isLandscapeMode }));
  }

  // Filters set for the previous place are dropped for a takeaway search, but only if there are
  // some, which spares a needless dispatch.
  function finishChoice() {
    if (view.isEmbedded) {
      dispatch(resetPostcodeLookup());
      dispatch(resetAutoCompletePlaces());
    }
    if (forSearchTA && hasActiveFilters(getState())) dispatch(resetAction());
  }

  function chooseSavedAddress(address: AddressRecord) {
    Keyboard.dismiss();
    if (view.isEmbedded) {
      const addressText = getFormattedFullAddress(address);
      dispatch(getSelectedAddressFromAFP({ addressObj: address, addressText }));
      dispatch(showSelectAddressPopupAction(false));
      return finishChoice();
    }
    const wanted = searchAtSavedAddress(getState(), address, view);
    // The null is caught before anything navigates, so the user stays in the search and can choose
    // again.
    if (!wanted) return showErrorMessage(texts.ERROR_MESSAGE_FOR_SELECTING_WRONG_ADDRESS);
    searchTakeaways(wanted);
    logAddressSearched(getState(), wanted.postCode, viewType);
    finishChoice();
  }

  // The id goes along only if the search was opened with both an address id and its text. The form
  // then gets the place marked as an edit of that address and not as a new one.
  function openFormFor(place: PlaceSuggestion) {
    const data =
      addressId && view.addressText ? { ...place, id: addressId, isEditedAddress: true } : place;
    const open = () => handleNavigation(FORM, { ...forForm, isFromEdit: view.isFromEdit, data });
    // On a wide web layout an added address replaces the search: it goes back first and the form
    // opens 800 ms later. That delay uses a plain setTimeout, since the shared timer belongs to
    // the screen being left.
    const givesWay = isWeb() && isLandscapeMode && viewType === ADDRESS_FORM_TYPE.ADD;
    if (!givesWay || !navigation?.canGoBack()) return openAfter(UNTIL_FORM, open);
    navigation.goBack();
    setTimeout(open, UNTIL_FORM);
  }

  // A place without a place_id starts no lookup outside the embedded view. userSearch is false for
  // the current location, and the address searched for earlier is then reset.
  function choosePlace(place: PlaceSuggestion, userSearch = true) {
    Keyboard.dismiss();
    const { place_id } = place;
    const token = selectGoogleSessionToken(getState());
    if (view.isEmbedded) {
      dispatch(getAddressResponseFromPlaceId({ place_id }, token));
    } else if (place_id) {
      // A takeaway search closes the screen itself. Should it fail, the suggestions are still there.
      if (!forSearchTA) search.clear();
      // Cleared before the new lookup, so the form can't open with the address of an earlier
      // choice.
      dispatch(resetAddressFromLocationAction());
      if (!userSearch) dispatch(resetUserSearchedAddress());
      dispatch(
        getAddressFromPlacesId({ place_id }, forSearchTA, token, {
          formLocationFetch,
          userSearch,
          isNewUserLocation: forSearchTA,
          isAddressSearched: true,
          redirectTaList: isWeb(),
          isLandscapeMode,
          isFromPromotionCoupon: view.isFromPromotionCoupon,
          isFromPromotionOffer: view.isFromPromotionOffer,
          fromLocationSearchScreen: true,
        }),
      );
      // A takeaway search passes forSearchTA into the request and needs no form. Here the form is
      // only scheduled, so the lookup has a head start on it.
      if (!forSearchTA) openFormFor(place);
    }
    finishChoice();
  }

  // With no known position a takeaway search gets an empty place, which has no place_id and so
  // starts no lookup. For the form the address is taken from the place already in the store, and
  // it opens at once without a further request.
  function chooseCurrentLocation() {
    const place = getState().takeawayListReducer.addressCurrentLocation;
    if (forSearchTA) return choosePlace(place ?? {}, false);
    Keyboard.dismiss();
    dispatch(setAddressFromLocationAction(extractAddress(place, selectS3Response(getState()))));
    const data = {
      ...place,
      ...(addressId && { id: addressId }),
      isEditedAddress: isEdit,
      isEditFormattedAddress,
    };
    handleNavigation(FORM, { ...forForm, data });
  }

  // Both the Enter key and the postcode row lead here, so country and format are checked at this
  // point. A failure shows in the field and nothing is dispatched.
  function handleFindButtonCLicked() {
    const postcode = search.suggestion;
    if (!isUKApp(selectCountryId(getState())) || !ValidatePostCodeUK(postcode)) {
      return search.refuse(texts.ENTER_VALID_POSTCODE);
    }
    // The bare postcode is the whole answer here, and goBack then closes the popup and drops the
    // suggestions.
    if (view.isEmbedded) {
      dispatch(getSelectedAddressFromAFP({ addressObj: { postcode }, addressText: postcode }));
      dispatch(resetPostcodeLookup());
      return goBack();
    }
    Keyboard.dismiss();
    // Both stored addresses go before the search, since a bare postcode must not be paired with
    // the details of an earlier one.
    dispatch(resetAddressFromLocationAction());
    dispatch(resetDeliveryAddress());
    searchTakeaways(searchAtPostcode(getState(), postcode));
  }

  /** Enter searches by a postcode as it stands, and looks up any other place. */
  function submit() {
    if (search.byPostcode) return handleFindButtonCLicked();
    if (!isValidSearchInput(search.suggestion)) return search.refuse(texts.ENTER_YOUR_ADDRESS);
    Keyboard.dismiss();
    search.ask();
  }

  // Goes through the shared timer, so going back or another delayed choice within the 100 ms keeps
  // the edit from opening.
  function handleAddressEdit(address: AddressRecord) {
    dispatch(resetAddressFromLocationAction());
    openAfter(UNTIL_EDIT, () => openAddressToEdit(address, ADDRESS_FORM_TYPE.SEARCH_TAKEAWAY));
  }

  return {
    goBack,
    chooseSavedAddress,
    choosePlace,
    chooseCurrentLocation,
    handleFindButtonCLicked,
    submit,
    handleAddressEdit,
  };
}

export type Choices = ReturnType<typeof useChoices>;
