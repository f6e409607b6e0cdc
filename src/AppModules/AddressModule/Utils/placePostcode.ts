import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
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

/** Only a component that is a postcode first of all counts. */
export const getPostcodeFromAddressResponse = (
  components: GeocodedPlace['address_components'] | null,
): string | undefined => components?.find(({ types }) => types?.[0] === POSTAL_CODE)?.short_name;
