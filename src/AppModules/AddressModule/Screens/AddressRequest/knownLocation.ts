import type { RootState } from '#/App/rootReducer';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { AddressRecord, GeocodedPlace } from '../../AddressModels';
import { selectedAddressState } from '../../AddressSelectors';
import { extractAddress } from '../../Utils/extractAddress';
import { getARPFormattedAddress } from '../../Utils/getARPFormattedAddress';
import { getTakeawayHeaderAddress } from '../../Utils/getTakeawayHeaderAddress';

export const isCustomerPhone = () => isCustomerApp() && !isWeb();

/** Where the customer seems to be, in a few words; empty when nobody knows. */
export function selectLocationText(state: RootState): string {
  const searched = selectedAddressState(state);
  const { isMissingGoogleListingPostcode, selectedPostcode, addressCurrentLocation } =
    state.takeawayListReducer;
  if (searched) {
    const short = isUKApp(selectCountryId(state)) && getARPFormattedAddress(searched);
    return short || getTakeawayHeaderAddress(searched);
  }
  if (isMissingGoogleListingPostcode && selectedPostcode) return selectedPostcode;
  if (!addressCurrentLocation?.address_components) return '';
  return getTakeawayHeaderAddress(extractAddress(addressCurrentLocation, selectS3Response(state)));
}

/** What a new address starts from; without it, a place has to be searched first. */
export function addressToStartFrom(
  state: RootState,
  withLocation: boolean,
): AddressRecord | Missing {
  if (isValidElement(selectDeliveryAddress(state)?.id)) return null;
  const { searchLookupResponse, addressCurrentLocation } = state.takeawayListReducer;
  // In the order of the text, so that the form opens with the place that was named.
  const location: (AddressRecord & GeocodedPlace) | Missing =
    selectedAddressState(state) ?? searchLookupResponse ?? addressCurrentLocation;
  if (withLocation && location?.address_components)
    return extractAddress(location, selectS3Response(state));
  return location?.place_id ? location : null;
}
