/*
 * Turns a chosen address or typed postcode into the parameters of a takeaway search, and holds two
 * helpers that go with it: one logs the search, the other tells whether filters are set. The
 * functions take the whole state as an argument and dispatch nothing, so the caller decides when
 * to search and in what order.
 */
import type { RootState } from '#/App/rootReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { getCurrentPageWithoutModalFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectCountryId, selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import { getSearchURL } from '#/K3VBaseModule/Utils/SearchQuery';
import {
  selectFilterList,
  selectFilterType,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import type { AddressRecord } from '../../AddressModels';
import { selectTAOrderType } from '../../AddressSelectors';
import type { SearchView } from './searchView';

/** By postcode in the UK, elsewhere by position. Null where a phone has nothing to search by. */
export function searchAtSavedAddress(state: RootState, address: AddressRecord, view: SearchView) {
  const countryId = selectCountryId(state);
  const searchByAddress = !isUKApp(countryId);
  // Records carry the postcode under two spellings. A takeaway search prefers postCode, and falls
  // back to postcode when that is missing or empty.
  const postCode = (view.forSearchTA && address.postCode) || address.postcode;
  // In the UK both coordinates stay undefined, so the query rests on the postcode even if the
  // address has a position.
  const lat = searchByAddress ? address.latitude : undefined;
  const lng = searchByAddress ? address.longitude : undefined;
  const query = getSearchURL(searchByAddress, lat, lng, postCode, null, null, countryId);
  // On the web a search is returned even without a query, so only a phone's caller meets null.
  if (!query && !isWeb()) return null;
  return {
    postCode,
    searchByAddress,
    orderType: selectTAOrderType(state),
    selectedAddress: address,
    lat,
    lng,
    isNewUserLocation: false,
    isSavedAddress: true,
    resetUserSearchedAddress: true,
    redirectTAList: isWeb(),
    isFromPromotionCoupon: view.isFromPromotionCoupon,
    isFromPromotionOffer: view.isFromPromotionOffer,
  };
}

/** For a postcode that the place service doesn't know. */
export const searchAtPostcode = (state: RootState, postCode: string) => ({
  postCode,
  searchByAddress: false,
  orderType: selectTAOrderType(state),
  selectedAddress: { postCode, postcode: postCode },
  isNewUserLocation: true,
  resetUserSearchedAddress: true,
  redirectTAList: isWeb(),
  isSavedAddress: false,
  isMissingGoogleListingPostcode: true,
});

/**
 * The postcode is normalised, so different ways of typing it are logged alike. Without a current
 * page the source key is left out, not sent empty.
 */
export function logAddressSearched(state: RootState, postCode?: string, method?: string) {
  const source = getCurrentPageWithoutModalFromNavigation();
  trackEvent(SEGMENT_EVENTS.ADDRESS_SEARCHED, {
    country_code: selectCountryIso(state),
    search: nonFormattedPostCode(postCode),
    method,
    ...(source && { source }),
  });
}

/**
 * A missing filter and an empty one both count as inactive.
 */
export const hasActiveFilters = (state: RootState) =>
  Boolean(selectFilterType(state)?.length || selectFilterList(state)?.length);
