import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { nonFormattedPostCode, ValidatePostCodeUK } from '#/K3VBaseModule/Utils/Postcodes';
import { MAP_CONTAINER_CONSTANTS } from '../AddressConstants';
import type { GeocodedPlace } from '../AddressModels';

const { POSTAL_CODE } = MAP_CONTAINER_CONSTANTS;

export function extractPostcode(place: GeocodedPlace | Missing): { postCode?: string } | undefined {
  if (!place?.address_components) return undefined;
  const last = place.address_components.filter(({ types }) => types?.includes(POSTAL_CODE)).at(-1);
  return last ? { postCode: last.short_name } : {};
}

export const getPostCode = (place: GeocodedPlace | Missing): string =>
  extractPostcode(place)?.postCode ?? '';

/**
 * For a postcode that isn't listed, a search may answer with a place of another one. Only whole postcodes
 * of the UK tell that: a place may have half of one, and what was asked for may be an address.
 */
export function isAtOtherPostcode(place: GeocodedPlace | Missing, asked: Text): boolean {
  const postcodes = [getPostCode(place), asked].filter(ValidatePostCodeUK);
  const [own, wanted] = postcodes.map((text) => nonFormattedPostCode(text).toUpperCase());
  return wanted !== undefined && own !== wanted;
}

/** Only a component that is a postcode first of all counts. */
export const getPostcodeFromAddressResponse = (
  components: GeocodedPlace['address_components'] | null,
): string | undefined => components?.find(({ types }) => types?.[0] === POSTAL_CODE)?.short_name;
