import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { GeocodedPlace } from '../AddressModels';
import { extractAddress } from '../Utils/extractAddress';

/** The place that a search has found, as an address. */
export function* searchedAddressOf(place: GeocodedPlace | undefined) {
  const country = yield* select(selectS3Response);
  return extractAddress(place, country, place?.address_components?.[0]?.long_name);
}
